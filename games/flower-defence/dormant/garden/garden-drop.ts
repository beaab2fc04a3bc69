import type { Battle } from '../../rules/battle';
import { DropItem, type DropItemData, type Goal, type Throw, updateAll } from '../../rules/loot/drop-item';
import type { Point } from '../../shell/game-def';
import { GameDef } from '../shell/game-def';
import { ground } from './ground';

export interface GardenDropData extends DropItemData {
  readonly type: 'goldInGarden' | 'diamondInGarden' | 'ExpInGarden';
}

/** Where it goes. */
interface Banks {
  readonly game: Battle;
  readonly garden: { addExp(amount: number, isDrop: boolean): void };
}

/** Battle drops lie 1300 ms. These are in a hurry. */
const SOONER = 1300 - GameDef.Garden_Drop_WaitFlyTime_MS;

/** Loot on the garden's ground. It goes to its counter at a tap, or by itself a second after it has landed. */
export class GardenDrop extends DropItem {
  constructor(
    private readonly rooms: Banks,
    drops: GardenDrops,
    data: GardenDropData,
    place: Point,
    how: Throw,
    settle: () => boolean,
  ) {
    super(null, data, place, { ...how, sooner: SOONER }, rooms.game, drops, settle);
    const { random } = rooms.game.engine;
    const way = random() < 0.5 ? -1 : 1;
    this.speedX = data.type === 'goldInGarden' ? way * (3 + 3 * random()) : way * 2 + 6 * random();
  }

  protected override pay(): void {
    const { type, count } = this.ConfData;
    const { garden, game } = this.rooms;
    if (type === 'goldInGarden') game.player.AddCoin(count);
    else if (type === 'diamondInGarden') game.player.Gem += count;
    else garden.addExp(count, true);
  }
}

/** All that lies on the garden's ground, or flies from there. It goes on while no view shows it. */
export class GardenDrops {
  readonly items: GardenDrop[] = [];
  readonly width = ground.width;
  /** Where each kind goes, on the ground. The view of the counters sets it. */
  goalOf: Goal = () => ({ x: 0, y: 0 });

  constructor(private readonly rooms: Banks) {
    rooms.game.engine.onStep((ms) => this.Update(ms));
  }

  /** Coins and gems are owed until they have arrived. */
  CreateDropItemInGarden(place: Point, data: GardenDropData, how: Throw): void {
    const { owed } = this.rooms.game;
    const { type, count } = data;
    const settle =
      type === 'goldInGarden'
        ? owed.owe('coin', count)
        : type === 'diamondInGarden'
          ? owed.owe('gem', count)
          : () => true;
    this.items.push(new GardenDrop(this.rooms, this, { ...data }, place, how, settle));
  }

  Update(ms: number): void {
    updateAll(this.items, ms);
  }
}
