/*
 * Describes the controls of the main screen as plain data: a tree of groups, buttons, pictures,
 * texts and bars, each with a box that places it within its parent. Three helpers build the kinds
 * of buttons that occur several times, and page() takes the finished list. The ids form paths such
 * as hpCon/hpTxt, by which views like the fence sign reach the parts, so renaming or moving a node
 * changes the path that those views must use. State isn't kept here: nodes marked as hidden wait
 * for other code to show them.
 */
import type { Box, Node } from '#engine/layout/layout';
import { dot, page } from '../pages/pieces';
import { buyPlaces, fenceSign, recoverPlace } from '../shell/places';

/**
 * The const type parameter and the "as const" below keep each id as an exact literal type. Widened
 * to string, the ids couldn't be told apart in the type of mainLayout, and Parts could no longer
 * check a path such as buyBtn1/icon.
 */
const buy = <const I extends string>(id: I, index: number, skin: 'green' | 'blue' | 'gold', name: string) => {
  // The hint hand points at the same places, so a button that is moved in this table takes its
  // hint along.
  const { x, y, width, height } = buyPlaces[index]!;
  // The coin spans 12 to 42 from the left, and the price begins right there at 42. Changing the
  // one means shifting the other.
  return {
    k: 'btn',
    id,
    skin,
    box: { l: x, t: y, w: width, h: height },
    kids: [
      { k: 'img', id: 'icon', whole: 'foot', ghost: true, box: { l: 5, t: 2, w: 70, h: 68 } },
      { k: 'img', id: 'lock', src: 'icon/lock', ghost: true, hidden: true, box: { l: 20, t: 20, w: 42, h: 42 } },
      { k: 'txt', text: name, size: 25, face: 'plain', box: { r: 8, t: 20, w: 56 } },
      { k: 'img', src: 'icon/coin', ghost: true, box: { l: 12, b: 15, w: 30, h: 30 } },
      { k: 'num', id: 'buyCostTxt', size: 25, fill: '#fff3a0', box: { l: 42, r: 8, b: 14 } },
    ],
  } as const;
};

/**
 * The buttons stand in a column at the right edge: index 0, 1 and 2 give tops of 150, 246 and 342,
 * and with a height of 76 there is a gap of 20 between them. The aura comes first among the kids
 * and so lies behind the token. Being 126 wide, it shows 25 beyond the button on each side. The
 * count shares the right edge and width of its badge, so the two have to be moved together.
 */
const skill = <const I extends string>(id: I, index: number) =>
  ({
    k: 'btn',
    id,
    box: { r: 6, t: 150 + index * 96, w: 76, h: 76 },
    kids: [
      {
        k: 'img',
        id: 'effImg',
        src: 'main/aura',
        tint: '#ff5a2a',
        ghost: true,
        hidden: true,
        box: { cx: 0, cy: 0, w: 126, h: 126 },
      },
      { k: 'img', src: 'ui/token', ghost: true, box: { cx: 0, cy: 0, w: 76, h: 76 } },
      { k: 'img', id: 'iconImg', ghost: true, whole: 'middle', box: { cx: 0, cy: -2, w: 54, h: 54 } },
      { k: 'img', id: 'countImg', src: 'ui/badge-red', ghost: true, box: { r: -8, b: -8, w: 36, h: 36 } },
      { k: 'num', id: 'countTxt', size: 20, align: 'center', box: { r: -8, b: -3, w: 36 } },
      {
        k: 'img',
        id: 'freeImg',
        src: 'ui/badge-violet',
        ghost: true,
        hidden: 'later',
        box: { r: -5, b: -10, w: 44, h: 44 },
        kids: [{ k: 'img', id: 'way', whole: 'middle', box: { cx: 1, cy: -2, w: 26, h: 26 } }],
      },
      { k: 'num', id: 'timeTxt', size: 24, hidden: true, box: { cx: 0, b: -14, w: 80 } },
    ],
  }) as const;

/**
 * The token fills the whole box, and the icon keeps fixed margins of 26 in all, both across and
 * down: a box of 68 leaves it 42 by 42, one of 88 leaves 62 by 62. The extra kids come last, so a
 * dot or a caption lies over the token and the icon.
 */
