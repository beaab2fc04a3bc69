/*
 * Checks what an offer costs the player, from the operators' settings through the choice of a
 * model to the handler that hears of the reward. `configured` steps a game to a running state,
 * swaps its operator settings and joins the managers to it; the tests then set counters, points or
 * the clock by hand. The uses in `userData.shareTimesDic` and the day's videos in `dianAdTimes`
 * are the state that the calls share. Asking with `isVideo` can write there too, so the order of
 * calls within a test matters.
 */
import { expect, it } from 'vitest';
import type { AppCfg } from '../platform/app-cfg';
import { SteppedGame } from '../testing/stepped-game';
import { ShareFailDialog } from './dialogs/notices';
import { joinOperators } from './operators';

const DAY_MS = 24 * 60 * 60 * 1000;

/** The day's first videos are used up, so that the models decide. */
function configured(cfg: Partial<AppCfg> = {}) {
  // The `0` in `dianad` is the number of videos that come before the models. As 0 < 0 is false,
  // `findRule` goes on to the model at once. What a test passes in `cfg` replaces these defaults.
  const stepped = new SteppedGame();
  const { game } = stepped;
  stepped.run(400);
  game.confings.appConfig = { dianad: 'quota,0', shareSuccTime: 3000, ...cfg };
  const { shareManager, videoManager } = joinOperators(game);
  const heard: boolean[] = [];
  return {
    shareManager,
    videoManager,
    game,
    heard,
    // Notes each answer in order, so that a handler that ran twice or not at all shows in `heard`.
    hear: (ok: boolean) => void heard.push(ok),
    stepped,
    userData: game.gameData.userData,
  };
}

it('gives every reward for nothing where operators have set nothing', () => {
  const { game, hear, heard, shareManager, userData } = configured();
  // Without settings there is neither a rule nor a `dianad`, so the handler runs at once and
  // nothing is counted.
  game.confings.appConfig = undefined;
  shareManager.doShareOrVideo('flybox', hear);
  expect([heard, userData.shareTimesDic, userData.dianAdTimes]).toEqual([[true], {}, 0]);
});

it('asks for a video (V) or a share (s) as the model says, use by use', () => {
  const { shareManager, userData } = configured();
  // Each letter is one use, beginning with use 0. With `model4,ad,2,1` uses 0 and 1 cost a video
  // and use 2 a share; use 3 reaches 2 + 1, so a new round begins with a video. `model2,ad` lacks
  // its counts and is no model, which shows as a share, while an empty text shows as a video.
  const models = {
    'model1,ad,2,1': 'ssss',
    'model2,ad,2,1': 'VVVV',
    'model3,ad,0,0': 'VVVV',
    'model4,ad,2,1': 'VVsV',
    'model5,ad,2,1': 'ssVs',
    'model6,ad,2,1': 'VVss',
    'model7,ad,2,1': 'ssVV',
    'model8,ad,5,5': 'sVssVssVssss',
    'model9,ad,2,1': 'ssss',
    'model2,ad': 'ssss',
    '': 'VVVV',
  };
  const asked = Object.entries(models).map(([model, due]) => {
    const shown = [...due].map((_, uses) => {
      // Set afresh for each use, because `isVideo` doesn't count one up and puts the counter back
      // to 0 when a round is over.
      userData.shareTimesDic.flybox = uses;
      return shareManager.isVideo(model, 'flybox') ? 'V' : 's';
    });
    return [model, shown.join('')];
  });
  expect(Object.fromEntries(asked)).toEqual(models);
});

it('shows a video as long as the day has some left, and again the next day', () => {
  const { shareManager, stepped, userData } = configured({ dianad: 'quota,3', flybox: 'model1,ad,0,0' });
  // Three videos raise `dianAdTimes` from 0 to 3. Then 3 < 3 is false, so the fourth offer falls
  // to `model1`, which asks for a share and leaves the count at 3.
  const shown = [0, 1, 2, 3].map(() => {
    const video = shareManager.isVideo('model1,ad,0,0', 'flybox');
    shareManager.doShareOrVideo('flybox', () => {});
    return video;
  });
  expect([shown, userData.dianAdTimes]).toEqual([[true, true, true, false], 3]);
  stepped.clock.pass(DAY_MS);
  // `isVideo` has to come first in this list: it is what notices the new day and sets
  // `dianAdTimes` back to 0.
  expect([shareManager.isVideo('model1,ad,0,0', 'flybox'), userData.dianAdTimes]).toEqual([true, 0]);
});

