import { PlayHead } from '#engine/time/play-head';
import { STEP_MS } from '#engine/time/step';
import { getSkillState } from '../../../player/skills';
import { getTianFuAwardByType } from '../../../player/talents';
import { BuffType, SkillType, TianFuType } from '../../../shell/constant';
import { contains, groundRect, laneX, MaxPath, type Rect } from '../../../shell/places';
import { numbers } from '../../../tables/numbers';
import type { MonsterCfg, ShuZhiCfg } from '../../../tables/rows';
import type { Battle } from '../battle';
import type { BaseBuff, Buffs } from '../buffs';

/**
 * What every figure of a monster plays, and how long it takes. The fence is hurt when "atk" ends: if that took more than
 * 800 ms, slowed monsters would begin anew before they had finished.
 */
export const monsterClips = {
  walk: { ms: 1100, loop: true },
  atk: { ms: 700 },
  dead: { ms: 900 },
} as const;

/** At this speed a figure plays its clips as they are drawn. */
const NATURAL_SPEED = 1 / 3;

/** A box that bullets run into, counted from where the monster stands. */
export type Collider = Rect;

interface Body {
  readonly collider: Collider;
  /** What blasts meet. Its lower left corner is the foot that reaches the fence. */
  readonly rect: Rect;
}

const ordinary: Body = {
  collider: { x: -45, y: -120, width: 90, height: 120 },
  rect: { x: -45, y: -110, width: 90, height: 90 },
};
const boss: Body = {
  collider: { x: -135, y: -170, width: 270, height: 170 },
  rect: { x: -135, y: -160, width: 270, height: 90 },
};

/** Walks down its lane, stops at the fence and strikes it until one of the two falls. */
export class BaseMonster {
  /** Where it stands on the stage. */
  x: number;
  y: number;
  /** How large it is at this moment: some shrink away for a while. */
  scale = 1;
  /** Its lane. While it changes over, still the old one. */
  path: number;
  hp: number;
  readonly maxHp: number;
  readonly monsterCfg: MonsterCfg;
  /** The clock of its figure. It goes on while the battle is paused. */
  readonly skeleton = new PlayHead(monsterClips);
  readonly buffs: Buffs = {};
  readonly colliders: Collider[];
  /** Battle time since it was last hit. Its hit points are seen for a while. */
  sinceHit = Number.POSITIVE_INFINITY;
  private readonly body: Body;
  private speed: number;
  private walking = true;
  private attackPassTime = 0;
  /** Seconds between two changes of lane: from, to. Most never change. */
  private readonly moonWalk: readonly number[];
  private moonWalkCD: number;
  private moonWalkPassTime = 0;
  private targetPath: number;

  constructor(
    readonly game: Battle,
    readonly cfg: ShuZhiCfg,
    lane: number,
    bornY: number,
  ) {
    const { confings, gameData } = game;
    this.monsterCfg = confings.getMonsterById(cfg.monsterid)!;
    this.maxHp = this.hp = this.monsterCfg.hpratio * (confings.getGuankaTurns(gameData.currGuanka)[0]?.hp ?? 1);
    this.path = this.targetPath = lane;
    this.x = laneX(lane);
    this.y = bornY;
    this.speed = cfg.speed;
    this.body = this.isBoss ? boss : ordinary;
    this.colliders = [{ ...this.body.collider }];
    this.moonWalk = numbers(cfg.moonWalk);
    this.moonWalkCD = this.drawMoonWalk();
    this.setPace(1);
    this.skeleton.ended.on(this, (clip) => this.onSkeletonEvent(clip));
    this.skeleton.play('walk');
  }

  get isBoss(): boolean {
    return this.cfg.isBoss === 1;
  }

  get isDead(): boolean {
    return this.hp <= 0;
  }

  /** Out of reach: bullets fly through it, and nothing hurts it. */
  get transparent(): boolean {
    return false;
  }

  get isIce(): boolean {
    return this.buffs[BuffType.Ice]?.active ?? false;
  }

  get Rectangle(): Rect {
    const { x, y, width, height } = this.body.rect;
    return { x: this.x + x, y: this.y + y, width, height };
  }

  updateLogic(dt: number): void {
    this.sinceHit += dt;
    this.feelBuffs();
    if (this.isDead) return;
    if (!this.walking) this.keepStriking(dt);
    const { x, y, height } = this.Rectangle;
    if (contains(groundRect, { x, y: y + height })) {
      if (this.walking) this.attack();
      this.walking = false;
      return;
    }
    this.walking = true;
    this.keepChangingLanes(dt);
    this.y += (this.speed * dt) / STEP_MS;
  }

  /** One hit. Blasts and lasers touch no collider. */
  beHit(_collider: Collider | undefined, damage: number, buff?: BaseBuff, bianyiBuff?: BaseBuff): void {
    if (this.isDead || this.transparent) return;
    this.addBuff(buff);
    this.addBianyiBuff(bianyiBuff);
    this.changeBlood(damage);
    this.sinceHit = 0;
    this.game.sounds.playName(this.monsterCfg.damageVoice);
  }

