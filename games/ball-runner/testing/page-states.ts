import type { BallRunner } from '../ball-runner';
import type { SkinControl } from '../pages/skin-control';
import { EnumAward, EnumLvModel } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import { presentTime } from '../shell/number-texts';
import { UIID } from '../shell/uiid';

/** A player of some weeks: what the screens show is full. */
export const progress: Readonly<Record<string, string>> = {
  version: '40',
  IsNewData: '1',
  packData: JSON.stringify({
    diamond: 1260,
    record: 87,
    skinUnlocks: [0, 1, 2, 3, 4, 19, 31],
    skinIndex: 31,
    showSkinIndex: 30,
    trailSkinUnlocks: [0, 3, 11],
    trailIndex: 3,
    sceneUnlocks: [0, 2],
    signCount: 9,
    signLastTimes: presentTime(Date.now()),
    playCount: 30,
    diamondTickets: 2,
    lastTicketTime: Date.now() - 7_000_000,
    loginTime: Date.now(),
    reLiveCount: 12,
  }),
};

/** After years: amounts are as wide as they get. */
export const late: Readonly<Record<string, string>> = {
  ...progress,
  packData: JSON.stringify({
    ...JSON.parse(progress.packData!),
    diamond: 88888,
    record: 1288,
    playCount: 3000,
    diamondTickets: 0,
    reLiveCount: 300,
    signCount: 99,
  }),
};

/** With videos every screen has all its buttons. */
const videos = { canPlayAd: () => true, playAd() {}, share() {} };

const open =
  (id: UIID) =>
  ({ uiCenter }: BallRunner): void =>
    uiCenter.openUI(id);

const run =
  (mode: EnumLvModel) =>
  ({ gameModule }: BallRunner): void => {
    gameModule.lvModel = mode;
    gameModule.event(GameEvent.ENTER_GAME);
    gameModule.event(GameEvent.MATCH_OVER);
  };

/** So many steps a page may wait for its pictures; before that it takes no taps. */
const ARRIVAL = 20;

const tap = (part: string, times = 1): void => {
  window.drive!.step(ARRIVAL);
  for (let i = 0; i < times; i++) window.drive!.tap(part);
};

/** A run that has begun. */
const rolling =
  (mode: EnumLvModel) =>
  (game: BallRunner): void => {
    run(mode)(game);
    tap('boxGuide');
    game.engine.step();
  };

/** The ball has just hit a crate. */
const crashed =
  (mode: EnumLvModel) =>
  (game: BallRunner): void => {
    rolling(mode)(game);
    game.gameScene.player.gameOver = true;
    game.engine.step();
  };

/** Home as it is with this record. */
const homeWith =
  (record: Partial<BallRunner['storageData']>) =>
  ({ storageData, uiCenter }: BallRunner): void => {
    uiCenter.closeUI(UIID.IndexView);
    Object.assign(storageData, record);
    uiCenter.openUI(UIID.IndexView);
  };

/** The wardrobe on one of its pages. */
const wardrobe =
  (page: number) =>
  ({ uiCenter, screens }: BallRunner): void => {
    uiCenter.openUI(UIID.SkinDialog);
    const { tabWare } = (screens.in('dialog').at(-1) as SkinControl).parts;
    tabWare.index = page;
    tabWare.picked(page);
  };

/** The wardrobe with this ball in use, and another one picked. */
const picked =
  (used: number, ball: number) =>
  (game: BallRunner): void => {
    game.storageData.skinIndex = used;
    game.uiCenter.openUI(UIID.SkinDialog);
    tap(`ball${ball}`);
  };

/** The end of a run without the offer that may follow it. */
const result =
  (score: number, giftsTaken = 0) =>
  (game: BallRunner): void => {
    crashed(EnumLvModel.Normal)(game);
    game.storageData.loginId = giftsTaken;
    game.gameData.playCount = 2;
    game.resultOpenParam.score = score;
    game.uiCenter.openUI(UIID.Result);
  };

const award =
  (kind: EnumAward, param: number, title?: string) =>
  ({ awards }: BallRunner): void =>
    awards.give(kind, param, title);

/** Every screen in its main states, for a look at all of them at once. */
export const pageStates: Readonly<Record<string, (game: BallRunner) => void | Promise<void>>> = {
  home: async ({ uiCenter, latePictures }) => {
    window.h5api = videos;
    await latePictures.need(['shelf-0.json', 'heads-0.json']);
    for (const id of [UIID.Sign, UIID.IndexView]) uiCenter.closeUI(id);
    uiCenter.openUI(UIID.IndexView);
  },
  'new player': homeWith({ diamond: 200, playCount: 0 }),
  'no tickets': homeWith({ diamondTickets: 0 }),
  'sign-in': open(UIID.Sign),
  'first week': (game) => {
    game.storageData.signCount = 2;
    game.uiCenter.openUI(UIID.Sign);
  },
  settings: open(UIID.SettingDialog),
  'no ticket': open(UIID.Ticket),
  matchmaking: ({ gameModule }) => gameModule.event(GameEvent.ENTER_GAME),
  guide: run(EnumLvModel.Normal),
  race: rolling(EnumLvModel.Normal),
  'diamond run': run(EnumLvModel.Diamond),
  'diamond time': (game) => {
    rolling(EnumLvModel.Diamond)(game);
    game.gameScene.player.speed = 42;
    game.gameScene.setScore(10);
  },
  revive: (game) => {
    crashed(EnumLvModel.Normal)(game);
    game.uiCenter.openUI(UIID.Relive);
  },
  'second life': (game) => {
    crashed(EnumLvModel.Normal)(game);
    game.gameModule.event(GameEvent.ReliveSucce);
  },
  result: result(42),
  'no videos': (game) => {
    window.h5api = {};
    result(42)(game);
  },
  'gift later': result(42, 1),
  record: result(164),
  'diamond result': (game) => {
    crashed(EnumLvModel.Diamond)(game);
    game.gameData.playCount = 2;
    game.diamondResultOpenParam.Diamond = 135;
    game.uiCenter.openUI(UIID.DiamondResult);
  },
  diamonds: award(EnumAward.Diamond, 200, '专业赛球手'),
  'new ball': award(EnumAward.Skin, 35),
  'new trail': award(EnumAward.Trail, 5),
  'new ground': award(EnumAward.Scene, 3),
  balls: open(UIID.SkinDialog),
  'ball for diamonds': picked(4, 20),
  'ball for videos': picked(31, 34),
  'random ball': picked(0, 0),
  trails: wardrobe(1),
  grounds: wardrobe(2),
  'ball offer': open(UIID.ShowBall),
  'tap game': open(UIID.Faker),
  'full speed': (game) => {
    game.uiCenter.openUI(UIID.Faker);
    tap('btnAccelerate', 6);
  },
  toast: ({ notice }) => notice.show('体力恢复中，请稍后'),
};
