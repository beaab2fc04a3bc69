import type { GameScene } from '../rules/game-scene';
import type { Block } from '../rules/road';

/** How fast the thumb is, in stage pixels a step. */
const THUMB = 30;
const LANES = [-2, -1, 0, 1, 2];

export interface Taste {
  /** Whether the player drives for the speed pads. */
  readonly pads: boolean;
}

/** A player made of code: looks ahead, avoids blocks and drags the ball with a thumb. Tests and balance runs use it. */
export class Pilot {
  private thumb = 0;

  constructor(
    private readonly scene: GameScene,
    private readonly taste: Taste,
  ) {
    scene.finger.press(this.thumb);
  }

  /** To be called before each step. */
  steer(): void {
    const way = (this.lane() - this.scene.player.x) * 100;
    this.thumb += Math.max(-THUMB, Math.min(THUMB, way));
    this.scene.finger.move(this.thumb);
  }

  private lane(): number {
    const { player, road } = this.scene;
    const blocks = road.blocks
      .flatMap((block) => (block.rider ? [block, block.rider] : [block]))
      .filter(({ y }) => y < 1);
    const pad = road.pads.filter(({ z }) => z < player.z - 0.5).sort((a, b) => b.z - a.z)[0];
    const worth = (lane: number): number => {
      const free = this.freeWay(lane, blocks);
      const wanted = this.taste.pads && pad && pad.x === lane && player.z - pad.z < free - 10 ? 30 : 0;
      return Math.min(free, 40) + wanted - Math.abs(lane - player.x) * 2;
    };
    return LANES.reduce((best, lane) => (worth(lane) > worth(best) ? lane : best));
  }

  /** How far it is to the first block in a lane; a block on the way there counts too. */
  private freeWay(lane: number, blocks: readonly Block[]): number {
    const { player } = this.scene;
    const [left, right] = [Math.min(lane, player.x) - 0.8, Math.max(lane, player.x) + 0.8];
    let free = 60;
    for (const block of blocks) {
      const away = player.z - block.z;
      if (away < -0.8 || away > free) continue;
      const x = this.expected(block, away);
      const near = away < 6 ? x > left && x < right : Math.abs(x - lane) < 0.8;
      if (near) free = Math.max(0, away);
    }
    return free;
  }

  /** Where a slider will be when the ball is there. */
  private expected({ x, slides }: Block, away: number): number {
    if (!slides) return x;
    const way = (away / this.scene.player.speed) * 3;
    const to = slides.right ? x + way : x - way;
    return to > slides.to ? 2 * slides.to - to : to < slides.from ? 2 * slides.from - to : to;
  }
}
