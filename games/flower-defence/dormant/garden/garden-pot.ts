import type { PotDataVO } from '../../player/garden-data';
import { GardenItem, placeIn } from './garden-item';
import { type Place, pot, pots } from './ground';
import type { Yard } from './yard';

export const PotPage = { Empty: 0, Growing: 1, Ripe: 2 } as const;

/** A pot for a seed. It isn't drawn: what grows in it has yet to be decided. It can be pressed all the same. */
export class GardenPot extends GardenItem {
  page: number = PotPage.Empty;
  /** How far its seed has grown, in per cent, and how long it still needs. */
  grown = 0;
  left = 0;
  private record: PotDataVO;

  constructor(rooms: Yard, index: number) {
    super(rooms);
    this.record = rooms.garden.getPotByIndex(index)!;
    this.stand(this.record, pots[index]!);
    this.refresh();
    rooms.game.engine.timers.every(this, 1000, () => this.refresh());
  }

  get data(): PotDataVO {
    return this.record;
  }

  set data(record: PotDataVO) {
    this.record = record;
    this.refresh();
  }

  get touchview(): Place {
    return placeIn(this, pot.touch);
  }

  /** Where the seed is. */
  get touchplant(): Place {
    return this.touchview;
  }

  override click(): void {
    if (this.page === PotPage.Ripe) this.rooms.garden.potDrop(this.record);
  }

  private refresh(): void {
    const { itemindex, startstamp, overstamp } = this.record;
    const end = overstamp ?? 0;
    this.left = Math.max(0, end - this.rooms.game.now);
    if (itemindex === null) this.page = PotPage.Empty;
    else this.page = this.left > 0 ? PotPage.Growing : PotPage.Ripe;
    const total = end - (startstamp ?? 0);
    this.grown = total > 0 ? Math.floor((100 * (total - this.left)) / total) : 100;
  }
}
