import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { around } from '#kit/dormant/hear';
import { GUIDE_DATANAME } from '../../pages/guide/guide-stage';
import type { Pages } from '../../pages/ui-base';
import { UINewTank } from '../../pages/ui-new-tank';
import { Setting } from '../../tables/game-value';
import type { TankMerge } from '../../tank-merge';
import { countFights } from './count-fights';
import type { Kds, KitPlayer } from './kds';
import type { Shares } from './share';

const [VIVO, QQ, OPPO, BAIDU, WX, TOUTIAO, UC] = [2, 3, 4, 5, 6, 7, 8];

/** A shot ends at this change of its direction. */
const bounces: Readonly<Record<number, number>> = { [BAIDU]: 0, [WX]: 2 };
/** From this level of the advert kit on, the page for double speed opens by itself, once a minute at most. */
const opensSpeed: Readonly<Record<number, number>> = { [VIVO]: 2, [QQ]: 2, [OPPO]: 3, [TOUTIAO]: 2 };
const SPEED_EVERY_MS = 60_000;
/** A friend's help lasts so long. */
const HELP_S = 60;
/** Plants above this level bring an invitation to the bosses also where these are rare. */
const STRONG = 12;

interface Needs {
  readonly GameChannel: number;
  readonly kds: Pick<Kds, 'getBlack'>;
  readonly player: KitPlayer;
  readonly shares: Shares;
}

/** In what the game itself differs on some channels. */
export function changeRules(pages: Pages, { GameChannel, kds, player, shares }: Needs): void {
  const { engine, game } = pages;
  const { data } = game;
  const most = bounces[GameChannel];
  if (most !== undefined) {
    around(data, 'GameValue', (go, key) => (key === Setting.bulletBounces ? most : go()));
  }
  const level = opensSpeed[GameChannel];
  if (level !== undefined) offerSpeed(engine, game, () => kds.getBlack() >= level);
  around(game.dungeons, 'invite', (go, text) => {
    const isRare = GameChannel === VIVO || GameChannel === OPPO;
    const isForPlant = text.startsWith('恭喜您战力增加');
    if (GameChannel !== TOUTIAO && !(isRare && isForPlant && data.role.highestTank <= STRONG)) go();
  });
  if (GameChannel === TOUTIAO) countFights(pages);
  if (GameChannel === WX) {
    letFriendsHelp(game, kds, shares);
    letBoast(pages, kds, shares);
    // It has music only after lessons and fights.
    game.audio.StopBGM();
    around(game.audio, 'PlayBGM', (go, name) => (name === 'MoonPond_mp3' ? game.audio.StopBGM() : go()));
  }
  if (GameChannel === UC) {
    // The host's videos leave the music broken off.
    around(player, 'play', (go, answer) =>
      go((result) => {
        answer(result);
        if (result !== 'started' && game.audio.bgmName) game.audio.PlayBGM(game.audio.bgmName);
      }),
    );
  }
}

/** Zombies are near, and the player hasn't heard of double speed. */
function offerSpeed(engine: Engine, game: TankMerge, isWanted: () => boolean): void {
  const { data, dungeons, field, ui } = game;
  let wasInDanger = false;
  engine.timers.everySteps(game, 1, () => {
    const { inDanger } = field.waves;
    const isNew = inDanger && !wasInDanger;
    wasInDanger = inDanger;
    if (!isNew || dungeons.fight || data.GetSpdUpDuration() > 0 || data.GetSundat() > 0 || !isWanted()) return;
    const now = engine.clock.now();
    if (now - data.GetCustomData('SpdShowTick') <= SPEED_EVERY_MS) return;
    data.SetCustomData('SpdShowTick', now);
    ui.UISpdUp.Show();
  });
}

/** The first box that flies each day brings double speed, for a share. */
function letFriendsHelp({ buffs, data, ui }: TankMerge, kds: Pick<Kds, 'getBlack'>, shares: Shares): void {
  const ShowSpdReward = (): void => {
    const help = (): void => {
      data.SetRefreshData('wxFlyBoxReward', 1);
      const room = data.GameValue(Setting.spdUpMost) - data.GetSpdUpDuration() / 1000;
      buffs.giveSpeed(Math.min(HELP_S, Math.max(0, room)));
    };
    ui.UIPopDialog.ShowOKCANCEL(
      '求助好友',
      'page/dial',
      () => shares.Share(help),
      () => {},
    );
  };
  for (const offer of ['ShowBoxReward', 'ShowBuffReward'] as const) {
    around(ui.UIFlyBoxReward, offer, (go) => {
      if (data.GetRefreshData('wxFlyBoxReward') === 0 && kds.getBlack() !== 0) ShowSpdReward();
      else go();
    });
  }
}

/** A newcomer shows friends the first new plant. */
function letBoast({ game, screens }: Pages, kds: Pick<Kds, 'getBlack'>, shares: Shares): void {
  around(game.ui.UINewTank, 'Show', (go) => {
    go();
    const page = screens.in('dialog').at(-1);
    const isFirst = game.data.GetCustomData(GUIDE_DATANAME) === 0 && kds.getBlack() !== 0;
    if (!isFirst || !(page instanceof UINewTank)) return;
    page.parts.btnClose.text = '炫耀一下';
    onTouch(page.parts.btnClose, { tap: () => shares.Share(() => {}) });
  });
}
