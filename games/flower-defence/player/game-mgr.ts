import { newRecord, readRecord, within } from '#kit/record/fields';
import { SavedRecord } from '#kit/record/saved-record';
import type { Ground } from '../platform/ground';
import { ReportDef } from '../shell/report-def';
import { MapUnlockConfigConfig } from '../tables/records';
import { type GameDataVO, gameFields } from './game-data';

export const GAMEDATA = 'GAMEDATA';

/** Owns the save, and what the battle and the windows tell each other without saving it. */
export class GameMgr {
  /** Those who keep the battle still. It goes on when the last of them has let go. */
  readonly stoppedBy = new Set<object>();
  isAddBuffInThisLevel = false;
  /** Zombies pay twice as much. */
  isBuffRed = false;
  /** Plants hit twice as hard. */
  isDoubleAtk = false;
  /** The plant on the buy button, 0 before it was first filled. */
  btnPlantLevel = 0;
  isUnlockGarden = false;
  signRecommend = false;
  isNewPlayer = false;
  /** The day's figures in the ledger. */
  today = { today_Plants: 0, total_Plants: 0, yesterday_income: 0, total_income: 0, today_no: 0, red: 0 };
  lastSendServerDateTime = 0;
  private treasure = false;
  private record: SavedRecord<GameDataVO> | undefined;

  constructor(private readonly parts: Ground & { readonly player: { SetMaxUnlockPlantLevel(level: number): void } }) {}

  /** A copy from the service takes the place of the local save. */
  init(copy?: object): void {
    const saved = this.saved;
    if (copy && !this.parts.common.settings.debug) {
      saved.data = within(this.fields)(copy) ?? saved.data;
    } else this.greet();
    saved.save();
  }

  get IsPause(): boolean {
    return this.stoppedBy.size > 0;
  }

  /** For callers from outside: it goes on at once, whoever had stopped it. */
  set IsPause(isStill: boolean) {
    this.stoppedBy.clear();
    if (isStill) this.stoppedBy.add(this);
  }

  /** Loaded at the first call. */
  get data(): GameDataVO {
    return this.saved.data;
  }

  get level(): number {
    return this.record?.data.levelData.level ?? 1;
  }

  SetLevel(level: number): void {
    this.data.levelData.level = level;
    this.SaveData();
  }

  /** Written at the end of this step: a purchase is one write. */
  SaveData(): void {
    this.saved.save();
  }

  /** The page may never come back. */
  writeNow(): void {
    this.record?.write();
  }

  /** For developers: the next start is that of a new player. */
  forget(): void {
    this.saved.isHeld = true;
    this.parts.engine.storage.remove(GAMEDATA);
  }

  sendDataToServer(): void {
    this.parts.common.serverdata.sendDataToServer(this.data);
    this.lastSendServerDateTime = this.parts.now;
  }

  PassLevel(): void {
    const { common, events } = this.parts;
    this.data.levelData.level += 1;
    events.event('GAME_PASSLEVEL');
    this.SaveData();
    this.sendDataToServer();
    this.sendRankData();
    const { userInfo } = common.platform;
    if (userInfo) common.mpsdk.rankUpload('world', `${this.level}`, encodeURIComponent(JSON.stringify(userInfo)));
  }

  /** For the ranking among friends. */
  sendRankData(): void {
    const wxgame = { level: this.level, update_time: `${this.parts.engine.clock.now()}` };
    this.parts.common.platform.host.setUserCloudStorage([{ key: 'level', value: JSON.stringify({ wxgame }) }]);
  }

  get isTreasure(): boolean {
    return this.treasure;
  }

  set isTreasure(isThere: boolean) {
    this.treasure = isThere;
    this.parts.events.event('TREASURE_CHANGED');
  }

  /** A merge has made this. */
  CheckUpdateMaxUnlockLevel(level: number): void {
    const { maxPlantLevel, plantUnlock } = this.data.playerData;
    if (level > maxPlantLevel) this.parts.player.SetMaxUnlockPlantLevel(level);
    if (plantUnlock.every((entry) => entry.level !== level)) plantUnlock.push({ level, state: 1, value: 1, share: 0 });
  }

  /** Whether a bought plant finds a place. */
  CheckHasEmptyGround(): boolean {
    const { length } = this.parts.config.GetDataList(MapUnlockConfigConfig);
    const plots = this.data.levelData.plantMapData.slice(0, length);
    return plots.some(({ isLock, level }) => !isLock && level === 0);
  }

  private get saved(): SavedRecord<GameDataVO> {
    this.record ??= new SavedRecord<GameDataVO>(this.parts.engine, {
      key: GAMEDATA,
      fresh: () => newRecord(this.fields),
      read: (text) => readRecord(this.fields, text),
      stamp: (data) => {
        data.saveTime = this.parts.now;
      },
    });
    return this.record;
  }

  private get fields() {
    const { common, config, now } = this.parts;
    return gameFields({
      plots: config.GetDataList(MapUnlockConfigConfig),
      now,
      version: common.settings.version,
    });
  }

  /** The first start of a player is reported once. */
  private greet(): void {
    const { point } = this.data.playerData;
    const { EVENT_NEW_PLAYER_LOADING: id } = ReportDef;
    this.isNewPlayer = !point[id];
    if (!this.isNewPlayer) return;
    point[id] = id;
    this.parts.common.mpsdk.reportEvent(id);
  }
}
