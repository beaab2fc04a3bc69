import type { TuJianCfg } from '../tables/rows';
import type { GameData } from './game-data';

/** The very first monster needs no introduction. */
const FIRST_WAVE = 101;

/** Whether the player has met this monster. */
export const checkTujianUnlock = ({ userData }: GameData, monster: number): boolean =>
  userData.tujianIds.includes(monster);

/** Whether this entry still has diamonds to give. */
export const checkTujianAward = ({ userData }: GameData, id: number): boolean => !userData.tujianAwardIds.includes(id);

/** The monsters of a level that was won have been met. */
export function initTuJian({ game, userData }: GameData): void {
  for (const { unlockid, monsterid } of game.confings.tuJianCfg) {
    const wave = game.confings.getGuankaById(unlockid);
    if (wave && wave.guanka <= userData.guanka && !userData.tujianIds.includes(monsterid)) {
      userData.tujianIds.push(monsterid);
    }
  }
}

/** The monster that this wave introduces, if the player has not met it yet. From now on it counts as met. */
export function getNewMonster(data: GameData, waveId: number): TuJianCfg | undefined {
  const { game, userData } = data;
  const entry = game.confings.getTuJianById(waveId);
  if (!entry || checkTujianUnlock(data, entry.monsterid)) return undefined;
  userData.tujianIds.push(entry.monsterid);
  game.messages.dispatch('monster_new_tujian');
  return waveId === FIRST_WAVE ? undefined : entry;
}

/** Some monster that was met still has diamonds to give. */
export const hasTujianAward = (data: GameData): boolean =>
  data.game.confings.tuJianCfg.some(
    ({ id, monsterid }) => checkTujianUnlock(data, monsterid) && checkTujianAward(data, id),
  );

/** Pays the diamonds of an entry, once. */
export function takeTujianAward(data: GameData, { id, monsterid, diamond }: TuJianCfg): void {
  if (!checkTujianUnlock(data, monsterid) || !checkTujianAward(data, id)) return;
  const { core, messages, reports } = data.game;
  data.userData.tujianAwardIds.push(id);
  reports.add('tujiangetzuanshi');
  data.addDiamond(diamond);
  core.tipMsg(`恭喜获得钻石${diamond}`);
  messages.dispatch('get_tujain_award_succ');
}
