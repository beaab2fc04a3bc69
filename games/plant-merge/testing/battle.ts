/*
 * Starts a game from a made-up record, steps it until the battle runs and returns it with helpers
 * that put single monsters and bullets on the field. Tests call these after that point, usually
 * with the field emptied first.
 */
import { laneX } from '../shell/places';
import { type Given, SteppedGame } from './stepped-game';

/** A running battle on this level. */
export function battle(level: number, plants: Record<number, number> = {}, given: Given = {}) {
  const slotPlants = Object.fromEntries(
    Object.entries(plants).map(([slot, id]) => [slot, { slot: Number(slot), id, isShow: true, isUnlock: true }]),
  );
  // The record names the last level won, so level 1 needs 0.
  const record = {
    gold: '1000',
    guanka: level - 1,
    guideIds: [1],
    newModuleIds: ['skill'],
    tujianIds: [13, 14, 15, 17, 18],
    slotPlants,
  };
  // A record in `given` replaces this one entirely, level and plants included.
  const stepped = new SteppedGame({ record, ...given });
  const { game } = stepped;
  stepped.until(() => game.gameControl.running);
  const { gameControl: field } = game;
  /** No monster comes any more. */
  const alone = () => {
    stepped.until(() => field.monsterList.length > 0);
    field.clear();
  };
  const monster = (kind: number, lane = 2, y = 300) => field.createMonster(game.confings.getShuZhiById(kind), lane, y)!;
  // Slot 10 + lane lies in row 2 and gives the lane back: 12 % 5 = 2, whose middle is x = 320.
  const bullet = (id: number, lane = 2, y = 500) =>
    field.addBullet(
      game.confings.getBulletById(id)!,
      { rotation: 0, index: 10 + lane, laneOffset: 0, bianyiId: 0 },
      { x: laneX(lane), y },
    );
  const dialog = <T>() => game.layers.dialogs.at(-1) as unknown as T;
  return { stepped, game, field, alone, monster, bullet, dialog };
}
