/*
 * Plays cards, sets of cards and the shop together in one stepped game, with storage in memory and
 * a clock that the tests move. The helper `cards` saves a player, builds the rooms, deals the
 * cards and opens the shop; the tests then act through those rooms and compare what the player
 * owns, pays and gains. A reload is a second game started from a copy of the first one's storage
 * at the same time, so whatever wasn't saved is missing there.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import { SteppedGame, saved } from '../../testing/stepped-game';
import { Rooms } from '../rooms';
import { BookState } from './card-books';
import type { CardShop } from './card-shop';

const HOUR = 3_600_000;

/**
 * Where `storage` is given, the player described by the other fields isn't used: what was stored
 * counts, and beside it just `now`.
 */
interface Given {
  readonly storage?: MemoryStorage;
  readonly now?: number;
  readonly level?: number;
  readonly gems?: number;
  readonly best?: number;
  readonly player?: object;
}

/** Cards that are dealt, and a shop that is open. */
function cards({ best = 10, gems = 1000, level = 5, player, storage, now }: Given = {}) {
  const stored = saved({ level, player: { gemAmount: gems, maxPlantLevel: best, ...player } });
  const page = new TestHost();
  const stepped = new SteppedGame({ storage: storage ?? new MemoryStorage(stored), page, now });
  const rooms = new Rooms(stepped.game);
  const { cardBooks: books, cardShop: shop, cards } = rooms;
  // This has to come before the shop opens, which draws its offers from the rows that `init`
  // loads.
  cards.init();
  shop.initShop();
  /** As it is after a reload. */
  const again = () => {
    // One more step before the copy, so that what the game does in it is in the storage, too.
    stepped.step();
    return cardsAfter(stepped.engine.storage.copy(), stepped.engine.clock.now());
  };
  return { ...stepped, stepped, page, rooms, books, shop, cards, player: stepped.game.player, again };
}
const cardsAfter = (storage: MemoryStorage, now: number) => cards({ storage, now });

describe('a card', () => {
  it('has a star and two copies when three have come, and rises for copies and gems to five stars', () => {
    const { cards: own, player } = cards({ gems: 49 });
    own.addCard(2, 3);
    // The first of three copies became the card itself, which leaves two. This is the stored
    // object, so later changes show in it.
    const card = own.getCard(2)!;
    expect(card).toEqual({ id: 2, count: 2, level: 1, unlock: true, active: false });
    const rise = (gems: number) => {
      player.Gem = gems;
      // Asked before the rise, which uses up the copies and gems that the answer depends on.
      const could = own.hasRedPoint([card]);
      own.levelUp(2);
      return [could, card.level, card.count, player.Gem];
    };
    expect([rise(49), rise(50)]).toEqual([
      [false, 1, 2, 49],
      [true, 2, 0, 0],
    ]);
    // The next three stars take 4, 6 and 8 copies, so 18 go down to 14, 8 and 0. At five stars
    // nothing is taken, however many gems there are.
    own.addCard(2, 18);
    expect([200, 400, 1000, 9999].map(rise)).toEqual([
      [true, 3, 14, 0],
      [true, 4, 8, 0],
      [true, 5, 0, 0],
      [false, 5, 0, 9999],
    ]);
  });

  it('improves the battle while its plant stands in the garden', () => {
    const { cards: own, game, rooms } = cards();
    own.addCard(7, 3);
    const manager = rooms.cards as unknown as { changeCardActive(level: number, isActive: boolean): void };
    // Putting the plant in a second time changes nothing, so the gain stays at 0.15 instead of
    // doubling, and it is 0 once the plant is out.
    const gains = [true, true, false].map((isActive) => {
      manager.changeCardActive(7, isActive);
      return game.buffs.getAtkIncreases();
    });
    // `levelUp` adds the gains up anew just for an active card, so the plant has to be back first.
    // The second star then makes 0.3.
    manager.changeCardActive(7, true);
    own.levelUp(7);
    expect([...gains, game.buffs.getAtkIncreases()]).toEqual([0.15, 0.15, 0, 0.3]);
  });

  it('is a prize from below the best plant, and doesn’t come before cards are dealt', () => {
    const { cards: own } = cards();
    // The upper bound is left out: with 10 as the best plant, prizes run from 1 to 9. In 200 fair
    // draws a given number is missing with a chance of (8/9)^200, so all nine can be expected.
    const prizes = new Set(Array.from({ length: 200 }, () => own.getCardReward()));
    expect([...prizes].sort((a, b) => a - b)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9]);
    // No `init` here: `addCard` finds no row and keeps nothing, while the prize goes by the sheet
    // itself and still comes.
    const rooms = new Rooms(new SteppedGame().game);
    rooms.cards.addCard(1);
    expect([rooms.cards.getUnlockCards(), rooms.cards.getCardReward()]).toEqual([[], 1]);
  });

  it('lies behind those in the garden and behind rare ones', () => {
    const { cards: own } = cards();
    for (const level of [3, 14, 1, 7]) own.addCard(level);
    own.getCard(3)!.active = true;
    // `sortCards` sorts in place, so it gets a copy and the saved order stays as it was.
    expect(own.sortCards([...own.getUnlockCards()]).map(({ id }) => id)).toEqual([3, 7, 14, 1]);
  });
});