  addBuff(buff: BaseBuff | undefined): void {
    if (!buff) return;
    if (buff.type === BuffType.HitBack) this.pushBack(buff.value);
    else if (buff.type === BuffType.YunShi) this.lose(buff);
    else this.game.buffs.give(this.buffs, buff);
  }

  changeBlood(damage: number): void {
    if (this.isDead || this.transparent) return;
    const shield = this.buffs[BuffType.Defense];
    if (shield?.active) shield.absorb(damage);
    else this.hp = Math.max(0, this.hp - damage);
    if (this.isDead) this.dead();
  }

  /** Pays, and falls. It lies on the field until its last movement has ended. */
  dead(): void {
    const { confings, core, gameData, messages, sounds } = this.game;
    const meteors = getSkillState(gameData, SkillType.YunShi);
    const share = meteors ? confings.getSkillById(SkillType.YunShi)!.value : 1;
    const gold = this.cfg.money * getTianFuAwardByType(gameData, TianFuType.type3) * share;
    gameData.addGold(gold);
    this.buffs[BuffType.Ice]?.clear();
    this.setPace(1);
    this.skeleton.play('dead', { again: true });
    messages.dispatch('monster_dead_update');
    sounds.playName(this.monsterCfg.deathVoice);
    core.showFlyGold(this, meteors ? 4 : 2, meteors ? 6 : 3, { x: 0, y: -50 }, gold);
  }

  /** Has left the field. */
  recover(): void {
    const { buffs, engine } = this.game;
    buffs.forget(this.buffs);
    this.skeleton.ended.off(this);
    engine.tweens.clear(this);
    engine.timers.clear(this);
  }

  /** Stands in another lane from now on. */
  protected moveTo(lane: number): void {
    this.path = this.targetPath = lane;
    this.x = laneX(lane);
  }

  private addBianyiBuff(buff: BaseBuff | undefined): void {
    if (buff?.type !== BuffType.Kill) this.addBuff(buff);
    else if (!this.isBoss) {
      this.changeBlood(this.maxHp);
      this.game.effects.killed.send(this);
    }
  }

  /** Never off the field, where no bullet would reach it. A boss stays in sight from head to foot. */
  private pushBack(way: number): void {
    const farthest = this.isBoss ? boss.collider.height : 0;
    this.y = Math.max(Math.min(this.y, farthest), this.y - way);
  }

  /** A share of all its hit points. */
  private lose({ value, bossValue }: BaseBuff): void {
    this.sinceHit = 0;
    this.changeBlood(this.maxHp * (this.isBoss ? bossValue : value));
  }

  /** Ice sets the pace last, also when it has melted: a monster that was frozen once is never slowed again. */
  private feelBuffs(): void {
    const { [BuffType.MoveSpeed]: slow, [BuffType.Ice]: ice, [BuffType.Poisoning]: poison } = this.buffs;
    if (slow) this.setPace(slow.active ? slow.value : 1);
    if (ice) this.setPace(ice.active ? 0 : 1);
    if (poison?.isActive()) this.lose(poison);
  }

  private setPace(factor: number): void {
    this.speed = this.cfg.speed * factor;
    this.skeleton.rate = (this.cfg.speed / NATURAL_SPEED) * factor;
  }

  private keepStriking(dt: number): void {
    this.attackPassTime += dt;
    if (this.attackPassTime <= this.monsterCfg.attackCD * 1000) return;
    this.attackPassTime = 0;
    this.attack();
  }

  private attack(): void {
    if (!this.isIce) this.skeleton.play('atk', { again: true });
  }

  private onSkeletonEvent(clip: string): void {
    if (clip === 'dead') this.game.gameControl.removeMonster(this);
    if (clip !== 'atk') return;
    this.skeleton.play('walk');
    this.game.messages.dispatch('groud_hp_update');
  }

  private keepChangingLanes(dt: number): void {
    if (this.moonWalk.length === 0) return;
    this.moonWalkPassTime += dt;
    if (this.moonWalkPassTime <= this.moonWalkCD) return;
    this.moonWalkPassTime = 0;
    this.moonWalkCD = this.drawMoonWalk();
    if (!this.isIce) this.updateMoonWalk();
  }

  private drawMoonWalk(): number {
    const [min = 0, max = 0] = this.moonWalk;
    return 1000 * (this.game.engine.random() * (max - min) + min);
  }

  /** Goes over to a lane beside its own. */
  private updateMoonWalk(): void {
    const { random, tweens } = this.game.engine;
    if (this.targetPath === 0) this.targetPath = 1;
    else if (this.targetPath === MaxPath - 1) this.targetPath -= 1;
    else this.targetPath += random() < 0.5 ? -1 : 1;
    tweens.to<BaseMonster>(this, { x: laneX(this.targetPath) }, 1000, {
      done: () => {
        this.path = this.targetPath;
      },
    });
  }
}
