/*
 * Lists the plants of one type at a time and gives each row the button that fits its offer: gold,
 * diamonds or a lock. Tabs and side arrows both end in `onSelecte`, which stores the choice in
 * `dialog.tabIndex` and fills the list from `dialog.rows`. Money and purchase messages lead to
 * `refresh`, which sets the dots on the tabs. Buying itself is left to the dialog.
 */
import type { Engine } from '#engine/engine';
import type { Built } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { checkDiamondBuyByType } from '../player/diamond-offers';
import { getBuyPlantCost, getBuyPlantDiamondCost } from '../player/prices';
import { isKnown, offerOf } from '../player/shop';
import type { ShopDialog } from '../rules/dialogs/shop-dialog';
import { Amount } from '../shell/amount';
import { plantTypes } from '../shell/constant';
import { decimalFormat, priceFormat } from '../shell/decimal-format';
import type { PlantCfg } from '../tables/rows';
import { DialogPage } from './dialog-page';
import { badges, close, dot, fill, frame, page, panel, paper, print } from './pieces';

/** Any lighter, and the face would show through. */
const SILHOUETTE = '#000000';
const SCROLL_MS = 400;
/**
 * A row is 142 high, so 8 stay free before the next one.
 */
const PITCH = 150;
/**
 * Shared by the layout and `onListRender`, which subtracts it when it centres a lone lock.
 */
const LOCK_LEFT = 16;

/**
 * Both price buttons and the lock use the same box, so they lie on top of each other and a row may
 * show only one of them. The `const` type parameters keep the ids literal, which lets the compiler
 * check paths such as `goldBtn/goldTxt`.
 */
const price = <const I extends string, const T extends string>(id: I, text: T, src: string, skin: 'green' | 'blue') =>
  ({
    k: 'btn',
    id,
    skin,
    box: { r: 12, t: 26, w: 156, h: 88 },
    kids: [
      { k: 'img', src, ghost: true, box: { l: 12, cy: -5, w: 44, h: 44 } },
      { k: 'txt', id: text, size: 30, face: 'number', box: { l: 58, r: 10, cy: -5 } },
    ],
  }) as const;

/**
 * The buttons start at 552 - 12 - 156 = 384 from the left, and the texts have to end before that:
 * the description reaches 142 + 232 = 374.
 */
const plantRow = layout({
  size: [552, 142],
  root: [
    { k: 'img', id: 'row', src: 'ui/row', box: fill },
    {
      k: 'img',
      src: 'ui/well',
      ghost: true,
      box: { l: 12, t: 12, w: 116, h: 114 },
      kids: [
        { k: 'img', id: 'icon', whole: 'middle', box: { cx: 0, cy: -2, w: 98, h: 98 } },
        { k: 'img', id: 'lvBg', src: 'ui/badge-blue', box: { l: -8, b: -6, w: 50, h: 50 } },
        { k: 'num', id: 'lvClip', size: 25, align: 'center', box: { l: -8, b: 6, w: 50 } },
      ],
    },
    { k: 'txt', id: 'nameTxt', size: 30, ...paper, box: { l: 142, t: 14, w: 226 } },
    { k: 'img', id: 'zhanliImg', src: 'icon/fire', ghost: true, box: { l: 140, t: 54, w: 28, h: 28 } },
    { k: 'txt', id: 'zhanliTxt', size: 24, face: 'number', fill: '#ffb35a', box: { l: 172, t: 53, w: 180 } },
    { k: 'txt', id: 'descTxt', size: 20, wrap: true, ...print, box: { l: 142, t: 82, w: 232, h: 54 } },
    price('goldBtn', 'goldTxt', 'icon/coin', 'green'),
    price('diamondBtn', 'diamondTxt', 'icon/diamond', 'blue'),
    {
      k: 'img',
      id: 'lockBtn',
      src: 'ui/button-grey',
      ghost: true,
      box: { r: 12, t: 26, w: 156, h: 88 },
      kids: [
        { k: 'img', id: 'lock', src: 'icon/lock', box: { l: LOCK_LEFT, cy: -5, w: 46, h: 46 } },
        { k: 'img', id: 'jianyingImg', whole: 'middle', box: { r: 14, cy: -5, w: 66, h: 66 } },
      ],
    },
  ],
});

/**
 * Derived from the layout, so an id renamed there fails to compile in `onListRender`.
 */
type Row = Built<typeof plantRow>['parts'];

/**
 * One picture serves both sides: the left arrow is the right one turned by 180 degrees, and `side`
 * decides which edge the distance of 100 is measured from.
 */
const arrow = <const I extends string>(id: I, side: 'l' | 'r') =>
  ({
    k: 'btn',
    id,
    skin: 'quiet',
    box: { [side]: 100, b: frame.out - 38, w: 92, h: 76 },
    kids: [
      {
        k: 'img',
        src: 'page/arrow-right',
        ghost: true,
        angle: side === 'l' ? 180 : 0,
        box: { cx: 0, cy: -3, w: 44, h: 44 },
      },
    ],
  }) as const;

/**
 * The three dots stand 187 apart, one for each tab, and have to move along when the tabs change in
 * number or width.
 */
const shop = page([
  panel({ title: '植物商店', guest: 'tur_10212' }, [
    { k: 'tabs', id: 'tab', labels: ['单 攻', '减 速', '群 攻'], box: { l: 26, r: 26, t: 50, h: 64 } },
    dot('tabhongdian0', { l: 192, t: 42, w: 34, h: 34 }),
    dot('tabhongdian1', { l: 379, t: 42, w: 34, h: 34 }),
    dot('tabhongdian2', { l: 566, t: 42, w: 34, h: 34 }),
    { k: 'list', id: 'list', pitch: PITCH, box: { l: 26, r: 26, t: 122, b: 26 } },
  ]),
  arrow('leftBtn', 'l'),
  arrow('rightBtn', 'r'),
  close('closeBtn'),
]);

