import type { Area } from '#engine/controls/area';
import type { RoomsPage } from '../dormant';
import type { fui_winmystery } from '../dormant/components/offers';
import type { fui_Rank } from '../dormant/components/ranking';
import { Main } from '../dormant/open/main';
import { noHost } from '../dormant/platform/host';
import { StandInHost } from '../dormant/platform/stand-in-host';
import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';

type Step = (count: number) => void;
type Show = (game: FlowerDefence, step: Step) => void | Promise<void>;

/**
 * Two of the games carry a count and three don't, so both looks appear in a list.
 */
const games = [
  { appid: 'a', title: '植物合合合', icon: 'icon/fairy', count: 120 },
  { appid: 'b', title: '快乐厨房', icon: 'icon/pepper' },
  { appid: 'c', title: '花园转盘', icon: 'icon/wheel' },
  { appid: 'd', title: '金币商店', icon: 'icon/shop', count: 100 },
  { appid: 'e', title: '手机大战', icon: 'icon/phone' },
];

async function boxes(game: FlowerDefence): Promise<fui_winmystery> {
  const view = game.windows as ViewMgr;
  // The cards are set up before the window opens, as it shows them at once.
  (await view.fetchRooms()).rules.cards.init();
  view.showWindow('WinMystery');
  return view.getWindow('WinMystery')!.parts as unknown as fui_winmystery;
}

function tapOn({ engine, windows }: FlowerDefence, area: Area): void {
  // Touches are reported in the coordinates of the top layer, so the middle of the area is
  // converted to them. An area of 100 by 40 is touched at its own 50, 20, wherever it lies.
  const { x, y } = (windows as ViewMgr).screens.layers.top.toLocal({ x: area.wide / 2, y: area.high / 2 }, area);
  for (const kind of ['down', 'up'] as const) engine.touches?.report({ kind, id: 1, x, y, isSure: true });
}

/** The rooms of a host that has other games to offer. */
async function promoted(game: FlowerDefence): Promise<RoomsPage> {
  const view = game.windows as ViewMgr;
  // Done before the rooms are fetched, since this setting would otherwise hide the other games.
  Object.assign(game.common.settings, { app: false });
  const list = async () => games;
  // Both lists offer the same five games; the rest of the host's adverts stay as noHost has them.
  const Ad = { ...noHost.Ad, getExcitationList: list, getSuggestList: list };
  return view.fetchRooms({ ...noHost, Ad });
}

async function show(
  game: FlowerDefence,
  name: 'WinExtractRed' | 'WinFreeEarn' | 'WinRecommendMax',
  step: Step,
): Promise<void> {
  game.windows.showWindow(name);
  // Lets promises that are already settled go on, so that lists asked for on opening can arrive
  // before the steps draw them.
  await Promise.resolve();
  step(30);
}

/** A host whose players have come this far. */
async function ranking(game: FlowerDefence, step: Step): Promise<fui_Rank> {
  const view = game.windows as ViewMgr;
  const images: HTMLImageElement[] = [];
  const host = new StandInHost({
    createCanvas: () => document.createElement('canvas'),
    createImage: () => {
      const image = new Image();
      // Each picture the ranking asks for is kept, so that its decoding can be awaited further
      // down.
      images.push(image);
      return image;
    },
  });
  const names = ['小花', '金花', '大花', '阿木', '小金', '花农', '园丁'];
  host.user = { nickName: names[2]!, avatarUrl: 'open/assets/recordsIcon.png' };
  host.friends = names.map((nickname, index) => {
    // The levels fall by 7 from friend to friend, from 60 down to 18. The value is a string within
    // the record, so it is packed as JSON.
    const value = JSON.stringify({ wxgame: { level: 60 - 7 * index, update_time: '1' } });
    return { nickname, avatarUrl: 'open/assets/recordsIcon.png', KVDataList: [{ key: 'level', value }] };
  });
  host.world = names.map((nickName, index) => {
    // The fifth entry gets the player's own id, so he stands in the list himself, with 143 - 9 * 4
    // = 107.
    const openId = index === 4 ? game.common.mpsdk.openid! : nickName;
    return { openId, dataValue: 143 - 9 * index, show: JSON.stringify({ nickName, avatarUrl: '' }) };
  });
  // It has to listen to the host's open data before the window sends its first message.
  new Main(host.openData);
  await view.fetchRooms(host);
  view.showWindow('RankView');
  // The host draws its frames along with the engine's steps, so without steps the ranking stands
  // still.
  game.engine.onStep(() => host.frame());
  // It asks for its pictures as it draws.
  step(2);
  // A picture that fails to decode doesn't hold up the others; the steps after it draw those that
  // came.
  await Promise.allSettled(images.map((image) => image.decode()));
  step(30);
  return view.getWindow('RankView')!.parts as unknown as fui_Rank;
}

/** Windows over the battle that no button opens. */
export const roomStates: Readonly<Record<string, Show>> = {
  'games: tried': async (game, step) => {
    await (game.windows as ViewMgr).fetchRooms();
    game.windows.showWindow('WinGuessReward', { count: 100, data: games[0]! });
    step(120);
  },
  'games: free gems': async (game, step) => {
    const page = await promoted(game);
    page.rules.trials.checkLastRestFreeEardDate();
    page.rules.trials.setGameState('b', 2);
    // One game is marked as being in state 2 and another is settled, so the list shows its entries
    // in different states.
    page.rules.trials.settle(games[2]!);
    await show(game, 'WinFreeEarn', step);
  },
  'games: page': async (game, step) => {
    await promoted(game);
    await show(game, 'WinRecommendMax', step);
  },
  'games: drawer': async (game, step) => {
    const { recommended } = (await promoted(game)).sideDoors!;
    tapOn(game, recommended!.View.RPanel.btn_Recommend);
    step(2);
    await Promise.resolve();
  },
  'ranking: friends': async (game, step) => void (await ranking(game, step)),
  'ranking: all': async (game, step) => tapOn(game, (await ranking(game, step)).btnArea),
  'play money: with a name': async (game, step) => {
    // A name known already would keep the host from being asked, so it is forgotten first.
    game.common.platform.userInfo = undefined;
    await (game.windows as ViewMgr).fetchRooms({
      ...noHost,
      getUserInfo: async () => ({ nickName: '小花', avatarUrl: '' }),
    });
    await show(game, 'WinExtractRed', step);
  },
  investments: async (game, step) => {
    const { investments } = (await (game.windows as ViewMgr).fetchRooms()).rules;
    investments.initData();
    // Read only after initData, which has to fill the list. The three then differ: one is merely
    // owned, and two are running, the second started longer ago than the third.
    const [first, second, third] = game.gameMgr.data.playerData.investmentData;
    Object.assign(first!, { count: 3 });
    Object.assign(second!, { count: 1, state: 1, investmentTime: game.common.servertime.now - 7_300_000 });
    Object.assign(third!, { count: 1, state: 1, investmentTime: game.common.servertime.now - 1_000_000 });
    game.windows.showWindow('WinInvestment');
    step(30);
  },
  'boxes: closed': async (game) => void (await boxes(game)),
  'boxes: open': async (game, step) => {
    const { btn_case } = (await boxes(game)).mystery2;
    // Its pictures may have to come back first.
    step(20);
    // The tap needs the box on the stage; the long run of steps afterwards lets its opening play
    // to the end.
    tapOn(game, btn_case);
    step(260);
  },
};
