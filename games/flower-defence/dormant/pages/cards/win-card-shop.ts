/*
 * Offers the dealt cards for sale and lets the player pay gems for a new deal. Cards, costs and
 * the time of the next deal belong to `cardShop`; the window keeps no copy and asks again in
 * `fill`, `count` and `render`. `Show` has to come first, since it sets up the shop that the
 * others read. While the window is open, a change of the shop or of the player's gems fills it
 * again.
 */
import { changeCompanyNumber } from '../../../shell/math-utils';
import { fui_render_cardshop, fui_wincardshop } from '../../components/garden-cards';
import { getHHMMSS } from '../../shell/time-texts';
import { type Around, RoomWindow } from '../room-window';
import { showCard } from './win-card';

/** New cards stay for so long before newer ones can be bought. */
const LOOK_MS = 600;

const faces = { gems: 0, video: 1, bought: 2 } as const;

/** Six cards for gems, one of them for a video. */
export class WinCardShop extends RoomWindow<undefined, typeof fui_wincardshop> {
  constructor(around: Around) {
    super(around, fui_wincardshop);
    const { btn_close, btn_refresh, list } = this.parts;
    btn_close.onTap(() => this.Hide());
    btn_refresh.onTap(() => this.renew());
    list.show(fui_render_cardshop, 0, ({ parts }, index) => this.render(parts, index));
    for (const event of ['ON_CARD_SHOP_UPDATE', 'UPDATE_DIAMOND'] as const) {
      this.game.events.on(event, this, () => this.isOpen && this.fill());
    }
  }

  override Show(): void {
    const { cardShop } = this.rooms;
    // The shop is set up on demand, and before `fill` below, which reads its cost and its list.
    if (!cardShop.shopInit) cardShop.initShop();
    super.Show(undefined);
    // `renew` turns the button back on only through a timer, so a fresh opening doesn't rely on
    // that timer.
    this.parts.btn_refresh.enabled = true;
    this.fill();
    // `fill` has already counted once, so the label is right before the first second is over.
    this.engine.timers.every(this, 1000, () => this.count(), { name: 'count' });
  }

  private fill(): void {
    const { group_price, label_cost, label_diamond, list } = this.parts;
    const { cardShop, cards } = this.rooms;
    const cost = cardShop.getRefreshShopCost();
    // A free renewal has a cost of 0 and shows no price.
    group_price.visible = cost > 0;
    label_cost.text = `${cost}`;
    label_diamond.text = changeCompanyNumber(this.game.player.Gem);
    // Before cards are dealt all places are empty.
    list.setCount(cards.getAllCfg().length > 0 ? cardShop.getPlantShopList().length : 0);
    this.count();
  }

  private count(): void {
    const left = this.rooms.cardShop.getShopRefreshTime() - this.game.timer.ServerTime;
    this.parts.label_cd.text = `${getHHMMSS(left)}后刷新列表`;
  }

  private render(cell: fui_render_cardshop, index: number): void {
    const { cardShop, cards } = this.rooms;
    const { active, id } = cardShop.getPlantShopList()[index]!;
    const isVideo = index === cardShop.getShopVideoIndex();
    const { btn_buy, img_new, n3: face, plant_parent } = cell;
    showCard(this.engine, this.rooms, plant_parent, id);
    img_new.visible = !cards.getCard(id);
    // Bought wins over video: a card at the video's place that has been bought gets page 2, not
    // page 1.
    btn_buy.c1.page = active ? faces.bought : isVideo ? faces.video : faces.gems;
    btn_buy.skin = isVideo ? 'video' : 'green';
    btn_buy.enabled = !active;
    btn_buy.label_cost.text = `${cardShop.getCardPrice(id)}`;
    btn_buy.onTap(() => cardShop.buyCard(id, isVideo));
    face.onTap(() => this.view.showWindow('WinShopCardInfo', id));
  }

  private renew(): void {
    const { cardShop } = this.rooms;
    const { btn_refresh, list } = this.parts;
    // With too few gems the check itself tells the player, so nothing is added here.
    if (!this.game.player.CheckGemEnough(cardShop.getRefreshShopCost())) return;
    cardShop.refreshShopByGem();
    this.engine.motion.play('pop', { thing: list });
    btn_refresh.enabled = false;
    this.engine.timers.after(this, LOOK_MS, () => {
      btn_refresh.enabled = true;
    });
  }
}
