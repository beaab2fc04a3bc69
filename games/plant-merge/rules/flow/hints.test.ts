/*
 * Plays levels step by step and checks which help a player gets and when. The function helped
 * starts a battle and writes what the hints signal, apart from hidden, into one list, and the
 * tests set up plants, monsters and gold, let time pass and compare that list. Earlier help is
 * dropped by emptying the array in place, since the listeners go on writing into the same one. The
 * level chosen matters in each test, because the limits of the hints lie at levels 4, 5, 8 and 22.
 */
import { expect, it } from 'vitest';
import { POT } from '../../player/plant-slot-vo';
import { PlantType } from '../../shell/constant';
import { menuHandle, middleOf, recoverPlace, slotPlace } from '../../shell/places';
import { battle } from '../../testing/battle';
import type { Given } from '../../testing/stepped-game';
import type { GuankaFailDialog } from '../dialogs/guanka-fail-dialog';

/** All help that a player gets on this level, with the seconds since the fight began. */
function helped(level: number, plants: Record<number, number>, given: Given = {}) {
  const played = battle(level, plants, given);
  const { field, game } = played;
  const help: [second: number, what: string, ...more: unknown[]][] = [];
  const begun = field.onlineTime;
  const note =
    (what: string) =>
    (...more: unknown[]) =>
      help.push([Math.round((field.onlineTime - begun) / 100) / 10, what, ...more]);
  game.hints.warned.on(help, note('lane'));
  game.hints.offered.on(help, note('buy'));
  // A plant drawn to an open lane is noted as 'merge' too, since both kinds of help use the same
  // signal.
  game.hints.drawn.on(help, note('merge'));
  game.hints.pointed.on(help, note('tap'));
  game.hints.said.on(help, note('say'));
  return { ...played, help, kinds: () => help.map(([, what]) => what) };
}

it('a lane with monsters and no plant blinks, and the hand shows the cheapest plant once a wave', () => {
  const { stepped, alone, help, monster } = helped(2, { 1: 10101 });
  alone();
  help.length = 0;
  monster(10101, 2, 0);
  monster(10101, 1, 0);
  // Looks are 2000 ms apart, so lane 2 is warned about twice, while offeredPlant lets the buy
  // button be shown on the first look only. Lane 1 is guarded by the plant in slot 1.
  stepped.run(4000);
  expect(help.map(([, ...what]) => what)).toEqual([
    ['lane', 2],
    ['buy', PlantType.Single],
    ['lane', 2],
  ]);
});

it('the hand leads a plant that is missing nowhere to a lane that stays open, also past restless taps', () => {
  const { stepped, alone, help, monster, game } = helped(2, { 1: 10102 });
  alone();
  monster(10101, 3, 0);
  help.length = 0;
  // Taps a second apart keep setting back the 3000 ms of idleness, but not lastLead, so the way is
  // shown once more than 6000 ms have gone by without it.
  for (let second = 0; second < 10; second++) {
    stepped.run(1000);
    game.hints.onStageClick();
  }
  expect(help.find(([, what]) => what === 'merge')!.slice(2)).toEqual([slotPlace(1), slotPlace(3)]);
});

it('after three idle seconds the hand merges two equal plants, until the player does something', () => {
  const { stepped, field, game, help } = helped(4, { 1: 10101, 2: 10102, 8: 10101 });
  stepped.run(4000);
  const [first] = help.filter(([, what]) => what === 'merge');
  expect(first!.slice(2)).toEqual([slotPlace(1), slotPlace(8)]);
  // The tap sets lastHelp to now, so the next merge has to wait for the full idle time again.
  game.hints.onStageClick();
  help.length = 0;
  const touched = field.onlineTime;
  stepped.until(() => help.some(([, what]) => what === 'merge'));
  expect(field.onlineTime - touched).toBeGreaterThan(3000);
});

