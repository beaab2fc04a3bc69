import type { Point } from '../../shell/game-def';
import type { Place } from './ground';
import type { Yard } from './yard';

/** What a finger means. Gem jars count as decorations. */
export const EPickType = { Pot: 0, Block: 1, Plant: 2, Seed: 3, Decorat: 4 } as const;
export type EPickType = (typeof EPickType)[keyof typeof EPickType];

/** What a press has found. */
export interface PickItem {
  readonly Entity: GardenItem;
  readonly Type: EPickType;
  readonly DownPoint: Point;
}

/** What follows the finger: the view reads this. The thing itself can't be seen meanwhile. */
export interface Carried {
  readonly kind: 'plot' | 'plant' | 'thing';
  /** From where it was taken. */
  readonly home: Point;
  readonly width: number;
  readonly height: number;
  /** Of the plant in it, if there is one. */
  readonly level?: number;
  readonly icon?: string;
}

/** Something that stands on the ground. Lower ones are in front, and are meant first. */
export abstract class GardenItem {
  x = 0;
  y = 0;
  /** Added to its height for the order of drawing. */
  protected readonly depth: number = 0;

  constructor(protected readonly rooms: Yard) {}

  /** Where it takes presses, on the ground. */
  abstract get touchview(): Place;

  get GardenZOrder(): number {
    return this.y + this.depth;
  }

  click(_pick: PickItem): void {}

  /** Null: it stays where it is, and the press is still a tap. */
  startDrag(_pick: PickItem): Carried | null {
    this.callStorehouse(true);
    return null;
  }

  stopDrag(_pick: PickItem): void {
    this.callStorehouse(false);
  }

  returnToHouse(): void {}

  /** Where its record says, if it says so. */
  protected stand({ posx, posy }: { readonly posx: number | null; readonly posy: number | null }, home: Point): void {
    const isKnown = Number.isFinite(posx) && Number.isFinite(posy);
    this.x = isKnown ? posx! : home.x;
    this.y = isKnown ? posy! : home.y;
  }

  /** It stands here at the next start, too. */
  protected keepPlace(data: { posx: number | null; posy: number | null }): void {
    data.posx = this.x;
    data.posy = this.y;
    this.rooms.game.gameMgr.SaveData();
  }

  private callStorehouse(isOpen: boolean): void {
    this.rooms.game.events.event('GARDEN_STOREHOUSE_STATE', isOpen);
  }
}

/** A place within a thing, as one on the ground. */
export const placeIn = ({ x, y }: Point, part: Place): Place => ({ ...part, x: x + part.x, y: y + part.y });
