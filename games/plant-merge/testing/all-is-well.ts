/*
 * Two checks for a game that is played automatically. One only looks: it compares plants, record,
 * monsters and dialogs and hands each finding to a watch. The other acts: it closes what is open,
 * visits the shop, buys and sells a plant and kills monsters until the wave changes, and throws
 * where it gets stuck. It spends gold it has added itself and leaves the game in another wave.
 */
import type { Headless } from '#engine/headless';
import type { Watch } from '#kit/testing/watch';
import type { PlantMerge } from '../plant-merge';
import { getBuyBestCost } from '../player/prices';
import { LuckyHechengDialog } from '../rules/dialogs/lucky-hecheng-dialog';
import { distance, GameConfig, groundRect, recoverPlace, slotPlace } from '../shell/places';

/** More of them would have no end, or be left over. */
const MOST_MONSTERS = 100;
const MOST_BULLETS = 400;

/** What leads out of lessons and dialogs. */
const exits = ['closeBtn', 'getBtn', 'mainBtn'];
/**
 * Shared by three exits, so each gets about twenty tries.
 */
const MOST_TAPS = 60;

/** Once a second: whether everything is where it may be, and the battle goes on. */
export function lookAt({ gameControl, gameData, grid, layers }: PlantMerge, watch: Watch): void {
  const { bulletList, isPaused, monsterList, plantList, running } = gameControl;
  const { diamond, gold, slots } = gameData;
  const isAmount = [diamond, gold].every((money) => money.isFinite() && money.gte(0));
  watch.never('There are no such amounts', !isAmount, 0, () => [diamond, gold]);

  // A carried plant is away from its bed. The record must show its slot as empty meanwhile, or the
  // two lists differ.
  const standing = plantList.filter((plant) => plant !== grid.carried?.plant);
  // Sorted as text, which puts slot 10 before slot 1. That does no harm, as the stored list is
  // sorted the same way.
  const seen = standing.map(({ data, index }) => `${index}: ${data.id}`).sort();
  const stored = slots.filter(({ id }) => id > 0).map(({ id, slot }) => `${slot}: ${id}`);
  // Sorting happens in place, so the message below lists both sides in the same order.
  const differs = `${seen}` !== `${stored.sort()}`;
  watch.never('The record has other plants', differs, 0, () => `${seen}, not ${stored}`);
  const isAstray = standing.some((plant) => distance(plant, slotPlace(plant.index)) > 1);
  watch.never('A plant stands beside its bed', isAstray && !grid.isMoving);
  // The choice of a lucky merge may stay open for as long as the player likes, with the grid still
  // moving.
  const isChoice = layers.dialogs.some((dialog) => dialog instanceof LuckyHechengDialog);
  // A stubborn finger may meet a plant on its way home each time.
  watch.never('No plant can be carried', grid.isMoving && !grid.inHand && !isChoice, 15);

  // 600 + 2 × 64 = 728, a little below the fence.
  const end = groundRect.y + 2 * groundRect.height;
  const isThere = (x: number, y: number): boolean => x >= 0 && x <= GameConfig.width && y >= 0 && y < end;
  // Written as a negation so that NaN counts as lost too: every comparison with it is false.
  const lost = monsterList.filter(({ hp, x, y }) => !(hp >= 0 && isThere(x, y)));
  watch.never('A monster has left the field', lost.length > 0, 0, () => lost.map(({ hp, x, y }) => [hp, x, y]));
  watch.never('There are too many monsters', monsterList.length > MOST_MONSTERS);
  watch.never('There are too many bullets', bulletList.length > MOST_BULLETS);

  const isCovered = layers.dialogs.some(({ pauses }) => pauses);
  watch.never('The battle goes on behind a dialog', running && isCovered);
  watch.never('The battle stands still', isPaused && !isCovered, 12);
  watch.never('No monster comes', running && monsterList.length === 0, 30);
}

/** Whoever closes what is open can go to the shop, buy and sell a plant, and bring the wave to its end. */
export function goesOn({ drive, touches }: Headless, game: PlantMerge): void {
  const { gameControl, gameData, grid, guide, layers, levels } = game;
  const close = (): void => {
    // It isn't known which exit the topmost dialog has, so they are tried in turn. Closing one may
    // open another, hence the new look at both conditions before each tap.
    for (let taps = 0; guide.isOn || layers.dialogs.length > 0; taps++) {
      if (taps > MOST_TAPS) throw new Error(`Nothing leads out of ${layers.dialogs.at(-1)?.path ?? 'the lesson'}`);
      drive.tap(exits[taps % exits.length]!);
      drive.step(30);
    }
  };
  close();
  drive.tap('shopBtn');
  drive.step(2);
  if (layers.dialogs.length === 0) throw new Error('The shop stays shut');
  close();

  // On a full grid there is no bed, and buying and selling are left out.
  const bed = grid.getEmptyPos();
  if (bed !== undefined) {
    // Exactly the price is added, so the purchase can't fail for want of gold.
    gameData.addGold(getBuyBestCost(gameData));
    drive.tap('buyBtn1');
    drive.step(2);
    if (!grid.plantAt(bed)) throw new Error('No plant can be bought');
    // Something may have opened by itself.
    close();
    touches.report({ kind: 'down', id: 1, ...slotPlace(bed) });
    touches.report({ kind: 'up', id: 1, ...recoverPlace });
    drive.step(2);
    if (grid.plantAt(bed)) throw new Error('No plant can be sold');
  }

  // Level and wave together, as wave numbers start again with each level.
  const wave = (): string => `${levels.guanka}/${levels.currTurn}`;
  const before = wave();
  for (let seconds = 0; wave() === before; seconds++) {
    if (seconds > 90) throw new Error(`Wave ${before} has no end`);
    // Repeated each second, because further monsters of the wave come down in between.
    for (const monster of gameControl.monsterList) monster.changeBlood(monster.maxHp);
    drive.step(60);
    // A dialog that pauses the battle would otherwise keep the wave from ending.
    close();
  }
}
