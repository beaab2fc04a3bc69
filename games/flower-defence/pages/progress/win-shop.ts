/*
 * Lists the shop's plants and sells them. What shop.getBuyType says of a row steers the rest:
 * render() decides which figures may be seen, price() dresses the button, and onBuyClick() picks
 * the way of paying. Price and discount are worked out both when drawing and when buying, from the
 * same helpers. Shop and purse events redraw the list while the window is open, and opened()
 * catches up on what changed while it was closed. makeSkillInfo() needs no window and can be
 * called on its own.
 */
import { GameDef } from '../../shell/game-def';
import { changeCompanyNumber } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import type { PlantsConfigRow } from '../../tables/rows';
import { pictureAt } from '../../view/addresses';
import { putOnShow } from '../../view/on-show';
import { fui_render_shop, fui_winshop } from '../components/shop';
import { type Around, WindowBase } from '../window-base';

/** Behind the plants' heads, in turns. */
const HEAD_BGS = ['g', 'h', 'i', 'j', 'k'].map((end) => pictureAt(`ui://5jhcbbv1n3ho3${end}`));

/** From one row's top to the next one's. */
const PITCH = 176;

/** Of the size on a card of the handbook. */
const HEAD = 0.8;

const faces = { AD: 0, M: 1, G: 2 } as const;

/** All plants: for a video, for coins, for gems, or not yet. */
export class WinShop extends WindowBase<undefined, typeof fui_winshop> {
  constructor(around: Around) {
    super(around, fui_winshop);
    const { game } = this;
    const { btn_close, list_shop } = this.parts.shop;
    btn_close.onTap(() => this.Hide());
    list_shop.show(fui_render_shop, game.shop.shopList.length, ({ parts }, index) => this.render(parts, index));
    for (const event of ['SHOP_UPDATE', 'UPDATE_GOLD', 'UPDATE_DIAMOND'] as const) {
      game.events.on(event, this, () => this.isOpen && list_shop.refresh());
    }
  }

  /** The plant that costs nothing stands at the top, from the first moment in which anything is seen. */
  override opened(): void {
    super.opened();
    const { list_shop } = this.parts.shop;
    list_shop.refresh();
    // An index below 0 counts as the first row, which keeps the offset from going negative. Index
    // 3 gives 3 * 176 = 528.
    list_shop.offset = Math.max(0, this.game.shop.getListIndex()) * PITCH;
  }

  private render(cell: fui_render_shop, index: number): void {
    const { shop } = this.game;
    const row = shop.shopList[index]!;
    const { Atk, Level, Rpm } = row;
    const type = shop.getBuyType(row);
    const isKnown = type !== 'MASK';
    // MASK puts question marks for the figures and U shows them, both with an unlock level in
    // place of a price. The types left, AD, M and G, are the keys of `faces`, so the lookup below
    // cannot miss.
    const isSold = isKnown && type !== 'U';
    const [x, y, scale] = row.BookLocation;
    const place = [HEAD * x, HEAD * y, HEAD * scale] as const;
    putOnShow(this.engine, cell.cpt_head, `plant-${Level}`, place, { isKnown, isStill: true });
    cell.c1.page = Number(!isSold);
    // The five pictures repeat: index 7 takes number 2, counted from 0.
    cell.img_headbg.src = HEAD_BGS[index % HEAD_BGS.length]!;
    cell.label_id.text = `${Level}`;
    cell.label_attack.text = isKnown ? changeCompanyNumber(Atk) : '?';
    cell.label_aspd.text = isKnown ? Rpm.toFixed(2) : '?';
    cell.label_skill.text = `技能：${makeSkillInfo(row, isKnown)}`;
    if (isSold) this.price(cell, row, faces[type]);
    else cell.cpt_locked.label_unlock.text = `${unlockLevel(Level)}`;
  }

  private price({ btn_buy, n35: plate }: fui_render_shop, row: PlantsConfigRow, face: 0 | 1 | 2): void {
    const { shop } = this.game;
    const price = this.priceOf(row);
    const discount = this.discountOf(row);
    plate.src = face === 0 ? 'ui/row-ready' : 'ui/row';
    btn_buy.skin = face === 0 ? 'video' : 'green';
    btn_buy.c1.page = face;
    btn_buy.enabled = shop.isMoneyEnough(price, shop.getBuyType(row));
    btn_buy.label_gold.text = changeCompanyNumber(price);
    btn_buy.label_gem.text = `${price}`;
    // Matches priceOf(), which lowers coin prices alone; a discount on a plant sold for gems or a
    // video gets no badge.
    btn_buy.g_discount.visible = face === 1 && discount > 0;
    btn_buy.t_discount.text = `${discount}折`;
    btn_buy.onTap(() => this.onBuyClick(row));
  }

