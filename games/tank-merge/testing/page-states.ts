/*
 * Holds two saves and a table of named scenes, each a function that brings a running game into one
 * look. A scene that needs other figures writes them to the record before it opens its page;
 * others let steps pass until the field looks right. `late` parses the save of `progress` and
 * overwrites some fields, so whatever it doesn't name is carried over. Scenes undo nothing they
 * change, so one that follows another in the same game starts from what that one left.
 */
import type { TankMerge } from '../tank-merge';

/**
 * Slot to level. Slots 9 and 11 stay empty, and slots 5 and 6 hold equal plants.
 */
const tanks = { 0: 9, 1: 5, 2: 12, 3: 10, 4: 8, 5: 3, 6: 3, 7: 7, 8: 11, 10: 1, 12: 6, 13: 2, 14: 4 };

/** A player of the first evening. */
export const progress: Readonly<Record<string, string>> = {
  Quimb_Save100: JSON.stringify({
    lv: 8,
    maxPlayerRank: 8,
    exp: 200,
    money: 38600,
    star: 126,
    highestTank: 12,
    atkRate: 1.04,
    costRate: 0.985,
    money2: 5200,
    customData: { GameOnEnterGuide_Step: 99, sunsday: 1, ConmPound: 1, PrivilegeGuide: 1 },
    privileges: { 1: 1 },
    tanks,
  }),
};

/** At the end of the game: amounts are as wide as they get. */
export const late: Readonly<Record<string, string>> = {
  Quimb_Save100: JSON.stringify({
    ...JSON.parse(progress.Quimb_Save100!),
    lv: 38,
    maxPlayerRank: 38,
    money: 8.88e25,
    money2: 8.88e19,
    star: 8888,
    highestTank: 50,
    currentDungeonId: 49,
    privileges: { 1: 9, 2: 9 },
    buyHistory: Object.fromEntries(Array.from({ length: 50 }, (_, i) => [i + 1, 20])),
    tanks: Object.fromEntries(Array.from({ length: 13 }, (_, i) => [i, 50 - i])),
  }),
};

/** Steps until zombies have come down. */
const WALK = 900;

/**
 * Calls the game directly. Scenes that step `window.drive` instead pass no time where the window
 * has none.
 */
const step = (game: TankMerge, count: number): void => {
  for (let i = 0; i < count; i++) game.step();
};