it('asks by points where the model says so, and by one model for all during a review', () => {
  const { game, shareManager, userData } = configured({
    jifenModel1: 'model1,ad,0,0',
    jifenModel3: 'model6,ad,1,0',
    luckybox: 'model1,ad,0,0,1',
  });
  const { gameData } = game;
  shareManager.doShareOrVideo('luckybox', () => {});
  // The fifth part of the luckybox model, `1`, sends the choice to the points. The use is counted
  // under `jifen` and not under `luckybox`, so features that go by points share one counter.
  expect(userData.shareTimesDic).toEqual({ jifen: 1 });
  // `model6,ad,1,0` asks for a video while the uses are below 1. The luckybox has used that one up
  // for the flybox as well.
  expect(shareManager.isVideo('model1,ad,0,0,1', 'flybox')).toBe(false);
  userData.shareTimesDic = {};
  gameData.jifen = 99;
  expect(shareManager.isVideo('model1,ad,0,0,1', 'flybox')).toBe(false);
  gameData.jifen = 200;
  expect(shareManager.isVideo('model1,ad,0,0,1', 'flybox')).toBe(true);
  // `model: 1` is looked at before `dianad`, so `tishen` decides even when `dianad` is gone.
  Object.assign(game.confings.appConfig!, { model: 1, tishen: 'model2,ad,0,0', dianad: undefined });
  expect(shareManager.isVideo('model1,ad,0,0', 'flybox')).toBe(true);
});

it('counts videos and not the shares that nothing can make; without a video it falls back on a share or a word', () => {
  const { game, hear, heard, shareManager, stepped, userData, videoManager } = configured({
    flybox: 'model4,ad,2,1',
    fuhuo: 'model2,ad,0,0',
    lixian: 'model3,ad,0,0',
  });
  const tips: string[] = [];
  game.core.shown.on(tips, (text) => tips.push(text));
  const ask = (): void => {
    for (const feature of ['flybox', 'flybox', 'flybox', 'fuhuo', 'lixian'] as const) {
      shareManager.doShareOrVideo(feature, hear);
    }
  };
  ask();
  // For the flybox, uses 0 and 1 are videos that count, and the third is a share that never
  // answers. The other two are videos that answer without counting; their zeros come from the
  // choice itself.
  expect([heard, userData.shareTimesDic]).toEqual([[true, true, true, true], { flybox: 2, fuhuo: 0, lixian: 0 }]);
  // From here on each video fails. `model4` and `model3` then turn to a share, which stays silent,
  // and `model2` shows its word, so `heard` keeps its four entries.
  videoManager.showRewardAd = (_advert, _close, error) => error();
  userData.shareTimesDic = {};
  ask();
  stepped.run(200);
  expect([heard.length, userData.shareTimesDic.flybox, tips]).toEqual([4, 0, ['当前视频已看完，2小时候再试']]);
});

it.each([
  { case: 'long enough away', away: 3100, heard: [true] },
  { case: 'back too soon', away: 2900, failMsg: '再来' },
  { case: 'refused whatever it took', away: 9000, shareFail: 100, failMsg: '再来' },
  { case: 'back from an invitation, which pays nothing', away: 9000, invites: true },
])('a share: $case', ({ away, failMsg, heard: due = [], invites = false, shareFail = 0 }) => {
  const { game, hear, heard, shareManager, stepped } = configured({ shareFail, failMsgs: ['再来'] });
  const { gameControl, layers, messages } = game;
  shareManager.doShareMessage(undefined, invites);
  // `doShareMessage` keeps neither a handler nor a time, so both are set here as if the player had
  // just left to share.
  Object.assign(shareManager, { handler: hear, shareTime: stepped.clock.now() });
  gameControl.pauseGame();
  stepped.clock.pass(away);
  messages.dispatch('notice_wx_onshow');
  stepped.run(20);
  const [dialog] = layers.dialogs;
  // More than 3000 ms away pays: 3100 does and 2900 doesn't. A `shareFail` of 100 refuses even
  // 9000. An invitation ends before any of this is looked at, with neither an answer nor a dialog.
  expect([heard, dialog instanceof ShareFailDialog ? dialog.message : undefined]).toEqual([due, failMsg]);
  dialog?.close();
  // A failed share is answered with `false` when its dialog closes, not when it opens.
  expect(heard).toEqual(failMsg ? [false] : due);
});
