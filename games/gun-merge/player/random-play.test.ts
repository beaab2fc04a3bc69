/*
 * Plays thousands of random deeds against a player and checks after each that the balances are
 * finite and not negative. After every session the player is built again from the same storage and
 * must equal the one before. One seeded source of chance drives the choice of deeds, their
 * arguments and the player itself, so a failing seed can be played again.
 */
import { expect, test } from 'vitest';
import { seeded } from '#engine/seams/random';
import { randomInteger } from '../shell/random-integer';
import { newPlayer, type TestWorld } from '../testing/new-player';
import { recordingPages } from '../testing/recording-pages';
import { settle } from '../testing/settle';
import type { PlayerData } from './player-data';

/** Whatever a player could do, and much that no page would allow. */
const deeds: readonly ((player: PlayerData, pick: (high: number) => number) => unknown)[] = [
  (player, pick) => player.update(pick(300) / 60),
  (player, pick) => player.addCoinNum((pick(20) - 10) * 10 ** pick(20), false, pick(1) * 8),
  (player, pick) => player.addDiamondNum(pick(200) - 100, 0, true, pick(1) * 8),
  (player, pick) => player.AddCar(pick(player.carMaxLvl), pick(11) - 1),
  (player) => player.AddCar(player.tables.gun.RandomOneBuyCar(), player.getEmptyParkIdx()),
  (player, pick) => player.MoveOrUpgradeCar(pick(9), pick(9)),
  (player, pick) => player.MoveOrUpgradeCar(pick(11) - 1, pick(11) - 1),
  (player, pick) => player.UpgradeCarLvl(pick(9), pick(player.carMaxLvl)),
  (player, pick) => player.deleteCar(pick(10)),
  (player, pick) => (pick(1) ? player.giveParkBonus(pick(9)) : player.deleteParkBonus(pick(9))),
  (player, pick) => player.changeUseCar(1 + pick(player.carMaxLvl - 1), pick(1) === 1),
  (player, pick) => player.setRecommendCar(1 + pick(player.carMaxLvl - 1)),
  (player, pick) => player.GiveDoubleTime(pick(600)),
  (player) => player.isCanGetOnlinePrize === 1 && player.nextOnlinePrize(),
  (player) => player.randomPrizeCnt > 0 && player.cutLotteryCnt(),
  (player, pick) => player.giveCharacter(pick(6)),
  (player, pick) => player.upgradeCharacter(pick(7), 1 + pick(1)),
  (player, pick) => player.setCharacterId(player.characters.ids[pick(6)] ?? 0),
  (player, pick) => player.givePet(pick(6)),
  (player, pick) => player.upgradePet(pick(7), 1 + pick(1)),
  (player, pick) => player.setPetId(player.pets.ids[pick(6)] ?? 0),
  (player) => player.unEquipPet(),
  (player, pick) => player.upgradeSkill(pick(4), 1 + pick(1)),
  (player) => player.addWatchAdCount(),
  (player) => player.addShareCount(),
  (player, pick) => player.addKillEnemyCount(pick(50)),
  winStage,
];

/**
 * Stage 3 in mode 0 leads to stage 4 in mode 1. Winning that keeps stage 4 and returns to mode 0,
 * and the next win leads to stage 5.
 */
function winStage(player: PlayerData): void {
  // Worked out before the stage id goes up, as the line below would change the answer.
  const isBossNext = player.stageMode === 0 && player.stageId % 3 === 0;
  if (player.stageMode === 0) player.setStageId(player.stageId + 1);
  player.stageMode = isBossNext ? 1 : 0;
  player.saveStageModeData();
}

/** What a reload must bring back. */
function state(player: PlayerData) {
  const { coinNum, diamondNum, stageId, stageMode, carId, carMaxLvl, carParkList, carBuyCountList, driverId } = player;
  const { characters, pets, skills, petId, doubleRemainTime, curOnlinePStep, randomPrizeCnt, taskList } = player;
  const { watchAdCount, shareCount, killEnemyCount, carUpgradeCount, curRecommendCarId, achiList } = player;
  // The lists are the player's own live objects. Cloning fixes their values at this moment and
  // leaves plain data to compare.
  return structuredClone({
    balances: { coinNum, diamondNum, doubleRemainTime },
    guns: { carId, carMaxLvl, carParkList, carBuyCountList, carUpgradeCount, curRecommendCarId },
    owned: [characters, pets, skills].map(({ ids, levels }) => ({ ids, levels })),
    chosen: { driverId, petId, stageId, stageMode, curOnlinePStep, randomPrizeCnt },
    counted: { watchAdCount, shareCount, killEnemyCount, achiList, taskList },
  });
}

test.each([1, 2, 3, 4, 5, 6])('random play %i: balances stay sound, and a reload brings everything back', (seed) => {
  // Shared by all players of this run: a reload goes on with the sequence and does not start it
  // again.
  const random = seeded(seed);
  const pick = (high: number) => randomInteger(random, 0, high);
  const { screens } = recordingPages();
  // Without a world it starts on new storage. With one it takes over that storage and the present
  // time, so no time away and no new day can come between the two states.
  const play = (world?: TestWorld) => newPlayer({ random, screens, storage: world?.storage, time: world?.clock.now() });

  let player = play();
  // 20 sessions of 200 deeds make 4000 deeds for each seed.
  for (let session = 0; session < 20; session++) {
    player.onEnterGame();
    for (let i = 0; i < 200; i++) {
      deeds[Math.floor(random() * deeds.length)]!(player, pick);
      // At most a second goes by after each deed, so the clock moves on within a session too.
      player.world.clock.pass(pick(1000));
      // Looking after every single deed means that the last one done is the one that spoiled the
      // balance.
      for (const balance of [player.coinNum, player.diamondNum, player.currCarOutputPerSec]) {
        // The first test catches NaN and infinity. NaN would slip through the second, since it is
        // not less than 0.
        if (!Number.isFinite(balance) || balance < 0) expect.fail(`A balance of ${balance}`);
      }
    }
    // The snapshot has to come after settling, or it would miss whatever that still changes.
    settle(player);
    const before = state(player);
    // Compared before `onEnterGame` runs for the new player, so the state comes from loading
    // alone.
    player = play(player.world);
    expect(state(player)).toEqual(before);
  }
  // The counter survives reloads and so covers all sessions. It proves that the random moves did
  // have an effect, and that the test did not pass on refused deeds.
  expect(player.carUpgradeCount).toBeGreaterThan(20);
});
