/*
 * Lays out the shop: a panel with two tabs, a list behind each, and the two kinds of row that
 * stand in them. Plants show level, attack, pace and a price in sunshine or diamonds; cards show a
 * text and a price in diamonds. The controls at the right end of a row lie on top of each other,
 * so whoever fills a row has to show the fitting one and hide the rest.
 */
import { component } from '#engine/layout/component';
import {
  bar,
  beat,
  close,
  fill,
  listRow,
  PITCH,
  page,
  pageBox,
  panel,
  print,
  seam,
  small,
  smallVideo,
  tab,
} from './pieces';

/** All ways to get something share one place. */
const action = { r: 16, t: 28, w: 200, h: 100 } as const;

/**
 * The button and its number get separate ids, so the cost can change without touching the button.
 * Both row skins call their button 'btnBuy', but it means sunshine with 'moneyCost' in a plant row
 * and diamonds with 'starCost' in a card row.
 */
const price = <const I extends string, const C extends string>(id: I, cost: C, skin: 'green' | 'blue', icon: string) =>
  small(action, {
    k: 'btn',
    id,
    skin,
    box: fill,
    kids: [
      { k: 'img', src: icon, ghost: true, box: { l: 26, cy: -7, w: 78, h: 78 } },
      { k: 'num', id: cost, size: 50, align: 'center', box: { l: 98, r: 20, cy: -7 } },
    ],
  });

/** One plant: what it can do and what it costs. */
export class UIShop_CellSkin extends component({
  ...listRow(
    [
      { k: 'fig', id: 'tank', scale: 0.86, box: { cx: 0, b: 16, w: 112, h: 0 } },
      { k: 'img', src: 'ui/badge', box: { l: -9, t: -8, w: 52, h: 52 } },
      { k: 'num', id: 'level', size: 28, align: 'center', box: { l: -9, t: 0, w: 52 } },
    ],
    [
      bar('sAtk_156', 'icon/attack', 'ui/fill-orange-small', { l: 150, t: 24, w: 210 }),
      bar('sSpd_156', 'icon/pace', 'ui/fill-blue-small', { l: 150, t: 82, w: 210 }),
      price('btnBuy', 'moneyCost', 'green', 'icon/sun'),
      smallVideo('btnVideo', '免费', action),
      price('btnStar', 'starCost', 'blue', 'icon/diamond'),
      { k: 'img', id: 'locked', src: 'icon/lock', ghost: true, box: { r: 70, cy: -4, w: 84, h: 84 } },
    ],
  ),
  moves: { call: beat('btnVideo', 1.08) },
}) {}

/** One level of a card that lasts for ever. */
export class UIShop_Cell2Skin extends component(
  listRow(
    [{ k: 'img', id: 'icon', whole: 'middle', box: { cx: 0, cy: 0, w: 98, h: 98 } }],
    [
      { ...print, id: 'nameAndEffect', size: 26, wrap: true, align: 'left', box: { l: 152, t: 18, w: 226, h: 112 } },
      price('btnBuy', 'starCost', 'blue', 'icon/diamond'),
      { k: 'txt', id: 'locked', text: '未解锁', size: 38, box: { cx: 183, cy: -4, w: 200 } },
      { k: 'txt', id: 'unlocked', text: '已拥有', size: 38, fill: '#a6f27a', box: { cx: 183, cy: -4, w: 200 } },
    ],
  ),
) {}

/**
 * Both lists fill the same box with the same pitch, and neither is hidden here, so the page has to
 * choose which one is seen. The button 'shopImg' has no skin or label; it reaches from 66 above
 * the panel's top to 52 below it.
 */
export class UIShopSkin extends component(
  page([
    panel('panel', { title: '商 店', guest: 'corn' }, [
      { k: 'btn', id: 'shopImg', box: { cx: 0, t: -66, w: 540, h: 118 } },
      tab('btnPage1', 'face1', '植物', { l: 50 }),
      tab('btnPage2', 'face2', '特权', { r: 50 }),
      seam,
      { k: 'list', id: 'gTanksView', pitch: PITCH, box: pageBox },
      { k: 'list', id: 'gOthersView', pitch: PITCH, box: pageBox },
    ]),
    close('btnBack'),
  ]),
) {}
