/*
 * Shows the core's messages as toasts and turns each money flight into a swarm of coins or
 * diamonds. A flight first shows its sum, if it has one, then draws how many pieces to send. Each
 * piece scatters around its start, waits for its turn and flies to the icon in the purse, where it
 * is destroyed and sets off a motion of that icon. No balance is changed here.
 */
import type { Container } from 'pixi.js';
import { Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import { seeded } from '#engine/seams/random';
import { type ToastLook, Toasts } from '#kit/toasts/toasts';
import { Amount } from '../core/amount';
import type { Flight } from '../core/core-function';
import { decimalFormat } from '../core/decimal-format';
import { randomInt } from '../core/random-int';
import type { PlantMerge } from '../plant-merge';
import { wear } from './plant-node';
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

const SCATTER = 50;

const looks = {
  gold: { picture: 'icon/coin', scale: 0.6, end: 0.4 },
  diamond: { picture: 'icon/diamond', scale: 0.8, end: 0.8 },
} as const;

/** Short messages in the middle, and coins on their way to the counters. */
export class Tips {
  /** Only for looks: the rules' chance is not touched by what is seen. */
  private readonly random = seeded(7);

  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
    private readonly purse: Purse,
    private readonly layer: Container,
  ) {
    const toasts = new Toasts(engine, layer, tipLook);
    game.core.shown.on(this, (text) => toasts.show(text));
    game.core.flown.on(this, (flight) => this.fly(flight));
  }

  private fly({ money, from, min, max, offset, sum }: Flight): void {
    // Compared with undefined on purpose of the zero: a sum of 0 still gets its number and keeps
    // the landing coins silent.
    if (sum !== undefined) this.count(sum, from);
    const icon = this.purse.parts[money === 'gold' ? 'purse/goldImg' : 'purse/diamondImg'];
    // The middle of the icon, brought from the icon's own coordinates into those of the layer
    // where the coins move. It is worked out once per flight, so an icon that moves afterwards is
    // not followed.
    const target = this.layer.toLocal({ x: icon.wide / 2, y: icon.high / 2 }, icon);
    const count = randomInt(this.random, min, max);
    const arrived = (): void => {
      this.engine.motion.play('count', { number: icon });
      // Those of a fight come all the time: they are only seen.
      if (sum === undefined) this.game.sounds.playName('gold');
    };
    for (let i = 0; i < count; i++) this.send(looks[money], from, offset, target, i, arrived);
  }

  /** What somebody was worth rises from where he fell. */
  private count(sum: number, { x, y }: Flight['from']): void {
    const number = new Digits({ size: 30, fill: '#ffe14a' }, `+${decimalFormat(new Amount(sum))}`);
    number.position.set(x, y - 74);
    this.layer.addChild(number);
    this.engine.motion.play('payout', { label: number }, () => number.destroy({ children: true }));
  }

  private send(
    { picture, scale, end }: (typeof looks)[keyof typeof looks],
    { x, y }: Flight['from'],
    offset: Flight['offset'],
    target: Flight['from'],
    index: number,
    arrived: () => void,
  ): void {
    const { tweens } = this.engine;
    const coin = new Sprite({ x, y, scale, eventMode: 'none' });
    wear(coin, this.engine, picture);
    this.layer.addChild(coin);
    // With a start of 100 and an offset of 40, a piece scatters to somewhere between 90 and 190.
    const spread = (middle: number): number => middle + randomInt(this.random, -SCATTER, SCATTER);
    tweens.to(coin, { x: spread(x + offset.x), y: spread(y + offset.y) }, 300);
    // Pieces set off 50 ms apart, once the 300 ms of scattering are over: index 0 starts at 300
    // and lands at 800, index 4 starts at 500 and lands at 1000.
    const flight = { delay: 300 + 50 * index, ease: 'backIn' } as const;
    // This tween runs on the scale object, so the coin is named as the owner to tie it to the
    // coin.
    tweens.to(coin.scale, { x: end, y: end }, 500, { ...flight, owner: coin });
    tweens.to(coin, { x: target.x, y: target.y }, 500, {
      ...flight,
      done: () => {
        coin.destroy();
        arrived();
      },
    });
  }
}
