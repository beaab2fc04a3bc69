import type { ShareMgr } from '../../platform/share-mgr';
import type { ShareInfo } from '../../platform/zk-common';
import type { Household } from '../../player/household';
import type { CardShopState } from '../../player/player-data';
import { getRDFromList, RandomBetweenInt } from '../../shell/math-utils';
import { TimeBindType } from '../../shell/time-mgr';
import { IsSameDay } from '../../shell/time-utils';
import { GameDef } from '../shell/game-def';
import { randomSort } from '../shell/random-sort';
import { ReportDef } from '../shell/report-def';
import type { PlantCards } from './plant-cards';

type Offer = CardShopState['cards'][number];

const HOUR = 3_600_000;
const OFFERS = 6;
/** The frame of those that aren't rare. */
const COMMON = 'kapaikuang1';

const hourOf = (time: number): number => Math.floor(time / HOUR);

interface Around {
  readonly cards: PlantCards;
  readonly game: Household & { readonly share: ShareMgr };
}

/** Six cards, others at each full hour: one for a video, the rest for gems. */
export function cardShop({ cards, game }: Around) {
  const { engine, events, gameMgr, notice, player, share, timer } = game;
  const own = (): CardShopState => game.own.plantCardShop!;
  const asked = new WeakMap<Offer, ShareInfo>();

  /** Plants that the player knows: one rare one, and no other twice while there are enough. */
  const draw = (): number[] => {
    const { random } = engine;
    const known = cards.getAllCfg().filter(({ Level }) => Level <= player.GetMaxUnlockPlantLevel());
    const rare = known.filter(({ CaseIcon }) => CaseIcon !== COMMON).map(({ Level }) => Level);
    let common = known.filter(({ CaseIcon }) => CaseIcon === COMMON).map(({ Level }) => Level);
    const drawn = rare.length > 0 ? [getRDFromList(random, rare)] : [];
    while (drawn.length < OFFERS) {
      const level = getRDFromList(random, common);
      drawn.push(level);
      if (common.length > OFFERS - drawn.length) common = common.filter((other) => other !== level);
    }
    randomSort(random, drawn);
    return drawn;
  };
  const deal = (): void => {
    const state = own();
    const { ServerTime: now } = timer;
    state.cards = draw().map((id) => ({ id, active: false }));
    state.video = RandomBetweenInt(engine.random, OFFERS);
    if (!IsSameDay(state.lastTime, now)) state.refresh = 0;
    state.lastTime = now;
    gameMgr.SaveData();
    events.event('ON_CARD_SHOP_UPDATE');
  };
  const check = (): void => {
    const { cards: offers, lastTime } = own();
    if (offers.length !== OFFERS || hourOf(lastTime) !== hourOf(timer.ServerTime)) deal();
  };

  /** Other cards may lie there by now: the player still gets the one that was paid for. */
  const _onBuyCard = (offer: Offer): void => {
    const state = own();
    offer.active = true;
    if (state.cards[state.video] === offer) state.video = -1;
    cards.addCard(offer.id);
    events.event('ON_CARD_SHOP_UPDATE');
  };
  /** Two requests for the same card cost one video. */
  const requestFor = (offer: Offer): ShareInfo => {
    const known = asked.get(offer);
    if (known) return known;
    let isDue = true;
    const pay = (): void => {
      if (isDue) _onBuyCard(offer);
      isDue = false;
    };
    // The card is the player's as soon as the video has ended, also if they leave before the window says so.
    const owes = () => {
      pay();
      return () => {};
    };
    const request = { shareid: ReportDef.SHARE_WINCARDSHOP, pay, owes };
    asked.set(offer, request);
    return request;
  };

  /** The first new hand of a day costs nothing. */
  const getRefreshShopCost = (): number => {
    const { Card_Shop_Refresh_Price: prices } = GameDef;
    return prices[own().refresh] ?? prices.at(-1)!;
  };
  const getCardPrice = (level: number): number => cards.getCardConfig(level)?.GemPrice ?? Number.NaN;

  return {
    /** Set once the shop was opened. */
    shopInit: false,
    initShop(): void {
      this.shopInit = true;
      const { ServerTime: lastTime } = timer;
      game.own.plantCardShop ??= { lastTime, refresh: 0, cards: [], video: -1, showGuide: true };
      check();
      timer.addTimeEvent(1000, TimeBindType.Loop, check, this);
    },
    getPlantShopList: (): readonly Offer[] => own().cards,
    getShopVideoIndex: () => own().video,
    getShopRefreshTime: () => (hourOf(own().lastTime) + 1) * HOUR,
    getRefreshShopCost,
    getCardPrice,
    _onBuyCard,
    /** The caller has looked into the purse. */
    refreshShopByGem(): void {
      const cost = getRefreshShopCost();
      own().refresh += 1;
      deal();
      player.Gem -= cost;
    },
    buyCard(level: number, isVideo: boolean): void {
      const { cards: offers, video } = own();
      const left = offers.filter(({ active, id }) => id === level && !active);
      // Where two are alike, gems leave the one for a video.
      const offer = left.find((card) => (card === offers[video]) === isVideo) ?? left[0];
      const price = getCardPrice(level);
      if (!offer || Number.isNaN(price)) notice.show('没有找到该卡牌');
      else if (isVideo) share.forceVideo(requestFor(offer));
      else if (player.CheckGemEnough(price)) {
        player.Gem -= price;
        _onBuyCard(offer);
      }
    },
  };
}
export type CardShop = ReturnType<typeof cardShop>;
