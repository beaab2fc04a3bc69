/*
 * Plays the rules of buying, merging and levels on a real gameData and checks them against exact
 * numbers. Cases start from a fresh game and, where a rule needs open slots, gold or levels won,
 * set these by hand first. The expected prices and ids rest on the game's tables, so a change
 * there can break them. Chance is replaced by fixed rolls, while tips and dialogs are looked at
 * after time has run.
 */
import { describe, expect, it } from 'vitest';
import { PlantType } from '../shell/constant';
import { SteppedGame } from '../testing/stepped-game';
import { getNewMonster } from './bestiary';
import { buyPlant, diamondBuyPlant } from './buy-plant';
import { checkDiamondBuyByType } from './diamond-offers';
import { checkZhaLanOpen, FenceType, initZhaLan, isFenceOwned, updataUnlockIds } from './fences';
import { getJieSuanGold, updateBestLvPlant } from './level-gold';
import { checkHechengBianyi, checkLuckyHecheng, hechengPlant } from './merge-plants';
import { unlockPlantByGuanka, updateNewSlotsByGuanKa } from './open-level';
import {
  getBuyBestCost,
  getBuyCheapestPlant,
  getBuyPlantByType,
  getBuyPlantCost,
  getBuyPlantDiamondCost,
  getSaleGold,
} from './prices';

const newGame = (given?: ConstructorParameters<typeof SteppedGame>[0]) => {
  const stepped = new SteppedGame(given);
  const { game } = stepped;
  const { gameData: data } = game;
  const plant = (id: number) => game.confings.getPlantById(id)!;
  const tips: string[] = [];
  game.core.shown.on(tips, (text) => tips.push(text));
  return { stepped, game, data, plant, tips };
};

/** A source of chance that yields these numbers in turn. */
const rolls =
  (...values: number[]) =>
  () =>
    values.shift() ?? 0;

describe('prices', () => {
  it('rise with each purchase, while the sale pays the first price', () => {
    const { data, plant } = newGame();
    // The four purchases need room. Level 1 opens slots 1, 2, 3, 6, 7 and 8, and slot 1 already
    // holds a plant, which leaves five places.
    updateNewSlotsByGuanKa(data, 1);
    const paid = [0, 1, 2, 3].map(() => {
      const before = data.gold;
      expect(buyPlant(data, plant(10101))).toBe(true);
      return before.minus(data.gold).toNumber();
    });
    // Each price is 1.12 times the last: 90, 90 × 1.12 = 100.8, 100.8 × 1.12 = 112.896.
    expect(paid).toEqual([90, 100.8, 112.896, 126.44352]);
    expect(getSaleGold(data, 10101)!.toNumber()).toBe(90);
  });

  it('of diamonds rise by a fixed amount', () => {
    const { data, plant } = newGame();
    updateNewSlotsByGuanKa(data, 1);
    // Exactly the four prices below, 44 + 50 + 56 + 62. The fifth purchase fails for want of
    // diamonds, as one slot is still free.
    data.addDiamond(212);
    const prices = [0, 1, 2, 3].map(() => {
      const price = getBuyPlantDiamondCost(data, 10104)!.toNumber();
      expect(diamondBuyPlant(data, plant(10104))).toBe(true);
      return price;
    });
    expect(prices).toEqual([44, 50, 56, 62]);
    expect(diamondBuyPlant(data, plant(10104))).toBe(false);
    expect(data.diamond.toNumber()).toBe(0);
  });

  it('on the buy buttons: the cheapest can be bought, the dearest measures gifts', () => {
    const { data } = newGame();
    expect(getBuyCheapestPlant(data)!.id).toBe(10101);
    // Only 10101 is for sale, at 90, so the 240 belongs to a kind that can't be bought yet.
    // getBuyBestCost counts these too.
    expect(getBuyBestCost(data).toNumber()).toBe(240);
  });
});

describe('a purchase', () => {
  it('fails without room, without gold and for what is not on sale', () => {
    const { stepped, data, plant, tips } = newGame();
    updateNewSlotsByGuanKa(data, 1);
    expect(buyPlant(data, plant(10102))).toBe(false);
    data.gold = data.gold.minus(950);
    expect(buyPlant(data, plant(10101))).toBe(false);
    // With 50 gold left the price of 90 is out of reach too, yet the tip is about room: that is
    // checked first.
    for (const slot of data.slots) slot.id = 10101;
    expect(buyPlant(data, plant(10101))).toBe(false);
    expect(data.gold.toNumber()).toBe(50);
    stepped.run(1000);
    // Two tips for three refusals: a plant that is not on sale is refused without one.
    expect(tips).toEqual(['金币不足', '位置已满，请调整后购买']);
  });

  it('offers free gold ten times a day, as long as videos can play', () => {
    const { stepped, game, data, plant } = newGame({ videos: true });
    updateNewSlotsByGuanKa(data, 1);
    data.gold = data.gold.minus(950);
    for (let times = 0; times < 10; times++) {
      buyPlant(data, plant(10201));
      buyPlant(data, plant(10101));
      stepped.step();
      const [dialog] = game.layers.dialogs;
      expect(dialog?.constructor.name).toBe('FreeGoldDialog');
      (dialog as unknown as { onShare(): void }).onShare();
      stepped.portal.answer();
      expect(data.gold.toNumber()).toBe(50 + 180);
      // Back to 50, below the price of 90, so that the next round is refused again and brings up
      // the dialog.
      data.gold = data.gold.minus(180);
    }
    buyPlant(data, plant(10101));
    stepped.step();
    expect(game.layers.dialogs).toEqual([]);
  });
});

