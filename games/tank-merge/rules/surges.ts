import type { GUtil } from '../shell/g-util';

/** So many rows make a wave, with so many zombies each. */
const ROWS = 16;
const [LEAST, MOST] = [4, 8];
/** So far down its way, from 0 to 1, the foremost zombie of a wave should come: a close fight, and the line holds. */
const AIM = 0.67;
/** How fast waves swell after easy ones, and calm down after hard ones. */
const [SWELLS, CALMS] = [12, 6];
/** Steps of this share fill a stretch evenly, however many there are. */
const GOLDEN = 0.618034;

/**
 * Which zombies come together. All that a wave brings is drawn from the table of its rank, so each kind comes as often
 * as that says. Only the order follows the player: after an easy wave the tough ones keep closer together in the next.
 */
export class Surges {
  /** 0: tough zombies are spread over the wave. 1: they come all together, at its end. */
  swell = 0;
  private reached = 0;
  private rank = 0;
  /** Kinds of the zombies that this wave still brings. */
  private rows: readonly (readonly number[])[] = [];

  constructor(
    private readonly util: Pick<GUtil, 'RandomRangeFloat' | 'RandomRangeInt'>,
    private readonly draw: (rank: number) => number,
    private readonly strengthOf: (kind: number) => number,
    /** Players who have risen too early have enough to do. */
    private readonly isReady: (rank: number) => boolean,
  ) {}

  /** The foremost zombie is here on its way now. */
  saw(way: number): void {
    this.reached = Math.max(this.reached, way);
  }

  /** Kinds of the zombies in the next row. */
  next(rank: number): readonly number[] {
    if (this.rows.length === 0 || rank !== this.rank) this.begin(rank);
    const [row = [], ...rest] = this.rows;
    this.rows = rest;
    return row;
  }

  private begin(rank: number): void {
    const { util } = this;
    const short = AIM - this.reached;
    const change = short > 0 ? SWELLS * short ** 2 : CALMS * short;
    // Zombies of a new rank are enough of a change, too.
    const maySwell = rank === this.rank && this.isReady(rank);
    this.swell = maySwell ? Math.min(1, Math.max(0, this.swell + change)) : 0;
    this.rank = rank;
    this.reached = 0;
    const counts = Array.from({ length: ROWS }, () => util.RandomRangeInt(LEAST, MOST));
    const kinds = counts.flatMap((count) => Array.from({ length: count }, () => this.draw(rank)));
    const queue = this.inOrder(kinds, this.strengthOf);
    this.rows = this.inOrder(counts, (count) => count).map((count) => queue.splice(0, count));
  }

  /** From small to large as far as the wave swells, otherwise evenly mixed. */
  private inOrder(list: readonly number[], size: (item: number) => number): number[] {
    const { swell, util } = this;
    const from = util.RandomRangeFloat(0, 1);
    return [...list]
      .sort((a, b) => size(a) - size(b))
      .map((item, at) => ({ item, at: (swell * at) / list.length + (1 - swell) * ((from + GOLDEN * at) % 1) }))
      .sort((a, b) => a.at - b.at)
      .map(({ item }) => item);
  }
}
