import type { Engine } from '#engine/engine';
import { newRecord, readRecord } from '#kit/record/fields';
import { SavedRecord } from '#kit/record/saved-record';
import { EnumCurrency } from '../shell/enums';
import type { EventHub } from '../shell/event-hub';
import { GameConfig } from '../shell/game-define';
import { GameEvent, type GameEvents } from '../shell/game-event';
import type { MathUtil } from '../shell/math-util';
import { ResConfigData } from '../tables/res-config-data';
import { SavedFields } from './saved-fields';
import { packFields, type StoragePackData } from './storage-pack-data';

const VERSION = 'version';
/** Says that balls are counted from 1, as the record's own mark does. */
const MIGRATED = 'IsNewData';

type StorageNeeds = Pick<Engine, 'storage' | 'clock' | 'timers' | 'later' | 'sound'>;

/**
 * The only writer of the player's record. All changes are made here; at the end of the step the whole record is
 * written, once.
 */
export class StorageData extends SavedFields {
  /** Not that of the game: how often the record has been written, over all visits. */
  version: number;
  private saved: SavedRecord<StoragePackData> | undefined;

  constructor(
    private readonly needs: StorageNeeds,
    private readonly hub: EventHub<GameEvents>,
    private readonly dice: MathUtil,
  ) {
    super();
    this.version = Number.parseInt(needs.storage.get(VERSION) ?? '', 10) || 0;
  }

  /** Reads the record. From then on the one held here is the truth. */
  load(): void {
    if (this.saved) return;
    this.saved = new SavedRecord(this.needs, {
      key: 'packData',
      fresh: () => newRecord(packFields),
      read: (text) => readRecord(packFields, text),
      stamp: () => this.countWrite(),
    });
    this.data = this.saved.data;
    this.isMusicOn = this.data.isMusicOn;
    this.isSoundOn = this.data.isSoundOn;
    this.markSync();
  }

  protected override changed(event?: typeof GameEvent.ChangeTrail | typeof GameEvent.ChangeScene): void {
    this.markSync();
    if (event) this.hub.event(event);
  }

  markSync(): void {
    this.saved?.save();
  }

  get diamond(): number {
    return this.data.diamond;
  }

  set diamond(count: number) {
    const before = this.data.diamond;
    this.data.diamond = count;
    this.markSync();
    this.hub.event(GameEvent.Diamonds, before, count);
  }

  get isMusicOn(): boolean {
    return this.data.isMusicOn;
  }

  set isMusicOn(on: boolean) {
    this.data.isMusicOn = on;
    this.needs.sound.musicOn = on;
    this.markSync();
  }

  get isSoundOn(): boolean {
    return this.data.isSoundOn;
  }

  set isSoundOn(on: boolean) {
    this.data.isSoundOn = on;
    this.needs.sound.effectsOn = on;
    this.markSync();
  }

  /** The chosen ball. An id that no ball has counts as the first ball. */
  get skinIndex(): number {
    if (!ResConfigData.getBallConfigById(this.data.skinIndex)) this.data.skinIndex = 1;
    return this.data.skinIndex;
  }

  set skinIndex(id: number) {
    this.data.skinIndex = id;
    if (id !== 0) this.showSkinIndex = id - 1;
    this.markSync();
  }

  /** The texture of the ball that rolls. */
  get showSkinIndex(): number {
    const ball = ResConfigData.getBallConfigById(this.data.showSkinIndex + 1);
    if (!ball || ball.currency === EnumCurrency.Random) this.data.showSkinIndex = 1;
    return this.data.showSkinIndex;
  }

  set showSkinIndex(texture: number) {
    this.data.showSkinIndex = texture;
    if (this.data.skinIndex !== 0) this.data.skinIndex = texture + 1;
    this.hub.event(GameEvent.CHANGE_SKIN);
  }

  /** Another of the owned balls for the next run, where the player has left the choice to chance. */
  randomSkinIndex(): void {
    const owned = this.data.skinUnlocks.filter((id) => id !== 0 && ResConfigData.getBallConfigById(id));
    if (owned.length > 0) this.showSkinIndex = this.dice.pick(owned) - 1;
  }

  get diamondTickets(): number {
    return this.data.diamondTickets;
  }

  set diamondTickets(count: number) {
    this.data.diamondTickets = Math.min(count, GameConfig.MaxTickets);
    this.markSync();
    this.hub.event(GameEvent.Tickets);
  }

  getUnlockSkins(): readonly number[] {
    return this.data.skinUnlocks;
  }

  isUnlockSkin(id: number): boolean {
    return this.data.skinUnlocks.includes(id);
  }

  unlockSkin(id: number): void {
    if (!this.add(this.data.skinUnlocks, id)) return;
    // The random choice is no ball.
    this.hub.event(GameEvent.Achieve, this.data.skinUnlocks.length - 1, EnumCurrency.Balls);
  }

  isUnlockTrail(id: number): boolean {
    return this.data.trailSkinUnlocks.includes(id);
  }

  unlockTrail(id: number): void {
    this.add(this.data.trailSkinUnlocks, id);
  }

  isUnlockScene(id: number): boolean {
    return this.data.sceneUnlocks.includes(id);
  }

  unlockScene(id: number): void {
    this.add(this.data.sceneUnlocks, id);
  }

  get videoNums(): readonly number[] {
    return this.data.videoNums;
  }

  addVideoNum(id: number): void {
    this.count(this.data.videoNums, id);
  }

  trailVideoNum(id: number): number {
    return this.data.trailVideoNums[id] ?? 0;
  }

  addTrailVideoNum(id: number): void {
    this.count(this.data.trailVideoNums, id);
  }

  /** Old records count balls from 0. Their ids grow by one, and both marks that say so go out with the new ids. */
  migrateBallIds(): void {
    const { storage } = this.needs;
    if (storage.get(MIGRATED) || this.version <= 1 || this.data.IsNewData !== undefined) return;
    this.data.skinUnlocks = this.data.skinUnlocks.map((id) => id + 1);
    this.data.IsNewData = 'isNewData';
    this.markSync();
  }

  /** The record as it would be stored now. */
  asText(): string {
    return JSON.stringify(this.data);
  }

  /** Writes at once what waits for the end of the step. */
  onSetPackData(): void {
    this.saved?.write();
  }

  /** Together with the record, so that both marks of the new ids go out with them. */
  private countWrite(): void {
    const { storage } = this.needs;
    this.version += 1;
    storage.set(VERSION, String(this.version));
    if (this.data.IsNewData === 'isNewData' && !storage.get(MIGRATED)) storage.set(MIGRATED, '1');
  }

  private add(list: number[], id: number): boolean {
    if (list.includes(id)) return false;
    list.push(id);
    this.markSync();
    return true;
  }

  private count(nums: number[], id: number): void {
    const before = nums[id];
    if (before === undefined) return;
    nums[id] = before + 1;
    this.markSync();
  }
}
