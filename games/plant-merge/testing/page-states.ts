/*
 * Saved records and named states with which every page of the game can be looked at. A game is
 * started from one of the two records, `progress` or `late`; then a state brings up its scene or
 * dialog by sending hints, adding monsters and buffs or opening a scene. States change the game
 * they are given and don't undo it, so one may show traces of another that ran before it in the
 * same game.
 */
import { openAny } from '../dormant/dialogs/all-dialogs';
import type { PlantMerge } from '../plant-merge';
import { AttackSpeedBuff, IceBuff } from '../rules/battle/buffs';
import { adviceFor, adviceForPoor } from '../rules/flow/advice';
import { PlantType } from '../shell/constant';
import { slotPlace } from '../shell/places';

/**
 * The position is the slot. Slots 10 to 12 are empty, and the record below keeps just these
 * locked. The two equal plants at the start could be merged.
 */
const slots = [10103, 10103, 10206, 10302, 10101, 10107, 10205, 10108, 10306, 10104, 0, 0, 0, 10202, 10109];

/** A player who has seen most of the game: what the pages show is full. */
const record = {
  gold: '1250000',
  diamond: '248',
  guanka: 11,
  guideIds: [1],
  newModuleIds: ['skill'],
  zhalanIds: [1, 2],
  useZhaLanId: 1,
  lastDay: '2026-01-01',
  tujianIds: [13, 14, 15, 18],
  tujianAwardIds: [1],
  hechengPlants: [
    10101, 10102, 10103, 10104, 10105, 10106, 10107, 10108, 10109, 10201, 10202, 10203, 10206, 10301, 10302,
  ],
  unlockPlants: Object.fromEntries(
    [10101, 10102, 10103, 10104, 10105, 10201, 10202, 10301].map((id) => [id, { id, count: id % 7 }]),
  ),
  slotPlants: Object.fromEntries(
    slots.map((id, slot) => [
      slot,
      { slot, id, isShow: true, isUnlock: slot < 10 || slot > 12, bianyiId: id === 10206 ? 2 : 0 },
    ]),
  ),
};

/**
 * The whole record is one text under a single key. The late record spreads the same fields and
 * replaces only some, so a field added above shows up in both.
 */
export const progress: Readonly<Record<string, string>> = { udataCache: JSON.stringify(record) };

/**
 * Counts down from the given plant to level 1 of its kind: 10328 % 100 = 28, which yields 10328 to
 * 10301.
 */
const upTo = (last: number): number[] => Array.from({ length: last % 100 }, (_, i) => last - i);
/**
 * 48 + 48 + 28 = 124 plants, all of them made and with purchases for gold and diamonds.
 */
const lateIds = [...upTo(10148), ...upTo(10248), ...upTo(10328)];
/**
 * Fifteen plants, one for each slot, so that no bed is empty.
 */
const lateSlots = [
  10148, 10146, 10248, 10328, 10147, 10145, 10247, 10144, 10327, 10143, 10142, 10141, 10246, 10245, 10140,
];

/** At the end of the game: amounts are as wide as they get. */
export const late: Readonly<Record<string, string>> = {
  udataCache: JSON.stringify({
    ...record,
    gold: '88800000000000000',
    diamond: '88800',
    guanka: 127,
    zhalanIds: [1, 2, 3, 4, 5, 6],
    useZhaLanId: 6,
    hechengPlants: lateIds,
    unlockPlants: Object.fromEntries(lateIds.map((id) => [id, { id, count: 6 }])),
    diamondBuy: Object.fromEntries(lateIds.map((id) => [id, { id, count: 18 }])),
    skills: { 0: { id: 0, count: 99 }, 1: { id: 1, count: 99 }, 2: { id: 2, count: 99 }, 3: { id: 3, count: 99 } },
    slotPlants: Object.fromEntries(
      lateSlots.map((id, slot) => [slot, { slot, id, isShow: true, isUnlock: true, bianyiId: 1 + (slot % 5) }]),
    ),
  }),
};

/**
 * Without `step` a state is still set up, but no time passes in it. A state that returns a promise
 * has to be awaited before its page is looked at.
 */
type Show = (game: PlantMerge, step?: (count: number) => void) => void | Promise<void>;

