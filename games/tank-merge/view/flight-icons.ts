/*
 * Draws an icon for a launched flight and moves it over the layer to the control that its kind
 * belongs to. The launch event starts it, the engine's tweens carry it, and the end of the last
 * leg destroys it. A running count, raised at launch and lowered at that end, limits how many are
 * under way.
 */
import { type Container, Sprite } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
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
    private readonly layer: Container,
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
    const { picture, size } = looks[kind];
    const icon = new Sprite({ texture: files.picture(picture), anchor: 0.5, eventMode: 'none', ...from });
    icon.scale.set(size);
    this.layer.addChild(icon);
    const target = this.targetOf(kind);
    // The middle of the target, converted to the layer's coordinates once at launch: an icon under
    // way doesn't follow a target that moves.
    const end = this.layer.toLocal({ x: target.wide / 2, y: target.high / 2 }, target);
    // From (100, 400) with aside 40 and rise 60 it climbs to (120, 340), falls to (140, 400),
    // waits there and goes to the target. The wait is a leg of one pixel that lasts for hold.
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
