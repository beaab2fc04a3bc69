import { EnumAward, EnumLvModel } from '../config/enums';
import { UIID } from '../config/uiid';
import { GameEvent } from '../flow/game-event';
import type { BallRunner } from '../game';
import type { SkinControl } from '../screens/skin-control';

const day = (ms: number): string => {
  const date = new Date(ms);
  return `${date.getFullYear()}${String(date.getMonth() + 1).padStart(2, '0')}${date.getDate()}`;
};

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
    signLastTimes: day(Date.now()),
    playCount: 30,
    diamondTickets: 2,
    lastTicketTime: Date.now() - 7_000_000,
    loginTime: Date.now(),
    reLiveCount: 12,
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

/** The wardrobe on one of its pages. */
const wardrobe =
  (page: number) =>
  ({ uiCenter, screens }: BallRunner): void => {
    uiCenter.openUI(UIID.SkinDialog);
    const { tabWare } = (screens.in('dialog').at(-1) as SkinControl).parts;
    tabWare.index = page;
    tabWare.picked(page);
  };

/** The end of a run without the offer that may follow it. */
const result =
  (score: number) =>
  (game: BallRunner): void => {
    run(EnumLvModel.Normal)(game);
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
    await latePictures.load();
    for (const id of [UIID.Sign, UIID.IndexView]) uiCenter.closeUI(id);
    uiCenter.openUI(UIID.IndexView);
  },
  'sign-in': open(UIID.Sign),
  'first week': (game) => {
    game.storageData.signCount = 2;
    game.uiCenter.openUI(UIID.Sign);
  },
  settings: open(UIID.SettingDialog),
  'no ticket': open(UIID.Ticket),
  matchmaking: ({ gameModule }) => gameModule.event(GameEvent.ENTER_GAME),
  guide: run(EnumLvModel.Normal),
  race: (game) => {
    run(EnumLvModel.Normal)(game);
    game.engine.touches.report({ kind: 'down', id: 1, x: 375, y: 900 });
  },
  'diamond run': run(EnumLvModel.Diamond),
  revive: (game) => {
    run(EnumLvModel.Normal)(game);
    game.uiCenter.openUI(UIID.Relive);
  },
  result: result(42),
  record: result(164),
  'diamond result': (game) => {
    run(EnumLvModel.Diamond)(game);
    game.gameData.playCount = 2;
    game.diamondResultOpenParam.Diamond = 135;
    game.uiCenter.openUI(UIID.DiamondResult);
  },
  diamonds: award(EnumAward.Diamond, 200, '专业赛球手'),
  'new ball': award(EnumAward.Skin, 35),
  'new trail': award(EnumAward.Trail, 5),
  'new ground': award(EnumAward.Scene, 3),
  balls: open(UIID.SkinDialog),
  trails: wardrobe(1),
  grounds: wardrobe(2),
  'ball offer': open(UIID.ShowBall),
  'tap game': open(UIID.Faker),
  toast: ({ notice }) => notice.show('体力恢复中，请稍后'),
};