/** The main screen without a dialog over it. */
const scenes: Readonly<Record<string, Show>> = {
  home: () => {
    // With videos the pages show their offers, once the game asks for them again: an answer is kept for a second.
    window.h5api = { canPlayAd: () => true, playAd() {} };
    // A real second, not stepped time.
    return new Promise((resolve) => setTimeout(resolve, 1000));
  },
  // The order matters: the battle runs first, then monsters and buffs are added, then some more
  // steps let them take effect.
  battle: ({ buffs, confings, gameControl, gameData }, step) => {
    step?.(200);
    // Rows are kind × 100 + strength, so 10001 + 100 × kind gives 10101 to 11201: twelve kinds at
    // strength 1.
    for (let kind = 1; kind <= 12; kind++) {
      // From 65 to 560, one below the other and all above the fence, while the lanes go 2, 4, 1,
      // 3, 0 and round again.
      const y = 20 + 45 * kind;
      gameControl.createMonster(confings.getShuZhiById(10001 + 100 * kind)!, (2 * kind) % 5, y);
    }
    // Needs at least two plants on the grid; both records have more.
    const [slowed, hurried] = gameControl.plantList;
    // The factor applies to the gap between shots: 2 doubles it and slows the plant, 0.5 halves
    // it.
    buffs.give(slowed!.buffs, new AttackSpeedBuff(gameData, 2, 9000));
    buffs.give(hurried!.buffs, new AttackSpeedBuff(gameData, 0.5, 9000));
    gameControl.monsterList[3]!.addBuff(new IceBuff(1, 9000));
    step?.(70);
  },
  'open lane': ({ hints }) => {
    // Both slots are in the front row, from x = 212 to x = 428.
    hints.drawn.send(slotPlace(1), slotPlace(3));
    hints.said.send('植物可以拖动，把它移到有僵尸的路上');
  },
  'new kind': ({ hints }) => {
    hints.offered.send(PlantType.Range);
    hints.said.send('群攻型植物会对一定范围内的僵尸造成范围伤害');
  },
  advice: ({ gameControl, gameData, hints }) => {
    // The advice comes from the rules themselves, so the record must give them a reason for one.
    // With none, this state fails.
    const { at, text } = adviceFor(gameData, gameControl.plantList)!;
    hints.pointed.send(at);
    hints.said.send(text);
  },
  pot: ({ hints }) => {
    // Only the hint is shown. No pot is put into the slot.
    hints.pointed.send(slotPlace(1));
    hints.said.send('点一下花盆，看看里面有什么');
  },
  'advice for the poor': ({ gameData, hints }) => {
    // Must come before the advice is asked for, and the gold stays at 0 afterwards.
    gameData.gold = 0;
    const { at, text } = adviceForPoor(gameData)!;
    hints.pointed.send(at);
    hints.said.send(text);
  },
};

/** Every dialog in its main states. */
export const dialogStates: Readonly<Record<string, Show>> = {
  // What a dialog needs goes along as a second argument in the shape that it expects: a list for
  // some, a bare row or number for others.
  shop: ({ layers }) => layers.openScene('dialog/Shop.scene'),
  wheel: ({ layers }) => layers.openScene('dialog/ZhuanPan.scene'),
  fences: ({ layers }) => layers.openScene('dialog/ZhaLanSelect.scene'),
  bestiary: ({ layers }) => layers.openScene('dialog/MonsterList.scene'),
  'how to play': ({ layers }) => layers.openScene('dialog/PlayTips.scene'),
  friends: ({ layers }) => layers.openScene('dialog/InviteNewPlayer.scene'),
  ranking: ({ layers }) => layers.openScene('dialog/Rank.scene'),
  // Takes a plain number, so the amount is converted first.
  won: ({ gameData, layers }) => layers.openScene('dialog/GuankaWin.scene', [gameData.gold.toNumber()]),
  lost: ({ layers }) => layers.openScene('dialog/GuankaFail.scene'),
  'free gold': ({ layers }) => layers.openScene('dialog/FreeGold.scene'),
  'flying box': ({ layers }) => layers.openScene('dialog/FlySkillBox.scene'),
  'lucky merge': ({ confings, layers }) =>
    layers.openScene('dialog/LuckyHecheng.scene', [
      confings.getPlantById(10103)!,
      confings.getPlantById(10105)!,
      () => {},
    ]),
  'lucky pot': ({ gameData, layers }) =>
    layers.openScene('dialog/LuckyPlantBox.scene', [10, gameData.debts.owe('pot', { slot: 10 })]),
  mutation: ({ layers }) => layers.openScene('dialog/PlantBianyi.scene', [2, 3]),
  'new plant': ({ confings, layers }) => layers.openScene('dialog/UnlockPlant.scene', [confings.getPlantById(10210)!]),
  'new monster': ({ confings, layers }) => layers.openScene('dialog/UnlockMonster.scene', confings.tuJianCfg[3]!),
  'new skills': ({ layers }) => layers.openScene('dialog/UnlockNewModule.scene'),
  'new fence': ({ confings, layers }) => layers.openScene('dialog/UnlockZhaLan.scene', confings.zhalanCfg[2]!),
  'idle gold': (game) => openAny(game, 'dialog/Award.scene', [86400]),
  'daily invitations': (game) => openAny(game, 'dialog/DailyAward.scene'),
  // This and the other states that use `openAny` hand over the whole game instead of its layers.
  talents: (game) => openAny(game, 'dialog/TianFu.scene'),
  'new talent': (game) => openAny(game, 'dialog/TianFuAlert.scene', 8),
  subscription: (game) => openAny(game, 'dialog/SubscribeSkillActivity.scene'),
};

/** For a look at all of them at once. */
export const pageStates: Readonly<Record<string, Show>> = { ...scenes, ...dialogStates };