describe('a merge', () => {
  it('opens what is next, for gold and for diamonds', () => {
    const { data, plant } = newGame();
    // Making 10105 puts the plant three below it on sale for gold and the one two below for
    // diamonds.
    hechengPlant(data, plant(10105));
    expect(getBuyPlantByType(data, PlantType.Single)!.id).toBe(10102);
    expect(getBuyPlantCost(data, 10102)!.toNumber()).toBe(180);
    expect(data.userData.diamondBuy).toMatchObject({ 10103: { count: 0 } });
    expect(checkDiamondBuyByType(data, PlantType.Single)).toBe(false);
    data.addDiamond(100);
    expect(checkDiamondBuyByType(data, PlantType.Single)).toBe(true);
  });

  it('never mutates the first plant of its kind', () => {
    const { game, data, plant } = newGame();
    const mutate = (...chances: number[]) => {
      Object.assign(game.engine, { random: rolls(...chances) });
      return checkHechengBianyi(data, plant(10102), 2);
    };
    // Even the luckiest roll fails while no merge has made 10102.
    expect(mutate(0)).toBeUndefined();
    hechengPlant(data, plant(10102));
    // Three shares of 0.07 each, with the upper end left out: below 0.07 gives 1, below 0.14 gives
    // 2, below 0.21 gives 5, anything higher none.
    expect([0, 0.069, 0.07, 0.139, 0.14, 0.209, 0.21].map((chance) => mutate(chance))).toEqual([
      1,
      1,
      2,
      2,
      5,
      5,
      undefined,
    ]);
  });

  it('may skip a level two below the best', () => {
    const { game, data, plant } = newGame();
    for (const id of [10102, 10103, 10104, 10105]) hechengPlant(data, plant(id));
    const luck = (id: number, roll: number) => {
      Object.assign(game.engine, { random: rolls(roll / 100) });
      return checkLuckyHecheng(data, plant(id))?.id;
    };
    // The best is 10105. A roll below 20 percent turns 10103, two below it, into 10105; 10104 and
    // 10105 are too high even for a roll of 0.
    expect([luck(10103, 19.9), luck(10103, 20), luck(10104, 0), luck(10105, 0)]).toEqual([
      10105,
      undefined,
      undefined,
      undefined,
    ]);
  });
});

describe('levels', () => {
  it('bring slots and the first plant of each kind, and make that cheap again', () => {
    const { data, plant } = newGame();
    const open = (level: number) => {
      unlockPlantByGuanka(data, level);
      updateNewSlotsByGuanKa(data, level);
      return data.slots.filter(({ isUnlock }) => isUnlock).map(({ slot }) => slot);
    };
    expect(open(1)).toEqual([1, 2, 3, 6, 7, 8]);
    buyPlant(data, plant(10101));
    open(1);
    // The purchase had raised it to 100.8; opening level 1 again sets the count back to 0.
    expect(getBuyPlantCost(data, 10101)!.toNumber()).toBe(90);
    expect(open(4)).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
    open(5);
    expect(data.slots.filter(({ isShow, isUnlock }) => isShow && !isUnlock).map(({ slot }) => slot)).toEqual([
      10, 11, 12, 13, 14,
    ]);
    // Level 3 was never opened here, so its kind has no entry.
    expect([...data.lastUnlockIdByType.values()]).toEqual([10101, 10201]);
  });

  it('pay by the plants on sale and the levels since the last new one', () => {
    const { data, plant } = newGame();
    for (const id of [10102, 10103]) hechengPlant(data, plant(id));
    data.userData.guanka = 1;
    updateBestLvPlant(data);
    expect(getJieSuanGold(data)).toBe(158);
  });

  it('of play earn fences that ask for days', () => {
    const { gameData } = new SteppedGame().game;
    // A copy, so that the table keeps its own fence.
    const fence = { ...gameData.game.confings.zhalanCfg[3]!, type: FenceType.Days, num: 3 };
    expect(isFenceOwned(gameData, fence)).toBe(false);
    gameData.userData.loginDay = 3;
    expect(isFenceOwned(gameData, fence)).toBe(true);
  });

  it('bring fences, announced from the third on', () => {
    const { stepped, game, data } = newGame({ record: { guanka: 25, newModuleIds: ['skill'] } });
    expect(data.userData).toMatchObject({ zhalanIds: [1, 2, 3], useZhaLanId: 1 });
    data.userData.zhalanIds = [];
    data.userData.guanka = 8;
    initZhaLan(data);
    expect(checkZhaLanOpen(data)).toBe(false);
    data.userData.guanka = 9;
    expect(checkZhaLanOpen(data)).toBe(true);
    game.confings.appConfig = { model: 1, shareSuccTime: 0 };
    expect(checkZhaLanOpen(data)).toBe(false);
    // The model set above only silences checkZhaLanOpen: fences are still earned and announced.
    for (const guanka of [9, 19]) {
      data.userData.guanka = guanka;
      updataUnlockIds(data);
    }
    stepped.run(150);
    expect(data.userData.zhalanIds).toEqual([1, 2, 3]);
    expect(game.layers.dialogs.map((dialog) => dialog.constructor.name)).toContain('UnlockZhaLanDialog');
  });

  it('introduce each monster once, and the very first one silently', () => {
    const { data } = newGame();
    expect([101, 301, 301].map((wave) => getNewMonster(data, wave)?.monsterid)).toEqual([undefined, 14, undefined]);
    expect(data.userData.tujianIds).toEqual([13, 14]);
    // A record five levels on without a bestiary gets these entries at the start.
    expect(newGame({ record: { guanka: 5 } }).data.userData.tujianIds).toEqual([13, 14]);
  });
});
