/*
 * Starts the game and turns what happens in it into analytics events, by wrapping the game's
 * methods with `around` and listening to its signals. `report` first sets the common properties,
 * then tells the loading steps while the page starts, then the login, and hooks into play last,
 * since the game's objects are there only after the start. Diamonds and videos get their numbers
 * from the page on top, or from the page whose video is just paying. Several wrappers compare the
 * role before and after `go()`, so a refused purchase tells nothing.
 */
import type { Engine } from '#engine/engine';
import type { Screen } from '#engine/screens/screen';
import type { Screens } from '#engine/screens/screens';
import { onTouch } from '#engine/touch/touch';
import { around } from '#kit/dormant/hear';
import type { GGuide } from '../pages/guide/g-guide';
import { GUIDE_DATANAME } from '../pages/guide/guide-stage';
import { UIShop } from '../pages/ui-shop';
import { UISignDay } from '../pages/ui-sign-day';
import { PAYS_DIAMONDS } from '../rules/g-zombie';
import { FIRING, PLACES } from '../tables/places';
import type { TankMerge } from '../tank-merge';
import type { TankMergePage } from '../tank-merge-page';
import type { Analytics, Fields } from './analytics';
import { offering, placeOf } from './places';

/** Its words come back after the first rank, and are no lesson then. */
const MORE = 200;
/** Lessons by what they say. */
const lessons: Readonly<Record<string, readonly number[]>> = {
  点击购买两个植物: [1],
  拖拽将相同植物合并升级: [2],
  点击获得奖励: [3],
  '将植物放入花盆就可以迎战僵尸了！': [4],
  '购买更多植物迎战僵尸！': [MORE],
  '经验满了,点这里提升段位': [6],
  '战力不足，可以暂时降低段位': [-1, 100],
  点击免费开启自动合成: [300],
  点击免费开启双倍攻速: [400],
  '将植物拖入这里就可以出售植物了！': [500],
  '看看你的特权有哪些?': [600],
};

/** Advert kits, on channels below this one, tell of their videos themselves. */
const OWN_VIDEOS = 9;

/**
 * `GameChannel` goes out with the events and also decides whether clicks on videos are told here.
 */
interface Host {
  readonly GameChannel: number;
  /** The server has never seen this player. */
  readonly isNewUser: boolean;
}

/** Starts the game and reports all that happens in it. */
export async function report(
  engine: Engine,
  page: TankMergePage,
  to: Analytics,
  { GameChannel, isNewUser }: Host = { GameChannel: 10, isNewUser: false },
): Promise<void> {
  // A function, because `page.classes.game` is still undefined while the loading steps are told.
  to.TaSetProperties({ channel: GameChannel, gameId: 0 }, () =>
    propertiesOf(page.classes.game as TankMerge | undefined),
  );
  await reportStart(engine, page, to);
  to.TaTrack('Login', { If_new: isNewUser });
  // With 9 as the limit, the default channel 10 has its clicks told here, while channel 8 does
  // not.
  reportPlay(page, to, GameChannel >= OWN_VIDEOS);
}

/** A start in its steps: lists and layouts, which lie in the code, the cover, pictures, the field. */
async function reportStart(engine: Engine, page: TankMergePage, to: Analytics): Promise<void> {
  const tell = (loading_step: number, state: number): void => to.TaTrack('Loading', { loading_step, state });
  for (const step of [1, 2]) {
    tell(step, 0);
    tell(step, 1);
  }
  // The cover, figures, pictures.
  const loads = [3, undefined, 4];
  // Files are told apart only by the order of the calls: the first is step 3, the second stays
  // silent, the third is step 4, and later ones find the list empty. Another load before these
  // would shift the steps. Step 5 begins as soon as step 4 ends.
  around(engine.files, 'load', async (go) => {
    const step = loads.shift();
    if (step) tell(step, 0);
    const loaded = await go();
    if (step) tell(step, 1);
    if (step === 4) tell(5, 0);
    return loaded;
  });
  await page.start();
  // Closes step 5, which the third load has opened. If the start fails, neither this nor the login
  // is told.
  tell(5, 1);
}

