/*
 * Describes the main screen as one tree of nested boxes, sized to the game's own width and height.
 * Four small builders return the repeated shapes as plain data, and the tree at the end puts them
 * in place beside nodes written out by hand. The nodes carry no behaviour: placeholder pictures,
 * numbers without a text and hidden groups wait for other code, which can find them by their ids.
 */
import { type Box, layout, type Node } from '#engine/layout/layout';
import { buyPlaces, GameConfig, recoverPlace } from '../places';

/**
 * The icon begins 4 left of the plate and is 54 wide, so it ends at 50, just where the number
 * starts; change one and the other has to follow. The const type parameters keep both ids as
 * literal types instead of widening them to string.
 */
const counter = <const I extends string, const T extends string>(icon: I, text: T, src: string, l: number, w: number) =>
  ({
    k: 'img',
    src: 'ui/counter',
    ghost: true,
    box: { l, t: 14, w, h: 48 },
    kids: [
      { k: 'num', id: text, size: 28, box: { l: 50, r: 12, cy: 0 } },
      { k: 'img', id: icon, src, box: { l: -4, cy: 0, w: 54, h: 54 } },
    ],
  }) as const;

/**
 * Icon and price have the same ids in all three buttons, so it takes the button's own id to tell
 * them apart.
 */
const buy = <const I extends string>(id: I, index: number, skin: 'green' | 'blue' | 'gold', name: string) => {
  // The index must have an entry in the shared table: the exclamation mark quiets the type check,
  // and a missing place would throw here as it is taken apart.
  const { x, y, width, height } = buyPlaces[index]!;
  return {
    k: 'btn',
    id,
    skin,
    box: { l: x, t: y, w: width, h: height },
    kids: [
      { k: 'img', id: 'icon', src: 'placeholder', ghost: true, box: { l: 6, t: 6, w: 64, h: 66 } },
      { k: 'txt', text: name, size: 27, box: { r: 6, t: 20, w: 62 } },
      { k: 'img', src: 'icon/coin', ghost: true, box: { l: 10, b: 14, w: 30, h: 30 } },
      { k: 'num', id: 'buyCostTxt', size: 25, fill: '#fff3a0', box: { l: 42, r: 6, b: 13 } },
    ],
  } as const;
};

/**
 * Buttons stand 96 apart and are 76 high, which leaves 20 between them: index 0 starts at 150, 1
 * at 246 and 2 at 342. The free tag and the time sit at the same spot on the lower edge, so they
 * would overlap if both were shown; both start hidden.
 */
const skill = <const I extends string>(id: I, index: number) =>
  ({
    k: 'btn',
    id,
    box: { r: 10, t: 150 + index * 96, w: 76, h: 76 },
    kids: [
      { k: 'img', id: 'effImg', src: 'ui/rays', ghost: true, hidden: true, box: { cx: 0, cy: 0, w: 150, h: 150 } },
      { k: 'img', src: 'ui/token', ghost: true, box: { cx: 0, cy: 0, w: 76, h: 76 } },
      { k: 'img', id: 'iconImg', src: 'placeholder', ghost: true, box: { cx: 0, cy: -2, w: 54, h: 54 } },
      { k: 'img', id: 'countImg', src: 'ui/badge-red', ghost: true, box: { r: -8, b: -8, w: 36, h: 36 } },
      { k: 'num', id: 'countTxt', size: 20, align: 'center', box: { r: -8, b: -3, w: 36 } },
      { k: 'img', id: 'freeImg', src: 'ui/tag-free', ghost: true, hidden: true, box: { cx: 0, b: -14, w: 60, h: 30 } },
      { k: 'num', id: 'timeTxt', size: 24, hidden: true, box: { cx: 0, b: -14, w: 80 } },
    ],
  }) as const;

/**
 * The token has no inset on any side and so takes the size of the box: 64 for the sound button, 84
 * for the bin. The bin's box starts 42 before its place, half of 84, which keeps its middle on
 * that point.
 */
const round = <const I extends string, const K extends readonly Node[]>(id: I, box: Box, kids: K) =>
  ({
    k: 'btn',
    id,
    box,
    kids: [{ k: 'img', src: 'ui/token', ghost: true, box: { l: 0, r: 0, t: 0, b: 0 } }, ...kids],
  }) as const;

/** What lies over the field: counters above, purchases below, skills at the side. */
export const mainLayout = layout({
  size: [GameConfig.width, GameConfig.height],
  root: [
    {
      // Hangs from the top of the window.
      k: 'grp',
      id: 'topCon',
      box: { l: 0, r: 0, t: 0, h: 126 },
      kids: [
        counter('goldImg', 'goldTxt', 'icon/coin', 16, 172),
        counter('diamondImg', 'diamondTxt', 'icon/diamond', 204, 140),
        round('soundBtn', { r: 12, t: 8, w: 64, h: 64 }, [
          { k: 'img', id: 'soundImg', src: 'icon/sound', ghost: true, box: { cx: 0, cy: 0, w: 42, h: 42 } },
        ]),
        {
          k: 'img',
          src: 'ui/bar',
          ghost: true,
          box: { cx: 10, t: 78, w: 330, h: 40 },
          kids: [
            { k: 'bar', id: 'turnBar', src: 'ui/fill-red', box: { l: 7, r: 7, t: 6, b: 8 } },
            { k: 'txt', id: 'turnClip', size: 25, text: '第1波', box: { cx: 0, cy: -1, w: 160 } },
            { k: 'img', src: 'icon/skull', box: { l: -26, cy: -2, w: 54, h: 54 } },
          ],
        },
        { k: 'txt', id: 'guankaClip', size: 27, text: '关卡 1', box: { l: 18, t: 84, w: 110 } },
      ],
    },
    {
      k: 'grp',
      id: 'hpCon',
      ghost: true,
      hidden: true,
      box: { l: 8, t: 628, w: 116, h: 40 },
      kids: [
        { k: 'img', src: 'ui/counter', box: { l: 0, r: 0, t: 0, b: 0 } },
        { k: 'img', src: 'icon/heart', box: { l: 2, cy: 0, w: 40, h: 40 } },
        { k: 'num', id: 'hpTxt', size: 25, box: { l: 44, r: 8, cy: 0 } },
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
      box: { l: 250, t: 330, w: 130, h: 130 },
      kids: [{ k: 'img', src: 'main/box', ghost: true, box: { cx: 0, cy: 0 } }],
    },
    buy('buyBtn1', 0, 'green', '单发'),
    buy('buyBtn2', 1, 'blue', '减速'),
    buy('buyBtn3', 2, 'gold', '范围'),
    round('recoverBtn', { l: recoverPlace.x - 42, t: recoverPlace.y - 42, w: 84, h: 84 }, [
      { k: 'img', src: 'main/bin', ghost: true, box: { cx: 0, cy: -2, w: 58, h: 58 } },
    ]),
  ],
});
