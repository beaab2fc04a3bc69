import type { FlowerDefence } from '../flower-defence';
import { type CardBooks, cardBooks } from './cards/card-books';
import { type CardShop, cardShop } from './cards/card-shop';
import { type PlantCards, plantCards } from './cards/plant-cards';
import { GardenDrops } from './garden/garden-drop';
import { GardenLand } from './garden/garden-land';
import { type GardenMgr, gardenMgr } from './garden/garden-mgr';
import { GardenVisit } from './garden/garden-visit';
import { Sunshine } from './garden/sunshine';
import { type InvestmentMgr, investmentMgr } from './offers/investment-mgr';
import { MysteryMgr } from './offers/mystery-mgr';
import { type Host, noHost } from './platform/host';
import { addRoomSheets } from './tables/room-sheets';
import { type ADMgr, adMgr } from './trials/ad-mgr';
import { type MoreGameMgr, moreGameMgr } from './trials/more-game-mgr';

/** The rules of the rooms behind the battle. They stand on the game, which knows nothing of them. */
export class Rooms {
  /** What the player's garden holds, and what it gives to the battle. */
  readonly garden: GardenMgr;
  /** What each plant's card gives to the battle, and what sets of them give. */
  readonly cards: PlantCards;
  readonly cardBooks: CardBooks;
  readonly cardShop: CardShop;
  readonly sunshine: Sunshine;
  /** What lies on the garden's ground. */
  readonly drops: GardenDrops;
  /** What happens when the player comes and goes. */
  readonly visit: GardenVisit;
  /** Gems that grow. */
  readonly investments: InvestmentMgr;
  /** Three boxes, of which one may be opened. */
  readonly mystery: MysteryMgr;
  /** What other games pay, and which ones there are. */
  readonly trials: ADMgr;
  readonly moreGames: MoreGameMgr;
  isGardenShown = false;
  /** The garden's shelf lies over the ground. */
  isShelfOpen = false;
  private ground: GardenLand | undefined;

  constructor(
    readonly game: FlowerDefence,
    readonly host: Host = noHost,
  ) {
    addRoomSheets(game.config);
    this.garden = gardenMgr(this);
    this.cards = plantCards(this);
    this.cardBooks = cardBooks(this);
    this.cardShop = cardShop(this);
    this.sunshine = new Sunshine(game);
    this.drops = new GardenDrops(this);
    this.visit = new GardenVisit(this);
    this.investments = investmentMgr(game);
    this.mystery = new MysteryMgr(this);
    this.trials = adMgr(game);
    this.moreGames = moreGameMgr(game, host.Ad);
  }

  /** The garden's ground. It is laid out when first read. */
  get land(): GardenLand {
    this.ground ??= new GardenLand(this);
    return this.ground;
  }
}
