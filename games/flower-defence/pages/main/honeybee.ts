import type { Engine } from '#engine/engine';
import type { Household } from '../../player/household';
import type { fui_MainScene } from '../components/main-scene';

/** It crosses the garden so often, each time in so many milliseconds. */
const AIR_LOOP = 4;
const AIR_TIME = 8000;
const LEAVES_MS = 1500;

/** It bobs by so much, each way in a second. */
const BOBS = 100;
const BOB_MS = 1000;

/** Flies to and fro with plants for sale, until the player taps it. */
export class Honeybee {
  private isOut = false;
  /** Crossings that are left. */
  private loops = 0;

  constructor(
    private readonly engine: Engine,
    private readonly game: Household,
    private readonly parts: Pick<fui_MainScene, 'airDrop' | 'bee'>,
  ) {
    const { events, gameMgr, windows } = game;
    events.on('SHOWAIR', this, this.start);
    events.on('HIDEAIR', this, this.leave);
    // It sells nothing while the treasure zombie walks.
    events.on('TREASURE_CHANGED', this, () => {
      this.parts.airDrop.visible = this.isOut && !gameMgr.isTreasure;
    });
    parts.airDrop.onTap(() => {
      engine.tweens.clear(parts.airDrop);
      windows.showWindow('winAirDrop');
    });
  }

  private start(): void {
    const { airDrop, bee } = this.parts;
    const { animations, stage, tweens } = this.engine;
    this.isOut = true;
    this.loops = AIR_LOOP;
    bee.figure ??= animations.figure('honeybee').play('fly');
    airDrop.eventMode = 'static';
    airDrop.visible = !this.game.gameMgr.isTreasure;
    const top = airDrop.rest.y + this.game.common.platform.phoneMarginTop;
    airDrop.position.set(stage.width + airDrop.wide, top);
    const legs = [top + BOBS, top].map((y) => ({ to: { y }, ms: BOB_MS, ease: 'sineInOut' }) as const);
    tweens.clear(airDrop);
    tweens.line(airDrop, legs, { loop: true });
    this.cross();
  }

  /** From the right to the left and back. */
  private cross(): void {
    const { airDrop } = this.parts;
    const { stage, tweens } = this.engine;
    if (this.loops === 0) {
      this.leave(false);
      return;
    }
    const isLeft = this.loops % 2 === 0;
    this.loops -= 1;
    const x = isLeft ? airDrop.wide / 2 : stage.width - airDrop.wide / 2;
    tweens.to(airDrop, { x }, AIR_TIME, { done: () => this.cross() });
  }

  /** With its plants sold it is gone at once. */
  private leave(isTaken = false): void {
    const { airDrop } = this.parts;
    const { tweens } = this.engine;
    const gone = (): void => {
      this.isOut = false;
      airDrop.visible = false;
      this.game.events.event('AIRLEAVE');
    };
    tweens.clear(airDrop);
    // Its way may lead through the host's corner.
    airDrop.eventMode = 'none';
    if (isTaken) gone();
    else tweens.to(airDrop, { x: airDrop.x - 100, y: -airDrop.high }, LEAVES_MS, { done: gone });
  }
}
