/*
 * Takes a placed ornament through a drag. `startDrag` lifts it and describes what the hand
 * carries, and `stopDrag` clears the flag and passes its record to `keepPlace`. Sending it back to
 * the house goes by the index in that record.
 */
import type { GardenItemDataVO } from '../../player/garden-data';
import type { Point } from '../../shell/game-def';
import { type Carried, GardenItem, type PickItem } from './garden-item';
import { type Place, thing } from './ground';
import type { Yard } from './yard';

/** Something that the player has put up. */
export class GardenDecorat extends GardenItem {
  protected override readonly depth: number = thing.height;
  /** In the player's hand. */
  isCarried = false;

  constructor(
    rooms: Yard,
    readonly data: GardenItemDataVO,
    home: Point = { x: 0, y: 0 },
  ) {
    super(rooms);
    this.stand(data, home);
  }

  /** The name of its picture. */
  get icon(): string {
    // An id without a configuration gives an empty name instead of failing.
    return this.rooms.garden.getconfig(this.data.configid)?.Icon ?? '';
  }

  get touchview(): Place {
    return { x: this.x, y: this.y, ...thing };
  }

  override startDrag(pick: PickItem): Carried | null {
    super.startDrag(pick);
    return this.lift();
  }

  override stopDrag(pick: PickItem): void {
    super.stopDrag(pick);
    this.putDown();
  }

  override returnToHouse(): void {
    this.rooms.garden.returnDecorat(this.data.index);
  }

  protected lift(): Carried {
    this.isCarried = true;
    // Read at the moment of lifting, so `home` is the place the drag started from.
    const { x, y, icon } = this;
    return { kind: 'thing', home: { x, y }, ...thing, icon };
  }

  protected putDown(): void {
    this.isCarried = false;
    this.keepPlace(this.data);
  }
}
