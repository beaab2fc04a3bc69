import { getSkillState } from '../../../player/skills';
import { BuffType, SkillType } from '../../../shell/constant';
import { laneOf, slotPlace } from '../../../shell/places';
import { numbers } from '../../../tables/numbers';
import type { BulletCfg, PlantCfg } from '../../../tables/rows';
import type { Battle } from '../battle';
import type { AttackSpeedBuff, BaseBuff, Buffs } from '../buffs';
import type { Shot } from '../bullets/base-bullet';
import { fanAngles } from '../bullets/on-impact';

/** From the decision to shoot until the bullet leaves: the plant draws itself together. */
const DRAW_MS = 120;

/** A plant on the grid. It shoots when a monster comes down its lane, and doesn't aim. */
export class BasePlant {
  /** Where it is on the stage: in its slot, on its way there, or in the player's hand. */
  x = 0;
  y = 0;
  /** Its slot, and while it is carried the one that it left. */
  index = 0;
  /** Its mutation, 0 for none. */
  bianyiId = 0;
  readonly buffs: Buffs = {};
  /** How often it has shot. The view draws a recoil for each. */
  shots = 0;
  data!: PlantCfg;
  /** Milliseconds since the last shot. They also count while no monster comes. */
  private attackCD = 0;
  /** Seconds between two shots. */
  private attackGap = 0;
  /** Ordinary shots since the last special one. */
  private attackTimes = 0;

  constructor(readonly game: Battle) {}

  /** Takes its slot. A plant that only moves keeps its pace and its buffs; one that has grown begins anew. */
  initData(cfg: PlantCfg, slot: number, bianyiId: number): void {
    this.index = slot;
    this.bianyiId = bianyiId;
    Object.assign(this, slotPlace(slot));
    if (this.data?.id === cfg.id) return;
    this.data = cfg;
    this.attackTimes = 0;
    const mutation = this.game.confings.getBianyiById(bianyiId);
    this.attackGap = cfg.attackGap * (mutation?.type === 2 ? mutation.atkspeed || 1 : 1);
    this.clearBuff();
  }

  updateLogic(dt: number): void {
    this.attackCD += dt;
    const change = this.buffs[BuffType.AttackSpeed];
    // From the first change of pace on, a mutation for pace is forgotten.
    if (change) this.attackGap = this.data.attackGap * (change.active ? change.value : 1);
    if (this.attackCD <= this.gap || !this.checkAttackRange()) return;
    this.attackCD = 0;
    this.shots += 1;
    const special = this.takeSpecial();
    this.game.engine.timers.after(this, DRAW_MS, () => {
      if (special) this.fire(special, { rotation: 0, laneOffset: 0, bianyiId: this.bianyiId });
      else this.createBullet();
    });
  }

  /** Whether a monster is within reach. A boss is so wide that it worries the lanes beside its own too. */
  checkAttackRange(): boolean {
    const lane = laneOf(this.index);
    const far = slotPlace(this.index).y - this.data.range;
    return this.game.gameControl.monsterList.some(
      ({ path, isBoss, y }) => Math.abs(path - lane) <= (isBoss ? 1 : 0) && y >= far,
    );
  }

  addBuff(buff: BaseBuff): void {
    this.game.buffs.give(this.buffs, buff);
  }

  get speedBuff(): AttackSpeedBuff | undefined {
    const buff = this.buffs[BuffType.AttackSpeed];
    return buff?.active ? buff : undefined;
  }

  /** Has left the grid. What it was about to shoot stays with it. */
  recover(): void {
    this.clearBuff();
    this.game.engine.timers.clear(this);
  }

  private get gap(): number {
    const { confings, gameData } = this.game;
    const hurry = getSkillState(gameData, SkillType.AtkSpeedUp)
      ? confings.getSkillById(SkillType.AtkSpeedUp)!.value
      : 0;
    return 1000 * this.attackGap * (1 - hurry);
  }

  private clearBuff(): void {
    this.game.buffs.forget(this.buffs);
    delete this.buffs[BuffType.AttackSpeed];
  }

  /** The special bullet, when it is its turn. */
  private takeSpecial(): BulletCfg | undefined {
    const [after = -1, id = 0] = numbers(this.data.others);
    if (after <= 0) return undefined;
    if (this.attackTimes < after) {
      this.attackTimes += 1;
      return undefined;
    }
    this.attackTimes = 0;
    return this.game.confings.getBulletById(id);
  }

  private createBullet(): void {
    const { confings, engine, sounds } = this.game;
    const { channel, colCount, fireVoice, ray, shellid } = this.data;
    sounds.playName(fireVoice);
    const row = confings.getBulletById(shellid);
    if (!row) return;
    const [angle = 0, count = channel || 1] = numbers(ray);
    const { bianyiId } = this;
    const volley = (): void =>
      fanAngles(angle, count).forEach((rotation, index) => {
        const laneOffset = channel > 1 ? index - (channel - 1) / 2 : 0;
        this.fire(row, { rotation, laneOffset, bianyiId });
      });
    const [volleys = 1, seconds = 0] = numbers(colCount);
    volley();
    for (let next = 1; next < volleys; next++) engine.timers.after(this, next * seconds * 1000, volley);
  }

  /** From its slot, wherever the player carries it. */
  private fire(row: BulletCfg, shot: Omit<Shot, 'index'>): void {
    const { index } = this;
    const { x, y } = slotPlace(index);
    this.game.gameControl.addBullet(row, { ...shot, index }, { x, y: y - 50 });
  }
}