/** What the field and each page look like, with their longest texts. */
export const pageStates: Readonly<Record<string, (game: TankMerge) => void>> = {
  home: () => {
    // The sheet of pages shows all offers.
    window.h5_7152_IsShowVideo = () => true;
  },
  field: (game) => step(game, WALK),
  'full bar': ({ data, ranks }) => {
    // Exactly the sum the current row asks for, so the bar is full while the rank stays as it was.
    data.role.exp = ranks.row.nextExp;
  },
  /** Forty zombies and a full bench. */
  crowd: (game) => {
    const { data, field } = game;
    Object.assign(data.role, { lv: 16, maxPlayerRank: 16 });
    field.waves.sweep();
    field.waves._doUpdateEnemys = true;
    // The index is the slot: slot 0 gets level 27, slot 14 level 28. A slot that is taken is
    // emptied before its new plant is made.
    for (const [slot, level] of [27, 31, 36, 42, 48, 26, 33, 33, 38, 45, 29, 41, 50, 46, 28].entries()) {
      if (field.tanks[slot]) field.DeleteTank(field.tanks[slot]);
      // Stands before CreateTank so that no level in the list is above the highest one on record.
      Object.assign(data.role, { highestTank: 50 });
      field.CreateTank(slot, level);
    }
    // Every plant gets its own copy of `sd`; writing `atk` into the row itself would reach
    // whatever else holds that row. An empty slot would throw here, so the loop above has to fill
    // them all first.
    for (const tank of field.tanks) Object.assign(tank!, { sd: { ...tank!.sd, atk: 3e4 } });
    step(game, 1150);
  },
  'in the hand': (game) => {
    step(game, WALK / 2);
    const tank = game.field.tanks[5]!;
    // No onTouchEnd follows, so the plant stays in the hand, 70 to the right of its place and 60
    // above it.
    tank.onTouchBegin({ x: tank.x, y: tank.y });
    tank.onTouchMove({ x: tank.x + 70, y: tank.y - 60 });
  },
  breach: (game) => {
    // `slice` makes a copy, so deleting plants doesn't disturb the walk through them.
    for (const tank of game.field.tanks.slice(0, 5)) game.field.DeleteTank(tank!);
    // Both loops end only through what the battle does: first until the line is in danger, then,
    // 500 steps on, until the zombies are no longer updated. That is why the first five plants
    // have to go.
    while (!game.field.waves.inDanger) game.step();
    step(game, 500);
    while (game.field.waves._doUpdateEnemys) game.step();
  },
  rank: ({ ui }) => ui.UIRank.Show(),
  'rank, too weak': ({ data, ui }) => {
    // Only the rank rises. The plants, and with them the player's power, stay as they were.
    data.role.lv = 20;
    ui.UIRank.Show();
  },
  'new plant': ({ ui }) => ui.UINewTank.Show(13),
  sale: ({ field, ui }) =>
    ui.UISellPopDialog.Show(
      field.tanks[7]!,
      () => {},
      () => {},
    ),
  question: ({ ui }) =>
    ui.UIPopDialog.ShowOKCANCEL(
      '确定要降低段位吗?',
      null,
      () => {},
      () => {},
    ),
  reward: ({ data, ui }) => ui.UIAlert.Show('恭喜获得一天收益', 'page/suns', data.role.money),
  message: ({ ui }) => ui.UIPopTips.ShowTips('当前植物已达到最高等级，无法合成'),
  'a bonus begins': ({ data }) => {
    data.role.spdUpTick = Date.now() + 272_000;
  },
  bonuses: (game) => {
    // In milliseconds: 272,000 is 4 min 32 s from now, and the 4e6 added for auto-merge makes that
    // 1 h 11 min 12 s.
    const end = Date.now() + 272_000;
    Object.assign(game.data.role, { spdUpTick: end, autoComposeTick: end + 4e6 });
    game.data.SetCustomData('X5_Money_EndTick', end);
    game.data.SetCustomData('Compose_freeLvTick', end);
    Object.assign(game.flyBox, { isFlying: true, x: 300 });
    window.drive?.step(100);
  },
  drawer: () => void window.drive?.tap('btnMenu'),
  'lower rank': (game) => {
    game.data.role.lv = 20;
    // Sends the signal without a lost battle. The game's adviseRank hears it and opens the rank
    // page after a delay, but only if `BattleFailedGuide_Passed` is above 0, this rank has had no
    // advice yet, and the power is below what the next rank suits.
    game.field.breached.send();
    window.drive?.step(120);
  },
  shop: ({ ui }) => ui.UIShop.Show(),
  cards: ({ ui }) => ui.UIShop.Show('cards'),
  'piggy bank': ({ data, ui }) => {
    data.role.money2 = 0.7 * data.GetBankMaxValue();
    ui.UIBank.Show();
  },
  'no sunshine': ({ ui }) => ui.UIFreeOrBuyTank.Show(7),
  diamonds: ({ ui }) => ui.UIBuyDiamond.Show(),
  'diamonds sold out': ({ data, ui }) => {
    data.SetRefreshData('BuyDiamond_Lv', 4);
    ui.UIBuyDiamond.Show();
  },
  'free upgrade': ({ ui }) =>
    ui.UIFreeTankUp.Show(
      () => {},
      () => {},
      7,
      8,
    ),
  'speed-up': ({ data, ui }) => {
    data.role.spdUpTick = Date.now() + 760_000;
    ui.UISpdUp.Show();
  },
  'speed-up free': ({ data, ui }) => {
    data.SetCustomData('sunsday', 0);
    ui.UISpdUp.Show();
  },
  'auto-merge': ({ ui }) => ui.UIAutoCompose.Show(),
  'offline reward': ({ data, ui }) => {
    data.role.offlineTime = 9 * 3600;
    ui.UIOfflineReward.Show();
  },
  'sign-in': ({ data, ui }) => {
    data.role.signDay = 2;
    ui.UISignDay.Show();
  },
  'signed in': ({ data, ui }) => {
    data.role.signDay = 3;
    data.SetRefreshData('SignedToday', 1);
    ui.UISignDay.Show();
  },
  'advert box': ({ ui }) => ui.UIADBox.Show(() => {}),
  'flying box': ({ ui }) => ui.UIFlyBoxReward.ShowBoxReward(),
  'flying box, fivefold': ({ ui }) => ui.UIFlyBoxReward.ShowBuffReward(),
  bosses: ({ data, ui }) => {
    data.role.currentDungeonId = 7;
    ui.UIDungeon.Show();
  },
  'boss offer': ({ ui }) => ui.UIEnterDungeon.Show('恭喜您战力增加，赶紧去挑战BOSS，获得丰厚的奖励吧'),
  'boss fight': ({ allSeeds, dungeons }) => {
    // From here on `game.gbattle` is the battle of this fight, so the steps move it and not the
    // field.
    dungeons.StartDungeon(allSeeds.dungeons[16]!);
    window.drive?.step(900);
  },
  'boss fight lost': ({ allSeeds, dungeons }) => {
    // The fight is lost at once, before a single step of it has run.
    dungeons.StartDungeon(allSeeds.dungeons[20]!).battle.BattleFail();
  },
  'bosses beaten': ({ ui }) =>
    ui.UIDungeonReward.Show(
      15,
      () => {},
      () => {},
    ),
  settings: ({ ui }) => ui.UISetting.Show(),
  tasks: ({ data, ui }) => {
    Object.assign(data.role.autoRefreshData, { Task_2: 20, Task_3: 1, Task_5: 64 });
    ui.UITask.Show();
  },
  achievements: ({ data, ui }) => {
    Object.assign(data.role.customData, { Achieve1: -1, Achieve2: 12, Achieve4: 3, Achieve7: 1 });
    for (let id = 1; id <= 5; id++) data.SetRefreshData(`Task${id}`, 1);
    ui.UITask.Show();
  },
  'achievement taken': ({ ui }) => ui.UIPopReward.Show(5, () => 0),
  wheel: ({ ui }) => ui.UILuckyWheel.Show(),
  'wheel, by video': ({ data, ui }) => {
    data.SetRefreshData('LuckyWheel_buy_one', 1);
    ui.UILuckyWheel.Show();
  },
  'lucky bag': ({ ui }) => ui.UILuckyBag.Show(),
  'gift bags': ({ ui }) => ui.UIActiveBag.Show(),
  'gift bags, free': ({ data, ui }) => {
    data.SetCustomData('isGetLuckyBag', 1);
    data.role.dayOnlineTime = 900_000;
    ui.UIActiveBag.Show();
  },
};
