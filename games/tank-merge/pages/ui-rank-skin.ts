/*
 * Lays out the rank page as two views that fill the same box. The first compares the player's
 * power with the recommended one and offers the way up or down; the second celebrates a promotion
 * with the old badge, the new badge and the gains. UIRank swaps them by their visible flags, fills
 * in the texts and pictures, and then plays the entrance, which covers parts of the second view
 * only. Three small builders make the repeated pieces and take their ids from the call, so each
 * copy can be addressed separately.
 */
import { component } from '#engine/layout/component';
import type { Box, Node } from '#engine/layout/layout';
import { bad, close, fill, frame, moment, orange, out, page, panel, print, smallVideo, spring, video } from './pieces';

/**
 * Builds one captioned figure. The side becomes the key of the box, so 'l' gives a left margin of
 * 48 and 'r' the same margin on the right, and the two boxes mirror each other. Extra kids follow
 * the caption and the number; the right box uses this for its warning. The const type parameters
 * keep an id such as 'lText' as a literal type instead of a plain string.
 */
const power = <const I extends string, const K extends readonly Node[]>(
  id: I,
  caption: string,
  side: 'l' | 'r',
  kids: K,
) =>
  ({
    k: 'img',
    src: 'ui/row',
    ghost: true,
    box: { [side]: 48, t: 84, w: 252, h: 190 },
    kids: [
      { ...print, text: caption, size: 31, box: { l: 12, r: 12, t: 20 } },
      { k: 'num', id, size: 54, align: 'center', box: { l: 12, r: 12, t: 72 } },
      ...kids,
    ],
  }) as const;

/** A badge, its tier's name and the step within the tier. */
const badge = <const B extends string, const N extends string, const S extends string>(
  img: B,
  name: N,
  step: S,
  box: Box,
) =>
  ({
    k: 'grp',
    box,
    kids: [
      { k: 'img', id: img, src: 'rank/1', whole: 'foot', box: { l: 0, r: 0, t: 0, b: 62 } },
      { k: 'img', id: name, src: 'rank/name1', box: { cx: -22, b: 0, w: 110, h: 60 } },
      { k: 'img', id: step, src: 'rank/step1', box: { cx: 50, b: 1, w: 64, h: 58 } },
    ],
  }) as const;

/**
 * Builds one reward cell whose picture, number and caption each have an id, because UIRank changes
 * them separately for even and odd ranks. The order in the tuple matters: all three are strings,
 * so a swapped pair would still compile and put the number under the caption's id. Two cells of
 * 270 in the group of 560 leave a gap of 20. With the bonus hidden, UIRank centres the other one,
 * 145 from either edge.
 */
const gain = <const I extends string, const P extends string, const V extends string, const T extends string>(
  id: I,
  [picture, value, caption]: readonly [P, V, T],
  icon: string,
  text: string,
  side: 'l' | 'r',
) =>
  ({
    k: 'img',
    id,
    src: 'ui/cell-teal',
    box: { [side]: 0, t: 0, w: 270, h: 172 },
    kids: [
      { k: 'img', id: picture, src: icon, box: { l: 20, cy: -9, w: 100, h: 100 } },
      { k: 'num', id: value, size: 56, align: 'center', box: { l: 112, r: 16, t: 34 } },
      { ...print, id: caption, text, size: 27, box: { l: 112, r: 16, t: 103 } },
    ],
  }) as const;

/** How strong one is and should be; and what a rank never reached before brings. */
export class UIRankSkin extends component({
  ...page([
    {
      k: 'grp',
      id: 'gView1',
      box: fill,
      kids: [
        panel('rankPanel', { title: '段 位', guest: 'strawberry', height: 584, foot: frame.foot + 16 }, [
          power('lText', '植物总战力', 'l', []),
          power('rText', '升级推荐战力', 'r', [
            { k: 'txt', id: 'weak', text: '战力不足', size: 29, face: 'plain', ...bad, box: { l: 12, r: 12, t: 134 } },
          ]),
          { k: 'img', src: 'icon/arrow', ghost: true, box: { cx: 0, t: 142, w: 78, h: 78 } },
          {
            k: 'btn',
            id: 'btnRankUp',
            skin: 'green',
            label: '段位提升',
            size: 60,
            box: { cx: 0, t: 298, w: 440, h: 134 },
          },
          { ...print, id: 'notYet', size: 34, box: { l: 48, r: 48, t: 322 } },
          smallVideo('btnRankDown', '降低段位', { cx: 0, t: 444, w: 330, h: 92 }),
        ]),
        close('btnClose'),
      ],
    },
    {
      k: 'grp',
      id: 'gView2',
      hidden: 'later',
      box: fill,
      kids: [
        moment([
          { k: 'img', id: 'light', src: 'ui/rays', box: { cx: 96, cy: -64, w: 980, h: 980 } },
          { k: 'txt', id: 'img1', text: '段位提升！', size: 116, shine: orange, box: { cx: 0, t: 34, w: 680 } },
          badge('imgRank1', 'lRank1', 'imgRankLv1', { l: 26, t: 330, w: 186, h: 240 }),
          { k: 'img', id: 'image', src: 'icon/arrow', box: { l: 206, t: 388, w: 92, h: 92 } },
          badge('imgRank2', 'lRank2', 'imgRankLv2', { l: 290, t: 206, w: 400, h: 434 }),
          {
            k: 'grp',
            id: 'image1',
            box: { cx: 0, t: 662, w: 560, h: 172 },
            kids: [
              gain('bonus', ['lRewardAtkImg', 'lRewardAtkVal', 'lRewardAtk'], 'icon/attack', '植物攻击', 'l'),
              gain('stars', ['image2', 'lRewardStars', 'starsCaption'], 'icon/diamond', '钻石', 'r'),
            ],
          },
        ]),
        video('btnVideo', '三倍领取'),
        out('btnGetReward', '领取'),
      ],
    },
  ]),
  moves: {
    /** The old badge, the arrow, the new badge, what it brings, and the two ways to take it. */
    blast: [
      ...spring('imgRank1', 0),
      ...spring('lRank1', 0),
      ...spring('imgRankLv1', 0),
      ...spring('image', 150),
      ...spring('imgRank2', 350, 700),
      ...spring('lRank2', 350, 700),
      ...spring('imgRankLv2', 350, 700),
      ...spring('image1', 750),
      ...spring('btnVideo', 950),
      ...spring('btnGetReward', 1100),
    ],
  },
}) {}
