import { Container, type PointData } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import { type Battery, hydrantKind } from '../rules/battery';
import { GameDef } from '../shell/game-def';
import type { AnimMgr, AnimPlace } from './anim-mgr';
import { groundShadow } from './ground-shadow';

const SIZE = 0.9;
/** From one side of its foot to the other, and a little more. */
const FOOT = 92;

/** The jet is drawn so long, and shown this much larger. It follows the line on which it hits. */
const JET = { long: 360, scale: 1.42 } as const;
/** Where the popcorn gun's mouth lies in the picture of its shot. */
const FAN = { x: 90, y: 66, scale: 1.2 } as const;

/** The fire hydrant or the popcorn machine, and what it shoots. */
export class BatteryNode extends Container {
  private readonly figure: Figure;
  private readonly level = new Digits({ size: 25, align: 'center' });
  /** No plant works it. */
  private isResting = false;

  constructor(
    engine: Engine,
    anims: AnimMgr,
    /** Shots fly over all figures. */
    shots: Container,
    private readonly battery: Battery,
  ) {
    super({ label: 'battery', x: battery.x, y: battery.y });
    const isHydrant = battery.kind === hydrantKind;
    this.figure = engine.animations.figure(isHydrant ? 'hydrant' : 'popcorn');
    this.figure.scale.set(SIZE);
    this.level.fit(0, 0);
    this.level.y = 16;
    this.addChild(groundShadow(FOOT), this.figure, this.level);
    battery.fired.on(this, () => {
      const { x, y } = this.figure.point('loc1', { x: 0, y: 0 });
      const mouth = { x: this.x + x * SIZE, y: this.y + y * SIZE };
      if (isHydrant) anims.play('specialAtk1', shots, jetFrom(mouth));
      else anims.play('specialAtk2', shots, fanFrom(mouth));
    });
  }

  update(): void {
    const { figure } = this;
    const { head, Plant } = this.battery;
    const isResting = head.rate === 0;
    figure.play(head.clip, { again: isResting && !this.isResting });
    this.isResting = isResting;
    // It stands still as soon as it has gone over from its last pose.
    figure.head.rate = isResting && figure.head.ms < figure.blend ? 1 : head.rate;
    // What is still in its pot is a surprise.
    const worker = Plant?.pot ? null : Plant;
    this.level.visible = worker !== null;
    if (worker) this.level.text = `lv.${worker.level}`;
  }
}

function jetFrom({ x, y }: PointData): AnimPlace {
  const { Bullet_Special1_Start: start, Bullet_Special1_End: end } = GameDef;
  const turned = Math.atan2(end.y - start.y, end.x - start.x);
  const half = (JET.long / 2) * JET.scale;
  return { x: x + half * Math.cos(turned), y: y + half * Math.sin(turned), turned, scale: JET.scale };
}

const fanFrom = ({ x, y }: PointData): AnimPlace => ({
  x: x - FAN.x * FAN.scale,
  y: y - FAN.y * FAN.scale,
  scale: FAN.scale,
});
