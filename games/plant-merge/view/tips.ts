import type { Container } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { seeded } from '#engine/seams/random';
import { flyTo } from '#kit/gains/fly-to';
import { type ToastLook, Toasts } from '#kit/toasts/toasts';
import type { Battle } from '../rules/battle/battle';
import { Amount } from '../shell/amount';
import { randomInt } from '../shell/chance';
import type { Flight } from '../shell/core-function';
import { decimalFormat } from '../shell/decimal-format';
import type { Point } from '../shell/places';
import type { Purse } from './purse';

const tipLook: ToastLook = {
  plate: 'ui/bubble',
  high: 70,
  air: 60,
  words: { size: 30, face: 'plain', fill: '#000000', outline: 'none' },
  pops: true,
  come: [0, 0],
  stay: 1000,
  go: [[150, 1000]],
};

const looks = {
  gold: { icon: 'icon/coin', scale: 0.6, shrink: 2 / 3 },
  diamond: { icon: 'icon/diamond', scale: 0.8, shrink: 1 },
} as const;

/** Short messages in the middle, and coins on their way to the counters. */
export class Tips {
  /** Only for looks: the rules' chance is not touched by what is seen. */
  private readonly random = seeded(7);

  constructor(
    private readonly engine: Engine,
    private readonly game: Battle,
    private readonly purse: Purse,
    private readonly layer: Container,
    /** What the field has to say rises there, over its buttons and below any dialog. */
    private readonly field: Container,
  ) {
    const toasts = new Toasts(engine, layer, tipLook);
    game.core.shown.on(this, (text) => toasts.show(text));
    game.core.flown.on(this, (flight) => this.fly(flight));
    game.effects.killed.on(this, (monster) => this.shout(monster));
  }

  private fly({ money, from, min, max, offset, sum }: Flight): void {
    if (sum !== undefined) this.count(sum, from);
    flyTo(this.engine, this.layer, this.purse.parts[money === 'gold' ? 'purse/goldImg' : 'purse/diamondImg'], {
      ...looks[money],
      from,
      offset,
      count: randomInt(this.random, min, max),
      // Those of a fight come all the time: they are only seen.
      each: () => sum === undefined && this.game.sounds.playName('gold'),
    });
  }

  /** What a monster was worth rises from where it fell. */
  private count(sum: number, { x, y }: Flight['from']): void {
    this.rise(new Digits({ size: 30, fill: '#ffe14a' }, `+${decimalFormat(new Amount(sum))}`), x, y - 74);
  }

  /** A mutation has killed at once. */
  private shout({ x, y }: Point): void {
    this.rise(new Label({ size: 44, fill: '#ff4a3a' }, '一击必杀'), x, y - 110);
  }

  private rise(label: Container, x: number, y: number): void {
    label.position.set(x, y);
    this.field.addChild(label);
    this.engine.motion.play('payout', { label }, () => label.destroy({ children: true }));
  }
}