/** Reports what the player does, wherever in the game that is. */
function reportPlay(page: TankMergePage, to: Analytics, tellsOfVideos: boolean): void {
  const { game, Screens, GGuide } = page.classes as { game: TankMerge; Screens: Screens; GGuide: GGuide };
  const { achievements, ads, data, dungeons, field, flights, goods, offers, ranks, returns, tasks, ui } = game;
  const { role } = data;
  const gems = (useOrGain: 0 | 1, gemNum: number, gemtype: number, gemdetails = -1): void =>
    to.TaTrack('gem_use_or_gain', { useOrGain, gemNum, gemtype, gemdetails });
  const assist = (assistaction_type: number): void => to.TaTrack('assist_action', { assistaction_type });
  const level = (event: string, fields: Fields = {}): void => {
    // The row after the player's rank, or the last row once he is at the top. At rank 8 this is
    // the power that rank 9 recommends.
    const next = data.allSeeds.playerRanks[Math.min(role.lv + 1, data.allSeeds.MaxRankLv)]!;
    to.TaTrack(event, { Current_level: role.lv, ...fields, Zhanli_recommend: next.rightPower });
  };

  // Videos and diamonds, by the page that is on top. A video may pay after its page has closed.
  let paying: Screen | undefined;
  // The page that is paying goes first, since another may be on top by then, or none.
  const place = () => placeOf(paying ?? offering(Screens));
  around(ads, 'ShowVideoAD_KDS', (go, onSucc, onFail) => {
    // Remembered when the video is asked for, because the page may be gone when it ends.
    const screen = offering(Screens);
    const { assist: type } = placeOf(screen);
    if (tellsOfVideos && !ads._VideoADLock) to.TaTrack('AdsButtonClick', { AdsButtonClick_adsId: '', Ad_Type: 2 });
    go(() => {
      if (type) assist(type);
      // Set just while `onSucc` runs. Diamonds that it pays in that time are told for this page;
      // those that come later go by the page on top.
      paying = screen;
      onSucc();
      paying = undefined;
    }, onFail);
  });
  around(flights, 'FlyStars', (go, _from, amount) => {
    // Flying diamonds are told only for pages with a number for them. Others, such as tasks and
    // achievements, have their own wrappers below.
    const { brings } = place();
    if (brings && amount > 0) gems(1, amount, brings);
    go();
  });
  around(offers, 'payWithStars', (go, price) => {
    // Read before `go()`, as paying may close the page that tells what the diamonds are for.
    const { takes } = place();
    const isPaid = go();
    if (isPaid && takes) gems(0, price, takes);
    return isPaid;
  });
  around(offers, 'payDiamonds', (go, stars) => {
    go();
    gems(1, stars, 9);
  });
  around(tasks, 'take', (go, row) => {
    // Asked before `go()`, because taking the reward may change what the task offers.
    const { kind, amount } = tasks.reward(row);
    go();
    if (kind === 'star') gems(1, amount, 15);
  });
  around(achievements, 'take', (go) => {
    const pay = go();
    // Taking only hands out the function that pays, so the diamonds are told when that is called,
    // with the amount it returns. Three times a reward of 10 is told as 30.
    return (times) => {
      const stars = pay(times);
      gems(1, stars, 16);
      return stars;
    };
  });

  // The shop.
  const sale = (Item_id: number, Use_resource_type: number, Use_num: number): void =>
    to.TaTrack('shop_action', { Item_id, Use_resource_type, Use_num });
  around(goods, 'buyForMoney', (go, plant) => {
    // The price is what is missing afterwards: 1000 before and 900 after tells 100. If nothing was
    // paid, nothing is told.
    const { money } = role;
    go();
    if (role.money < money) sale(plant, 2, money - role.money);
  });
  around(goods, 'buyForStars', (go, plant) => {
    const { star } = role;
    go();
    // The purchase didn't go through. Otherwise it is told twice, as diamonds spent and as a sale.
    if (role.star === star) return;
    gems(0, star - role.star, 7, plant);
    sale(plant, 1, star - role.star);
  });
  around(goods, 'giveForVideo', (go, plant) => {
    // No price to compare here, so the sale is told each time, with -1 for the amount.
    sale(plant, 3, -1);
    go();
  });
  around(goods, 'buyCard', (go) => {
    const { star } = role;
    go();
    if (role.star < star) gems(0, star - role.star, 20);
  });
  const plantPage = (): void => to.TaTrack('shop_plantPage');
  around(ui.UIShop, 'Show', (go, shown = 'plants') => {
    // A privilege at level 0 is told as 1.
    const [discount_level, strength_level] = [1, 2].map((id) => data.GetPrivilegesLv(id) || 1) as [number, number];
    if (shown === 'cards') to.TaTrack('Privilege', { discount_level, strength_level });
    else plantPage();
    go();
    // Only after `go()` is the shop on top with its buttons there to listen to.
    const shop = offering(Screens);
    if (shop instanceof UIShop) onTouch(shop.parts.btnPage1, { tap: plantPage });
  });
  // This dialog has no row in the table of places, so its video is told here, and only when the
  // sale succeeds.
  around(ui.UISellPopDialog, 'Show', (go, tank, onSucc, onFail) => {
    const sell = (): void => {
      assist(17);
      onSucc();
    };
    go(tank, sell, onFail);
  });

  // Battles and ranks.
  around(ranks, 'RankUp', (go) => {
    // Told before the rise, so `Current_level` is the old rank. The check keeps a refused rise
    // out.
    if (ranks.CanRankUP()) level('level_change', { Change_type: 1 });
    return go();
  });
  around(ranks, 'RankDown', (go) => {
    level('level_change', { Change_type: 2 });
    go();
  });
  field.breached.on(to, () => level('level_end'));
  field.died.on(to, ({ sd }, isCleared) => {
    // Zombies that go because the field is cleared bring no diamonds.
    if (sd.rewardType === PAYS_DIAMONDS && !isCleared) gems(1, sd.rewardNumber, 3);
  });
  dungeons.changed.on(to, () => {
    const { fight } = dungeons;
    const Challenge_id = fight?.battle.dungeonSD?.lvId;
    // The signal also comes when there is no fight to listen to.
    if (!fight || !Challenge_id) return;
    const end = (Challenge_result: number): void => to.TaTrack('challenge_end', { Challenge_id, Challenge_result });
    // Deaths come one by one, so only one that finds the fight won counts. This needs `result` to
    // be set before this listener hears of the death.
    fight.battle.died.on(to, () => fight.result === 'won' && end(1));
    fight.battle.breached.on(to, () => end(2));
  });

  // Lessons and days.
  around(GGuide.stage, 'show', (go, _target, { say = '' }) => {
    // The guide's step is still 0 before the first rank, which tells the real lesson from the
    // later return of its words.
    const isFirst = data.GetCustomData(GUIDE_DATANAME) === 0;
    for (const tutorial_step of lessons[say] ?? []) {
      if (tutorial_step !== MORE || isFirst) to.TaTrack('Tutorial', { tutorial_step });
    }
    go();
  });
  around(data, 'SetCustomData', (go, key, value) => {
    // The fifth lesson is no text but a step of the guide, so it is caught where that step is
    // stored.
    if (key === GUIDE_DATANAME && value === 1) to.TaTrack('Tutorial', { tutorial_step: 5 });
    return go();
  });
  const signIn = (): void => {
    // Not when the player asks for it.
    if (returns.isDayDue) to.TaTrack('sign_in', { sign_in: 1 });
    else if (data.GetCustomData(GUIDE_DATANAME) === 1) to.TaTrack('sign_in', { sign_in: 0 });
  };
  // The start has opened it already.
  if (offering(Screens) instanceof UISignDay) signIn();
  // Told before `go()`, while `isDayDue` still says whether the page comes by itself.
  around(ui.UISignDay, 'Show', (go) => {
    signIn();
    go();
  });
}

/** What every event tells of the player: nothing but zeros until the game is there. */
function propertiesOf(game: TankMerge | undefined): Fields {
  const role = game?.data.role;
  // One level for each slot, with 0 for an empty one. The firing slots become `gird1` onwards, so
  // slot 3 is `gird4`; of the rest only the number of plants is told.
  const levels = Array.from({ length: PLACES }, (_, slot) => game?.gbattle.tanks[slot]?.lv ?? 0);
  return {
    level: role?.lv ?? 0,
    sunshine: Math.floor(role?.money ?? 0),
    gams: role?.star ?? 0,
    plantMaxLv: game?.gbattle.GetTankMaxLV() ?? 0,
    Zhanli: game?.gbattle.PlayerPower() ?? 0,
    ...Object.fromEntries(levels.slice(0, FIRING).map((plant, i) => [`gird${i + 1}`, plant])),
    Plant_num: levels.slice(FIRING).filter(Boolean).length,
  };
}