it('lets a full set be claimed once, and gives what it promises from the fifth level on', () => {
  const { again, books, cards: own, game, told } = cards();
  const [set] = books.getSortBooks().filter(({ PlantsLevel }) => PlantsLevel.length === 4);
  const { ID, Multiple, PlantsLevel } = set!;
  const gain = () => game.buffs.getAtkIncreases();
  // A new card makes the sets check themselves, so the state turns from 1 to 0 with the fourth
  // card, without a claim.
  const states = PlantsLevel.map((level) => {
    own.addCard(level);
    return books.getBookActive(ID);
  });
  expect([states, gain(), books.getSortBooks()[0]!.ID]).toEqual([[1, 1, 1, BookState.Complete], 0, ID]);
  books.bookActive(ID);
  expect([gain(), books.getSortBooks().at(-1)!.ID, books.hasBookReward()]).toEqual([Multiple, ID, false]);
  books.bookActive(ID);
  expect([told, gain()]).toEqual([['奖励已领取'], Multiple]);
  // A closed garden silences the gain but doesn't undo the claim.
  game.gameMgr.isUnlockGarden = false;
  expect(gain()).toBe(0);
  expect(again().game.buffs.getAtkIncreases()).toBe(Multiple);
});

describe('the shop', () => {
  const levels = (shop: CardShop) => shop.getPlantShopList().map(({ id }) => id);

  it('holds six known cards, one of them rare, and others from each full hour on, also after a purchase', () => {
    const { again, page, shop, stepped } = cards();
    const known = levels(shop).filter((level) => level <= 10);
    expect([new Set(known).size, known.includes(7)]).toEqual([6, true]);
    const first = shop.getPlantShopList();
    shop.buyCard(levels(shop)[shop.getShopVideoIndex()]!, true);
    page.close();
    stepped.wait(4000);
    // Two seconds before the hour. One second on, the old list is still there, bought card and
    // all; two more pass the hour, and the check that runs every second deals a new list.
    stepped.engine.clock.pass(shop.getShopRefreshTime() - stepped.engine.clock.now() - 2000);
    stepped.wait(1000);
    expect(shop.getPlantShopList()).toBe(first);
    stepped.wait(2000);
    expect(shop.getPlantShopList()).not.toBe(first);
    expect([levels(again().shop), shop.getShopRefreshTime() % HOUR]).toEqual([levels(shop), 0]);
  });

  it('deals anew for more gems each time, and for nothing again on the next day', () => {
    const { player, shop, stepped } = cards();
    const costs = Array.from({ length: 6 }, () => {
      const before = player.Gem;
      shop.refreshShopByGem();
      return before - player.Gem;
    });
    // The price goes by the refreshes already made that day, and past the end of the price list
    // the last one holds.
    expect(costs).toEqual([0, 5, 10, 15, 20, 20]);
    stepped.engine.clock.pass(24 * HOUR);
    stepped.wait(1000);
    expect(shop.getRefreshShopCost()).toBe(0);
  });

  it('gives what was paid for, once, and keeps it', () => {
    // 299 gems are too few for card 7 but pay the 100 for a common one. Its second purchase finds
    // no unsold offer, so 199 remain.
    const { again, cards: own, player, shop, told } = cards({ gems: 299 });
    const common = levels(shop).find((level, index) => level !== 7 && index !== shop.getShopVideoIndex())!;
    shop.buyCard(7, false);
    shop.buyCard(common, false);
    shop.buyCard(common, false);
    expect(told).toEqual(['钻石不足', '没有找到该卡牌']);
    const seen = (shop: CardShop) => shop.getPlantShopList().filter(({ active }) => active);
    expect([own.getUnlockCards().map(({ id }) => id), player.Gem]).toEqual([[common], 199]);
    expect(seen(again().shop)).toEqual([{ id: common, active: true }]);
    expect(again().cards.getCard(common)).toMatchObject({ count: 0, level: 1 });
  });

  it('gives the card as soon as its video has ended, also when the page closes then, and once', () => {
    const { again, cards: own, page, shop, stepped } = cards();
    const level = levels(shop)[shop.getShopVideoIndex()]!;
    shop.buyCard(level, true);
    page.close();
    // A count of 0 is right for one copy, as the first becomes the card. The offer and the video
    // index change before `addCard` saves, so the reloaded game has all three.
    expect([again().cards.getCard(level)?.count, again().shop.getShopVideoIndex()]).toEqual([0, -1]);
    stepped.wait(4000);
    expect([own.getCard(level)!.count, shop.getPlantShopList().filter(({ active }) => active).length]).toEqual([0, 1]);
  });

  it('leaves the card for a video when its double is bought for gems', () => {
    // With one known plant all six offers are alike, and gems must take one that isn't meant for
    // the video.
    const { cards: own, shop } = cards({ best: 1 });
    shop.buyCard(1, false);
    expect([own.getCard(1)!.level, shop.getPlantShopList()[shop.getShopVideoIndex()]!.active]).toEqual([1, false]);
  });
});
