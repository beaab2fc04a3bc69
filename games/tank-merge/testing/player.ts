import { BIN } from '../rules/g-battle';
import type { GTank } from '../rules/g-tank';
import type { Point } from '../shell/point';
import { DECK, FIRING, PLACES, places, SPAWN_Y } from '../tables/places';
import type { SteppedGame } from './stepped-game';

/** One thing is done every so many steps. */
const PACE = 24;
/** Seen from the deck's corner, as plants are. */
const IN_BIN: Point = { x: BIN.x, y: DECK - BIN.bottom - BIN.size };

/** A player who opens boxes, buys, merges, puts the best plants in front, and rises whenever that is possible. */
export class Player {
  /** How often a zombie has reached the last third of its way. */
  closeFights = 0;
  private isClose = false;

  constructor(
    private readonly one: Pick<SteppedGame, 'game' | 'step'>,
    /** Whether the player dares to rise, now that it is possible. */
    private readonly dares: () => boolean = () => true,
  ) {}

  play(minutes: number): void {
    for (let act = 0; act < (minutes * 3600) / PACE; act++) {
      this.act();
      this.one.step(PACE);
      this.look();
    }
  }

  private look(): void {
    const { deckY, waves } = this.one.game.field;
    const isClose = waves._enemys.some(({ y }) => deckY - y < (deckY - SPAWN_Y) / 3);
    if (isClose && !this.isClose) this.closeFights++;
    this.isClose = isClose;
  }

  /** The one thing that is best now. */
  act(): void {
    const { field, ranks, shop, data } = this.one.game;
    if (ranks.CanRankUP() && this.dares()) {
      ranks.RankUp();
      ranks.payOwed();
      return;
    }
    const box = [...field.boxes.boxList.values()].find(({ hasLanded }) => hasLanded);
    if (box) box.OnClick();
    else if (!this.merge() && !this.promote()) {
      if (field.GetEmptySlotIdx(FIRING) < 0) this.sell();
      else if (data.role.money >= shop.cost) shop.BuyTank();
    }
  }

  private merge(): boolean {
    const { tanks } = this.one.game.field;
    for (let to = 0; to < PLACES; to++) {
      const from = tanks.findIndex((tank, slot) => slot > to && tank && tank.lv === tanks[to]?.lv);
      if (from >= 0) return this.carry(tanks[from]!, to);
    }
    return false;
  }

  /** The best plant of the bench takes the place of the weakest in front. */
  private promote(): boolean {
    const { tanks } = this.one.game.field;
    const level = (slot: number): number => tanks[slot]?.lv ?? 0;
    const slots = Array.from({ length: PLACES }, (_, slot) => slot);
    const weakest = slots.slice(0, FIRING).reduce((a, b) => (level(b) < level(a) ? b : a));
    const best = slots.slice(FIRING).reduce((a, b) => (level(b) > level(a) ? b : a));
    return level(best) > level(weakest) && this.carry(tanks[best]!, weakest);
  }

  /** A full bench has no room for anything better. */
  private sell(): void {
    const bench = this.one.game.field.tanks.slice(FIRING).filter((tank) => tank !== undefined);
    const [weakest] = bench.sort((a, b) => a.lv - b.lv);
    if (weakest) this.drop(weakest, IN_BIN);
  }

  private carry(tank: GTank, to: number): boolean {
    return this.drop(tank, places[to]!);
  }

  private drop(tank: GTank, { x, y }: Point): boolean {
    if (!tank.onTouchBegin(tank)) return false;
    tank.onTouchMove({ x, y });
    tank.onTouchEnd();
    return true;
  }
}
