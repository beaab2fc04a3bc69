import { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import { LifeBar } from '#kit/field/life-bar';
import type { BaseMonster } from '../rules/battle/monsters/base-monster';
import { BuffType, MonsterType } from '../shell/constant';
import { underTop } from './hang-top';
import { Marks } from './marks';

/** Hit points are seen for so long after a hit, and then fade: the next shot of many plants comes just after that. */
const SEEN_MS = 2000;
const FADES_MS = 500;
const BORN_MS = 500;
const FLASH_EVERY_MS = 800;
const FLASH_MS = 34;
const COLD = '#90c4ff';
/** A monster that is hit yields, and stands again after a few steps. */
const YIELD = 0.09;
const RECOVERY = 0.82;
/** A ghost fades so much in a second: a shield may show it for only a few steps. */
const FADE = 3;
/** The share of the last clip after which the fallen fade. */
const FADES_AT = 0.78;
/** Figures stand 240 high as they are drawn; a boss is broad enough at less than that. */
const BOSS_SCALE = 0.62;

/** How a monster looks: its figure, what lies on it, and its bars. */
export class MonsterNode extends Container {
  private readonly figure: Figure;
  /** Where its bars are while it is in full size. */
  private readonly top: number;
  private readonly hp: LifeBar;
  private readonly shield: LifeBar;
  private readonly marks: Marks;
  private born = 0;
  /** Half of a ghost is seen while nothing can touch it. */
  private seen = 1;
  private sinceFlash = 0;
  /** As the monster said at the last step. Less now means that something has hit it. */
  private sinceHit = Number.POSITIVE_INFINITY;
  /** How much it still yields to the last hit, from 1 down to 0. */
  private struck = 0;

  constructor(
    private readonly engine: Engine,
    readonly monster: BaseMonster,
  ) {
    super({ label: 'monster' });
    const { cfg, isBoss, monsterCfg } = monster;
    this.figure = engine.animations.figure(monsterCfg.bone);
    // Clear of any hat.
    this.top = this.figure.boundsArea!.y * cfg.big * (isBoss ? BOSS_SCALE : 1) - 12;
    const { files } = engine;
    const name = isBoss ? 'main/health-boss' : 'main/health';
    const look = { back: files.picture(`${name}-back`), fill: files.picture(`${name}-fill`) };
    this.hp = new LifeBar({ ...look, colour: isBoss ? '#ff5a4a' : '#7ee04a' });
    this.shield = new LifeBar({ ...look, colour: '#8fd8ff' });
    this.addChild(this.figure, this.hp, this.shield);
    this.marks = new Marks(engine, monster.game.framePlayers, this);
    engine.between.add(this);
  }

  update(ms: number): void {
    const { buffs, cfg, hp, isBoss, isDead, isIce, maxHp, scale, sinceHit, skeleton, transparent, x, y } = this.monster;
    this.position.set(x, y);
    this.zIndex = y;
    const fade = (FADE * ms) / 1000;
    this.seen = transparent ? Math.max(0.5, this.seen - fade) : Math.min(1, this.seen + fade);
    this.alpha = isDead ? Math.min(1, (1 - skeleton.way) / (1 - FADES_AT)) : this.seen;
    // It springs up where it comes in.
    this.born = Math.min(1, this.born + ms / BORN_MS);
    const isHit = sinceHit < this.sinceHit;
    this.sinceHit = sinceHit;
    // A hail of hits shakes it no more than one: else it would stand bent all the time.
    this.struck = isHit && this.struck < 0.1 ? 1 : this.struck * RECOVERY;
    const size = cfg.big * (isBoss ? BOSS_SCALE : 1) * scale * this.born;
    this.figure.scale.set(size * (1 + YIELD * this.struck), size * (1 - YIELD * this.struck));
    this.figure.head.rate = skeleton.rate;
    this.figure.play(skeleton.clip);
    this.sinceFlash += ms;
    if (isHit && this.sinceFlash > FLASH_EVERY_MS) {
      this.sinceFlash = 0;
      this.figure.flash(FLASH_MS);
    }
    const isCold = isIce || buffs[BuffType.MoveSpeed]?.active;
    this.figure.tint = isCold && this.sinceFlash > FLASH_MS ? COLD : '#ffffff';

    const poisoned = buffs[BuffType.Poisoning]?.active ?? false;
    const shield = buffs[BuffType.Defense];
    // A boss comes in head first behind the counters: its bar waits below them.
    this.hp.y = isBoss ? Math.max(this.top, Math.min(-40, underTop(this.engine) - y)) : this.top * scale;
    this.shield.y = this.hp.y - 14;
    const seen = poisoned ? 1 : 1 - (sinceHit - SEEN_MS) / FADES_MS;
    // The last blow empties it, and it goes as its owner begins to fall, or vanishes for a jump.
    this.hp.alpha = Math.min(scale, Math.max(0, isDead ? 1 - 3 * skeleton.way : seen));
    this.hp.visible = this.hp.alpha > 0;
    this.hp.follow(hp / maxHp);
    this.hp.colour = poisoned ? '#b06aff' : isBoss ? '#ff5a4a' : '#7ee04a';
    this.shield.visible = shield?.active ?? false;
    this.shield.alpha = scale;
    this.shield.follow(shield?.hpprogress ?? 0);
    this.marks.set('hudun', this.shield.visible, { y: -60 });
    this.marks.set('iceEffect', isIce, { y: -55, once: true });
    const smoke = isDead ? 1 - skeleton.way : 1;
    this.marks.set('MotoSmoke', cfg.type === MonsterType.Monster6, { y: -175, scale: smoke, behind: true });
    this.marks.update();
  }
}
