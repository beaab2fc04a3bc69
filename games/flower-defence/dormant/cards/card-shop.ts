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

/** Six cards, others at each full hour: one for a video, the rest for gems. */
export class CardShop {
  /** Set once the shop was opened. */
  shopInit = false;
  private readonly asked = new WeakMap<Offer, ShareInfo>();

  constructor(
    private readonly rooms: { readonly cards: PlantCards; readonly game: Household & { readonly share: ShareMgr } },
  ) {}

  initShop(): void {
    const { own } = this.rooms.game;
    this.shopInit = true;
    own.plantCardShop ??= { lastTime: this.now, refresh: 0, cards: [], video: -1, showGuide: true };
    this.check();
    this.rooms.game.timer.addTimeEvent(1000, TimeBindType.Loop, this.check, this);
  }

  getPlantShopList(): readonly Offer[] {
    return this.own.cards;
  }

  getShopVideoIndex(): number {
    return this.own.video;
  }

  getShopRefreshTime(): number {
    return (hourOf(this.own.lastTime) + 1) * HOUR;
  }

  /** The first new hand of a day costs nothing. */
  getRefreshShopCost(): number {
    const { Card_Shop_Refresh_Price: prices } = GameDef;
    return prices[this.own.refresh] ?? prices.at(-1)!;
  }

  getCardPrice(level: number): number {
    return this.rooms.cards.getCardConfig(level)?.GemPrice ?? Number.NaN;
  }

  /** The caller has looked into the purse. */
  refreshShopByGem(): void {
    const { player } = this.rooms.game;
    const cost = this.getRefreshShopCost();
    this.own.refresh += 1;
    this.deal();
    player.Gem -= cost;
  }

  buyCard(level: number, isVideo: boolean): void {
    const { notice, player, share } = this.rooms.game;
    const { cards, video } = this.own;
    const left = cards.filter(({ active, id }) => id === level && !active);
    // Where two are alike, gems leave the one for a video.
    const offer = left.find((card) => (card === cards[video]) === isVideo) ?? left[0];
    const price = this.getCardPrice(level);
    if (!offer || Number.isNaN(price)) notice.show('没有找到该卡牌');
    else if (isVideo) share.forceVideo(this.request(offer));
    else if (player.CheckGemEnough(price)) {
      player.Gem -= price;
      this._onBuyCard(offer);
    }
  }

  /** Two requests for the same card cost one video. */
  private request(offer: Offer): ShareInfo {
    const known = this.asked.get(offer);
    if (known) return known;
    let isDue = true;
    const pay = (): void => {
      if (isDue) this._onBuyCard(offer);
      isDue = false;
    };
    // The card is the player's as soon as the video has ended, also if they leave before the window says so.
    const owes = () => {
      pay();
      return () => {};
    };
    const request = { shareid: ReportDef.SHARE_WINCARDSHOP, pay, owes };
    this.asked.set(offer, request);
    return request;
  }

  /** Other cards may lie there by now: the player still gets the one that was paid for. */
  private _onBuyCard(offer: Offer): void {
    const { cards, game } = this.rooms;
    const { own } = this;
    offer.active = true;
    if (own.cards[own.video] === offer) own.video = -1;
    cards.addCard(offer.id);
    game.events.event('ON_CARD_SHOP_UPDATE');
  }

  private check(): void {
    const { cards, lastTime } = this.own;
    if (cards.length !== OFFERS || hourOf(lastTime) !== hourOf(this.now)) this.deal();
  }

  private deal(): void {
    const { engine, events, gameMgr } = this.rooms.game;
    const { own, now } = this;
    own.cards = this.draw().map((id) => ({ id, active: false }));
    own.video = RandomBetweenInt(engine.random, OFFERS);
    if (!IsSameDay(own.lastTime, now)) own.refresh = 0;
    own.lastTime = now;
    gameMgr.SaveData();
    events.event('ON_CARD_SHOP_UPDATE');
  }

  /** Plants that the player knows: one rare one, and no other twice while there are enough. */
  private draw(): number[] {
    const { cards, game } = this.rooms;
    const { random } = game.engine;
    const known = cards.getAllCfg().filter(({ Level }) => Level <= game.player.GetMaxUnlockPlantLevel());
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
  }

  private get own(): CardShopState {
    return this.rooms.game.own.plantCardShop!;
  }

  private get now(): number {
    return this.rooms.game.timer.ServerTime;
  }
}