const round = <const I extends string, const K extends readonly Node[]>(id: I, icon: string, box: Box, kids: K) =>
  ({
    k: 'btn',
    id,
    box,
    kids: [
      { k: 'img', src: 'ui/token', ghost: true, box: { l: 0, r: 0, t: 0, b: 0 } },
      { k: 'img', src: icon, ghost: true, whole: 'middle', box: { l: 13, r: 13, t: 11, b: 15 } },
      ...kids,
    ],
  }) as const;

/** At the upper right of what it belongs to. */
const aside = { r: -5, t: -5 } as const;

/** Opens something else, at the window's upper right corner. */
const corner = (r: number): Box => ({ r, t: 4, w: 68, h: 68 });

/** What lies over the field: the level above, purchases below, skills at the side. */
export const mainLayout = page([
  {
    // Hangs from the top of the window.
    k: 'grp',
    id: 'topCon',
    box: { l: 0, r: 0, t: 0, h: 76 },
    kids: [
      round('zhanpanBtn', 'icon/wheel', corner(90), [dot('zhuanpanHongDian', aside)]),
      round('playTipsOutBtn', 'icon/help', corner(90), []),
      round('inviteNewBtn', 'icon/friends', corner(12), [dot('inviteNewHongDian', aside)]),
      { k: 'txt', id: 'guankaClip', size: 25, face: 'plain', text: '关卡 1', box: { l: 318, t: -1, w: 156 } },
      {
        k: 'img',
        src: 'ui/bar',
        ghost: true,
        box: { l: 318, t: 36, w: 156, h: 34 },
        kids: [
          { k: 'bar', id: 'turnBar', src: 'ui/fill-red', box: { l: 6, r: 6, t: 5, b: 7 } },
          { k: 'txt', id: 'turnClip', size: 22, face: 'plain', text: '第1波', box: { l: 24, r: 4, cy: -1 } },
          { k: 'img', src: 'icon/skull', box: { l: -14, cy: -2, w: 44, h: 44 } },
        ],
      },
    ],
  },
  {
    k: 'btn',
    id: 'hpCon',
    hidden: true,
    box: { l: fenceSign.x, t: fenceSign.y, w: fenceSign.width, h: fenceSign.height },
    kids: [
      { k: 'img', src: 'ui/counter', ghost: true, box: { l: 0, r: 0, t: 0, b: 0 } },
      { k: 'img', id: 'sign', ghost: true, whole: 'middle', box: { l: -2, cy: -4, w: 48, h: 48 } },
      { k: 'bar', id: 'hpBar', src: 'ui/fill-red', box: { l: 44, r: 12, b: 6, h: 6 } },
      { k: 'num', id: 'hpTxt', size: 25, box: { l: 44, r: 8, cy: -3 } },
      {
        k: 'img',
        id: 'upgradeImg',
        src: 'ui/badge-gold',
        ghost: true,
        hidden: true,
        box: { r: -12, t: -14, w: 36, h: 36 },
        kids: [{ k: 'img', src: 'main/drawer-arrow', ghost: true, angle: -90, box: { cx: 0, cy: -1, w: 18, h: 20 } }],
      },
    ],
  },
  {
    k: 'grp',
    id: 'skillCon',
    box: { l: 0, r: 0, t: 0, b: 0 },
    kids: [skill('btnSkill1', 0), skill('btnSkill2', 1), skill('btnSkill3', 2)],
  },
  {
    k: 'btn',
    id: 'boxBtn',
    hidden: true,
    box: { l: 255, t: 271, w: 130, h: 130 },
    kids: [{ k: 'img', src: 'main/box', ghost: true, box: { cx: 0, cy: 0 } }],
  },
  round('shopBtn', 'icon/shop', { l: 12, t: recoverPlace.y - 44, w: 88, h: 88 }, [
    { k: 'txt', text: '商店', size: 24, face: 'plain', box: { cx: 0, b: -14 } },
    dot('shopHongDian', aside),
  ]),
  buy('buyBtn1', 0, 'green', '单攻'),
  buy('buyBtn2', 1, 'blue', '减速'),
  buy('buyBtn3', 2, 'gold', '群攻'),
  round('recoverBtn', 'main/bin', { l: recoverPlace.x - 44, t: recoverPlace.y - 44, w: 88, h: 88 }, [
    { k: 'txt', text: '出售', size: 24, face: 'plain', box: { cx: 0, b: -14 } },
  ]),
]);