it('new kinds of plants are explained once, and from level 6 on merges are not shown', () => {
  // Four different plants make no pair, so the lesson is not mixed up with a merge. Nine seconds
  // leave room for further idle rounds, in which the learned set keeps it from being said again.
  const buff = helped(3, { 0: 10101, 1: 10102, 2: 10103, 3: 10104 });
  buff.stepped.run(9000);
  expect(buff.help.filter(([, what]) => what === 'say').map(([, , text]) => text)).toEqual([
    '减速型植物会延缓敌人靠近栅栏',
  ]);
  // Level 5 lies above LAST_WARNED, so no lane blinks here.
  const range = helped(5, { 0: 10101, 1: 10102, 2: 10103, 3: 10104, 4: 10105 });
  range.stepped.run(9000);
  expect(range.kinds()).toEqual(['buy', 'say']);
  expect(range.help[0]![2]).toBe(PlantType.Range);
  // Five equal plants would be a pair to show, but level 6 skips checkHandGuide, and advise gives
  // way as long as a merge is possible.
  const none = helped(6, { 0: 10101, 1: 10101, 2: 10101, 3: 10101, 4: 10101 });
  none.stepped.run(9000);
  expect(none.help).toEqual([]);
});

it.each([
  { garden: 'with a pot', gold: 0, changed: POT, shown: ['tap', slotPlace(4)] },
  { garden: 'full, with gold for a bed', gold: 8000, changed: 10105, shown: ['tap', slotPlace(10)] },
  { garden: 'full, with gold for plants', gold: 7999, changed: 10105, shown: ['merge', slotPlace(0), recoverPlace] },
  { garden: 'full, with no gold', gold: 90, changed: 10105, shown: undefined },
  { garden: 'with room', gold: 8000, changed: 0, shown: undefined },
])('the hand shows how a garden grows on: $garden', ({ gold, changed, shown }) => {
  // Spread into an object, the array's indices become slot numbers, so the changed entry is slot
  // 4.
  const plants = [10101, 10102, 10103, 10104, changed, 10301, 10302, 10303, 10304, 10305];
  const { game, help, stepped } = helped(9, { ...plants });
  game.gameData.gold = gold;
  help.length = 0;
  stepped.run(4500);
  // One piece of advice makes two entries, the place and then the words. The next may come after
  // 20 seconds at the earliest.
  expect(help[0]?.slice(1)).toEqual(shown);
  // A player who ignores it is left in peace for a while.
  expect(help.length).toBe(shown ? 2 : 0);
});

it('without gold the hand leads to diamonds', () => {
  const { game, help, stepped } = helped(9, { 0: 10101, 1: 10102, 2: 10103, 3: 10104, 4: 10105 });
  game.gameData.gold = 0;
  help.length = 0;
  stepped.run(4500);
  expect(help[0]?.slice(1)).toEqual(['tap', middleOf(menuHandle)]);
});

it.each<{ beds: string; plants: Record<number, number>; to: number }>([
  { beds: 'a free bed', plants: { 0: 10101, 3: 10104, 4: 10105 }, to: 1 },
  {
    beds: 'none, so the weakest there makes room',
    plants: { 0: 10106, 1: 10107, 5: 10102, 6: 10103, 3: 10104, 4: 10105 },
    to: 5,
  },
])('without gold the hand brings the best idle plant near a boss: $beds', ({ plants, to }) => {
  const { alone, game, help, monster, stepped } = helped(12, plants);
  alone();
  monster(10501, 0, 0);
  // With these ids already awarded the menu is no longer pointed at, and the advice for the fight,
  // which advise asks for last, gets its turn.
  game.gameData.userData.tujianAwardIds.push(...game.confings.tuJianCfg.map(({ id }) => id));
  game.gameData.gold = 0;
  help.length = 0;
  stepped.run(4500);
  expect(help[0]?.slice(1)).toEqual(['merge', slotPlace(4), slotPlace(to)]);
});

it('who loses a late level is shown again how a full garden grows on', () => {
  const { dialog, game, help, stepped } = helped(23, { 1: POT });
  // Level 23 is past LAST_ADVISED, so even the pot in slot 1 is not pointed out yet.
  stepped.run(8000);
  expect(help).toEqual([]);
  // The loss makes 23 the lostLevel, which opens the advice for this level again.
  game.messages.dispatch('game_over');
  stepped.run(1100);
  dialog<GuankaFailDialog>().close();
  stepped.run(8000);
  expect(help[0]?.slice(1)).toEqual(['tap', slotPlace(1)]);
});
