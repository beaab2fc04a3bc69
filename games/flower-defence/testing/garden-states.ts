/*
 * Brings a game into named scenes of the garden and its cards. Each scene first goes through
 * `enter`, which fills the record, opens the page and waits until it has arrived; `collect` adds
 * cards to that, and `over` and `windowWith` open a window on top. Afterwards a scene steps the
 * game, touches the land or changes data to reach the moment that is to be seen.
 */
import type { Area } from '#engine/controls/area';
import type { fui_winplantcard } from '../dormant/components/garden-cards';
import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';

/**
 * Moves the game on by so many steps; 60 are a second of play.
 */
type Step = (count: number) => void;
type Show = (game: FlowerDefence, step: Step) => void | Promise<void>;

/** A garden with a plant on all plots but one. */
async function enter(game: FlowerDefence, step: Step, guide = 14) {
  const { gardenData, playerData } = game.gameMgr.data;
  // Most scenes use the default of 14; the gift passes 10 and the lesson 12.
  playerData.guide = guide;
  playerData.gardenSunshineTimer = game.timer.ServerTime;
  gardenData.itemList = [1, 5, 14, 9, 16].map((configid, index) => ({ index, configid, usedid: 1, posx: 0, posy: 0 }));
  // These follow the five plants, so they take the indices 5 to 9, and stand in a row 130 apart:
  // the first at 30, the last at 550.
  for (const [index, configid] of [10_012, 10_019, 10_027, 20_001, 20_007].entries()) {
    const place = { posx: 30 + 130 * index, posy: 90 };
    gardenData.itemList.push({ index: index + 5, configid, usedid: 1, ...place });
  }
  // A block names its item by index. The plants were given the indices 0 to 4 above, so block 3
  // holds item 3, and blocks from 5 on are empty.
  for (const [index, block] of gardenData.blockList.entries()) block.itemindex = index < 5 ? index : null;
  const page = await (game.windows as ViewMgr).fetchRooms();
  page.rules.cards.init();
  // Listens before the garden is opened: if the event came during the call, a later listener would
  // miss it and the wait would never end.
  const arrived = new Promise<void>((done) => game.events.once('RES_GARDENOVER', null, done));
  page.openGarden();
  await arrived;
  step(30);
  return { ...page.rules, land: page.rules.land, parts: page.garden!.parts };
}

/**
 * Takes a point in the button's own space, turns it into one of the view, and reports a press and
 * a release there with the same id, so that both belong to one touch.
 */
function tap(game: FlowerDefence, button: Area): void {
  const { x, y } = (game.windows as ViewMgr).screens.layers.view.toLocal({ x: 90, y: 50 }, button);
  for (const kind of ['down', 'up'] as const) game.engine.touches?.report({ kind, id: 1, x, y, isSure: true });
}

/** A window over it. */
const over =
  (name: 'WinGardenBank' | 'WinGardenSunshine' | 'WinGardenRule' | 'winGM'): Show =>
  async (game, step) => {
    // The window has to wait for the garden, or it would open before the page is there.
    await enter(game, step);
    game.windows.showWindow(name);
    step(200);
  };

/** A player with a set to claim, one that is theirs, and some other cards. */
async function collect(game: FlowerDefence, step: Step) {
  const { cardBooks, cards } = await enter(game, step);
  // Card 7 must stay in this list: the scenes with a window set its stars.
  for (const level of [2, 1, 5, 3, 4, 7, 9, 10, 11]) cards.addCard(level, 3);
  cardBooks.bookActive(2);
  return cards;
}

/**
 * Makes a scene from a function that opens a window. The stars are set before it runs, so the
 * window finds them when it opens.
 */
const windowWith =
  (open: (windows: FlowerDefence['windows']) => void, stars = 1): Show =>
  async (game, step) => {
    (await collect(game, step)).getCard(7)!.level = stars;
    open(game.windows);
    step(200);
  };

/** The rooms that no button opens. */
export const gardenStates: Readonly<Record<string, Show>> = {
  gardenRain: async (game, step) => {
    await enter(game, step);
    const { garden } = (game.windows as ViewMgr).rooms!;
    garden!._onRain();
    garden!._loadSke();
    step(100);
  },
  garden: async (game, step) => {
    const { land } = await enter(game, step);
    const [first, second, third, fourth] = land.BlockList;
    // Puts the present in the middle of a sleep of two minutes, so the half second that is stepped
    // below can't run out of it.
    fourth!.data.sleepstart = game.common.servertime.now - 60_000;
    fourth!.data.sleepend = game.common.servertime.now + 60_000;
    second!.data.happyvalue = 100;
    // The changes above only touch members; this assigns `data` itself, with a shallow copy that
    // holds the new values.
    for (const block of [second!, fourth!]) block.data = { ...block.data };
    third!.PlantShowSay();
    step(30);
    // The page steps on before it is drawn.
    game.engine.timers.after(first!, 700, () => first!.click());
  },
  'garden: moved': async (game, step) => {
    const { land, sunshine } = await enter(game, step);
    sunshine.grant();
    const { x, y } = land.BlockList[4]!;
    // Presses and moves without letting go, so the scene stays in the middle of the gesture. The
    // move ends 60 to the right of the press and 60 above it.
    land.press({ x: x + 100, y: y + 180 });
    land.move({ x: x + 160, y: y + 120 });
  },
  'garden: taken': async (game, step) => {
    const { land } = await enter(game, step);
    const { x, y } = land.BlockList[1]!;
    // Also never released; this time the move leads 360 down, away from the block.
    land.press({ x: x + 100, y: y + 60 });
    land.move({ x: x + 160, y: y + 420 });
  },
  'garden: things': async (game, step) => {
    tap(game, (await enter(game, step)).parts.btn_decorat);
  },
  'garden: gift': async (game, step) => void (await enter(game, step, 10)),
  'garden: lesson': async (game, step) => void (await enter(game, step, 12)),
  'garden: bank': over('WinGardenBank'),
  'garden: sun': over('WinGardenSunshine'),
  'garden: rule': over('WinGardenRule'),
  'garden: level': windowWith((windows) => windows.showWindow('WinGardenLevelUp', { toLevel: 3 })),
  'cards: shelf': async (game, step) => {
    // The rooms are read only after this, since `enter` fetches them on the way.
    await collect(game, step);
    const { garden } = (game.windows as ViewMgr).rooms!;
    tap(game, garden!.parts.btn_plant);
  },
  'cards: one': windowWith((windows) => windows.showWindow('WinCardLevelUp', 7)),
  'cards: five stars': windowWith((windows) => windows.showWindow('WinCardLevelUp', 7), 5),
  'cards: where from': async (game, step) => {
    // Runs the whole scene of the single card first, because the window must be open before its
    // page can be turned.
    await windowWith((windows) => windows.showWindow('WinCardLevelUp', 7))(game, step);
    const window = (game.windows as ViewMgr).getWindow('WinCardLevelUp')!;
    (window.parts as unknown as fui_winplantcard).c2.page = 1;
  },
  'cards: shop': windowWith((windows) => windows.showWindow('WinCardShop')),
  'cards: info': windowWith((windows) => windows.showWindow('WinShopCardInfo', 14)),
  'cards: sets': windowWith((windows) => windows.showWindow('WinGardenHandbook')),
  'cards: set of three': windowWith((windows) => windows.showWindow('WinHandBookActive', 1)),
  'cards: set of five': windowWith((windows) => windows.showWindow('WinHandBookActive', 4)),
  'garden: GM': over('winGM'),
};
