import { Sprite } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import type { Screens } from '#engine/screens/screens';
import { type Flight, type Flights, LEG_MS } from '../player/flights';
import type { Owed } from '../player/owed';

const looks: Readonly<Record<keyof Owed, { readonly picture: string; readonly size: number }>> = {
  money: { picture: 'sunshine', size: 0.8 },
  money2: { picture: 'sunshine', size: 0.8 },
  star: { picture: 'icon/diamond', size: 0.8 },
};

/** More than these at a time would hide the field; what they carry arrives all the same. */
const MOST = 60;

/** Sunshine and diamonds as they are seen on their way. */
export class FlightIcons {
  private count = 0;

  constructor(
    private readonly engine: Engine,
    private readonly screens: Screens,
    flights: Flights,
    /** Where each kind is going. */
    private readonly targetOf: (kind: keyof Owed) => Area,
  ) {
    flights.launched.on(this, (flight) => this.fly(flight));
  }

  private fly({ kind, from, aside, rise, hold }: Flight): void {
    if (this.count >= MOST) return;
    this.count++;
    const { files, tweens } = this.engine;
    const { layers } = this.screens;
    // What a window pays flies over it. What comes from the field passes beneath those that open meanwhile.
    const layer = this.screens.in('dialog').length > 0 ? layers.top : layers.view;
    const { picture, size } = looks[kind];
    const icon = new Sprite({ texture: files.picture(picture), anchor: 0.5, eventMode: 'none', ...from });
    icon.scale.set(size);
    layer.addChild(icon);
    const target = this.targetOf(kind);
    const end = layer.toLocal({ x: target.wide / 2, y: target.high / 2 }, target);
    tweens.line<{ x: number; y: number }>(
      icon,
      [
        { to: { x: from.x + aside / 2, y: from.y - rise }, ms: LEG_MS, ease: 'quadOut' },
        { to: { x: from.x + aside, y: from.y }, ms: LEG_MS },
        { to: { y: from.y + 1 }, ms: hold },
        { to: { x: end.x, y: end.y }, ms: LEG_MS, ease: 'quadIn' },
      ],
      {
        done: () => {
          this.count--;
          icon.destroy();
        },
      },
    );
  }
}