/**
 * The order matters: `refresh` pairs each name with the entry of `plantTypes` at the same index,
 * and the tab labels follow that order too.
 */
const dots = ['tabhongdian0', 'tabhongdian1', 'tabhongdian2'] as const;
/** All plants in three lists. Prices follow the player's money. */
export class ShopPage extends DialogPage<ShopDialog, typeof shop> {
  constructor(engine: Engine, dialog: ShopDialog) {
    super(engine, dialog, shop);
    const { parts } = this;
    // Reads `tabIndex` at the tap, so each step counts from the current tab. There is no range
    // check here: `onSelecte` hides the arrow that would lead past either end.
    parts.leftBtn.onTap(() => this.onSelecte(dialog.tabIndex - 1));
    parts.rightBtn.onTap(() => this.onSelecte(dialog.tabIndex + 1));
    parts['panel/tab'].picked = (index) => this.onSelecte(index);
  }

  override opened(): void {
    super.opened();
    const { dialog } = this;
    const refresh = (): void => this.refresh();
    for (const event of ['gold_update', 'diamond_update', 'buy_plant_update'] as const) {
      dialog.game.messages.addListener(event, refresh, dialog);
    }
    // Selects the tab that is already stored, because this call is also what first fills the list
    // and sets the arrows.
    this.onSelecte(dialog.tabIndex);
  }

  override refresh(): void {
    super.refresh();
    const { gameData } = this.dialog.game;
    dots.forEach((name, index) => {
      this.parts[`panel/${name}`].visible = checkDiamondBuyByType(gameData, plantTypes[index]!);
    });
  }

  /** Another kind of plant, from the one that the main screen sells. */
  private onSelecte(index: number): void {
    const { dialog, parts } = this;
    // Stored before `rows` and `rowOnOffer` are read below, so that both can answer for the new
    // tab.
    dialog.tabIndex = index;
    parts['panel/tab'].index = index;
    parts.leftBtn.visible = index > 0;
    parts.rightBtn.visible = index < plantTypes.length - 1;
    const list = parts['panel/list'];
    // Back to the top first, so the scroll to the row on offer starts there and not where the
    // previous list was left.
    list.offset = 0;
    // Rows are looked up again whenever one is drawn, so the callback does not hold on to an old
    // array.
    list.show(plantRow, dialog.rows.length, (row, at) => this.onListRender(row.parts, dialog.rows[at]!, at));
    list.showIndex(dialog.rowOnOffer, SCROLL_MS);
  }

  /**
   * Sets every look of the row for both outcomes, so that drawing it again for another plant
   * leaves no stale text or button behind. A plant the player does not know yet keeps its name,
   * description and attack hidden.
   */
  private onListRender(row: Row, plant: PlantCfg, index: number): void {
    const { confings, gameData } = this.dialog.game;
    const offer = offerOf(gameData, plant);
    const known = isKnown(gameData, plant);
    row.icon.src = `plant/${plant.pic}`;
    row.icon.colour = known ? '#ffffff' : SILHOUETTE;
    row.lvBg.src = badges[plant.type];
    // The number is the place in the list, counted from one, and not a value of the plant's own.
    row.lvClip.text = `${index + 1}`;
    row.nameTxt.text = known ? plant.name : '???';
    row.descTxt.text = known ? plant.desc : '???';
    row.zhanliTxt.text = known ? decimalFormat(new Amount(plant.attack)) : '???';
    row.row.colour = offer === 'locked' ? '#cfc8d8' : '#ffffff';

    // Compares one value three times, so at most one of the overlapping buttons is visible.
    row.goldBtn.visible = offer === 'gold';
    row.diamondBtn.visible = offer === 'diamond';
    row.lockBtn.visible = offer === 'locked';
    // Both prices are written even while their buttons are hidden, so each listed plant needs a
    // cost in gold and in diamonds.
    this.showPrice(row['goldBtn/goldTxt'], getBuyPlantCost(gameData, plant.id)!, gameData.gold);
    this.showPrice(row['diamondBtn/diamondTxt'], getBuyPlantDiamondCost(gameData, plant.id)!, gameData.diamond);
    row.goldBtn.onTap(() => this.dialog.buyForGold(plant));
    row.diamondBtn.onTap(() => this.dialog.buyForDiamonds(plant));
    const key = confings.getUnlockPlantById(plant.id);
    const shadow = row['lockBtn/jianyingImg'];
    shadow.visible = key !== undefined;
    // With a button 156 wide, a lock without a plant beside it gets x = 156 / 2 - 16 = 62.
    // Otherwise it returns to its place in the layout.
    const { lockBtn, 'lockBtn/lock': lock } = row;
    // Nothing opens the last plants: their lock stands alone.
    lock.x = key ? lock.rest.x : lockBtn.wide / 2 - LOCK_LEFT;
    if (key) shadow.src = `plant/${key.pic}`;
    shadow.colour = SILHOUETTE;
  }

  /**
   * Having exactly the cost is enough: 500 against a cost of 500 is white, 499 is red. Only the
   * colour changes, and the button can still be tapped.
   */
  private showPrice(label: Row['goldBtn/goldTxt'], cost: Amount, money: Amount): void {
    label.text = priceFormat(cost);
    label.fill = money.gte(cost) ? '#ffffff' : '#ff8a7a';
  }
}