  /** Tenths of the price; 0 for none. */
  private discountOf({ Level }: PlantsConfigRow): number {
    const { discount, plantLevel } = this.game.shop.getShop_Discount();
    return plantLevel === Level ? discount : 0;
  }

  private priceOf(row: PlantsConfigRow): number {
    const { shop } = this.game;
    const type = shop.getBuyType(row);
    if (this.isFirstFree(row)) return 0;
    const price = shop.getCost(row, type);
    const discount = this.discountOf(row);
    // With a discount of 8, a coin price of 5000 becomes 5000 * 8 / 10 = 4000. A discount of 0
    // means none and must not reach the multiplication, or the plant would be free.
    return type === 'M' && discount > 0 ? (price * discount) / 10 : price;
  }

  /** The first one for gems costs newcomers nothing. */
  private isFirstFree(row: PlantsConfigRow): boolean {
    const { player, shop } = this.game;
    // The same plant may be sold another way at another time, so the level alone is not enough.
    // The free turn is counted in onBuyClick(), once the purchase has worked.
    const isMeant = row.Level === GameDef.NewPlayerFreeGemPlantLevel && shop.getBuyType(row) === 'G';
    return isMeant && player.CanThreeLevelFirstFreeGem();
  }

  /** What it costs now may differ from what it cost when the row was drawn. */
  private onBuyClick(row: PlantsConfigRow): void {
    const { player, shop } = this.game;
    const { Level } = row;
    const type = shop.getBuyType(row);
    const price = this.priceOf(row);
    if (type === 'AD') {
      this.bonus((isEarned) => {
        // After a video the plant waits where no plot is free.
        shop.buyPlants(Level, isEarned);
        // The video can end after the player has closed the window. The plant is handed over all
        // the same, and there is nothing left to hide.
        if (isEarned && this.isOpen) this.Hide();
      });
    } else if (type === 'M') {
      this.report(ReportDef.EVENT_SHOP_GOLD);
      // Noted before the purchase, so that the answer belongs to the price just worked out and not
      // to whatever the shop holds afterwards.
      const hasDiscount = this.discountOf(row) > 0;
      // The order matters: without enough coins buyPlants is not called, and if either step fails
      // the discount stays unspent.
      if (!player.CheckCoinEnough(price, true) || !shop.buyPlants(Level, false, price)) return;
      if (hasDiscount) shop.updateShop_DiscountByClick();
    } else if (type === 'G') {
      this.report(ReportDef.EVENT_SHOP_GEM);
      const isFree = this.isFirstFree(row);
      if (!player.CheckGemEnough(price) || !shop.buyPlants(Level, false, price)) return;
      if (isFree) player.AddThreeLevelFirstFreeGemCount();
    }
  }
}

/** The best plant that one must have. */
function unlockLevel(level: number): number {
  // Levels 2 and 3 need the next level up, so 2 asks for 3 and 3 asks for 4. Others lie
  // UNLOCK_LEVEL further on, capped at the highest level there is, since nobody could reach more.
  const more = level === 2 || level === 3 ? 1 : GameDef.UNLOCK_LEVEL;
  return Math.min(GameDef.PLANTS_CONFIG_LEVELMAX, level + more);
}

/** What else a plant can do, in a line each. */
export function makeSkillInfo(row: PlantsConfigRow, isKnown = true): string {
  const { Crit, CritMultiply, SlowChance, SlowPer, SlowTime, StunChance, StunTime } = row;
  const show = (value: number): string => (isKnown ? `${value}` : '?');
  // The tiny addend makes up for binary fractions: 100 * 0.29 is 28.999999999999996, which would
  // be floored to 28 instead of 29. An unknown plant shows its kinds of effect, with question
  // marks for the numbers.
  const percent = (chance: number): string => `${show(Math.floor(100 * chance + 1e-9))}%的概率造成`;
  const lines: string[] = [];
  if (Crit && CritMultiply) lines.push(`${percent(Crit)}${show(CritMultiply)}倍伤害`);
  // SlowPer is compared with undefined because 0 is a real value here: it means a full freeze, and
  // a plain truth check would drop the line.
  if (SlowChance && SlowPer !== undefined && SlowTime) {
    lines.push(`${percent(SlowChance)}${show(SlowTime / 1000)}秒${SlowPer === 0 ? '冰冻' : '减速'}`);
  }
  if (StunChance && StunTime) lines.push(`${percent(StunChance)}${show(StunTime / 1000)}秒眩晕`);
  return lines.join('\n');
}
