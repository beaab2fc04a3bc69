import type { Container } from 'pixi.js';
import type { Headless } from '#engine/headless';
import { Cover } from '#engine/touch/cover';
import type { FlowerDefence } from '../flower-defence';
import { type GuideStep, GuideType } from '../shell/events';
import type { Point } from '../shell/game-def';

/** A player's first visit: does what the lessons show, and touches only what they leave in the light. */
export class Newcomer {
  /** The lessons that were shown. */
  readonly seen: GuideStep[] = [];

  constructor(
    private readonly engine: Headless,
    private readonly game: FlowerDefence,
  ) {
    game.events.on('GUIDE_STEP_START', this, (step) => this.seen.push(step));
  }

  /** Where touches are allowed; null when everything is light. */
  get light(): Cover | null {
    const find = (node: Container): Cover | null => {
      if (!node.visible) return null;
      if (node instanceof Cover) return node;
      for (const child of node.children) {
        const found = find(child);
        if (found) return found;
      }
      return null;
    };
    return find(this.engine.stage.root);
  }

  /** Does what the present lesson shows. */
  follow(): void {
    const { light } = this;
    if (!light) return;
    const { x, y, width, height } = light.hole;
    const middle = this.engine.stage.root.toLocal({ x: x + width / 2, y: y + height / 2 }, light);
    const step = this.seen.at(-1);
    if (step?.type !== GuideType.MOVE) {
      this.touch(middle, middle);
      return;
    }
    const [from, to] = step.param;
    this.touch(this.onStage(from!), this.onStage(to!));
  }

  /** Presses here and lifts there. */
  touch(from: Point, to: Point): void {
    const { touches, drive } = this.engine;
    touches.report({ kind: 'down', id: 1, ...from });
    drive.step(3);
    touches.report({ kind: 'move', id: 1, ...to });
    drive.step(3);
    touches.report({ kind: 'up', id: 1, ...to });
    drive.step(3);
  }

  /** Where a finger means a plant of the board. */
  onStage({ x, y }: Point): Point {
    const { move_x, move_y } = this.game.board;
    return { x: x + move_x, y: y + move_y - 36 };
  }
}
