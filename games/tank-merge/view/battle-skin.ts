/*
 * Lays out the battle's buttons, counters and badges as plain data and hands it to component,
 * whose result is the base of a class without a body of its own. Small builders return the nodes
 * that occur more than once, with their ids kept as literal types. The moves name their parts by
 * these ids, so an id changed in the layout has to change in the moves too. Parts marked hidden,
 * and lights with an alpha of 0, are there from the start and wait to be shown. The box of
 * imgRecovery is taken from BIN, which the battle's rules own, so the picture follows them.
 */
import { Easing } from '@tweenjs/tween.js';
import { component } from '#engine/layout/component';
import type { Box, Node } from '#engine/layout/layout';
import { fill, point, round } from '../pages/pieces';
import { BIN } from '../rules/g-battle';
import { FIELD } from '../tables/places';

/**
 * A row of a move holds the part, what changes, from, to, the start and the length in
 * milliseconds, and the easing. In NewRank, x from 0 to -233 and y from 0 to -436 start at 1000
 * and take 250. They carry the badge from its box at 308, 482 to 75, 46, which is the corner of
 * gRankView: if either box moves, both numbers must follow. Easings and builders stand above the
 * class because its extends clause uses them while the module loads. Where rows follow each other
 * on one property, the next begins at the value the last one reached.
 */
const line = Easing.Linear.None;
/**
 * Starts slowly and ends fast, as the fourth power of the time. In LevUpAction the full bar grows
 * from 1 to 1.2 with it: halfway, at 250 ms, it has done only 0.0625 of the way and stands at
 * 1.0125, so nearly all the growth comes just before the peak at 500 ms.
 */
const quartIn = Easing.Quartic.In;
/**
 * The mirror of quartIn: fast at first, then slowing down. The full bar shrinks with it from 1.2,
 * and at 750 ms it is back at 1.0125, the same size as at 250 ms, so it swells and falls evenly
 * about its peak. In a flare it opens the light from 0.3 to full size within 280 ms. When the
 * fading begins at 220 ms the light has over 99 percent of its size, so it is seen to grow first
 * and to fade afterwards. The last row of a flare holds alpha at 0 from 480 to 1000 ms and so
 * fills up the second.
 */
const quartOut = Easing.Quartic.Out;

/** The same for a page that isn't there yet. */
const later = <const I extends string, const K extends readonly Node[]>(id: I, icon: string, box: Box, kids: K) =>
  ({ ...round(id, icon, box, kids), hidden: true }) as const;

/** What a card does, on a line of glass. */
const card = <const I extends string>(id: I, icon: string, t: number, text: string) =>
  ({
    k: 'grp',
    ghost: true,
    box: { l: 0, r: 0, t, h: 46 },
    kids: [
      { k: 'img', src: 'hud/notice', box: { l: 18, r: 0, t: 2, b: 2 } },
      { k: 'img', src: icon, box: { l: 0, cy: 0, w: 50, h: 50 } },
      { k: 'txt', id, text, size: 27, face: 'plain', box: { l: 52, r: 10, cy: 0 } },
    ],
  }) as const;

/** Calls for a finger. */
const ring = <const I extends string>(id: I, l: number) =>
  ({ k: 'img', id, src: 'hud/ring', ghost: true, hidden: true, box: { l, t: -28, w: 146, h: 146 } }) as const;

/** Flares up behind an icon. */
const light = <const I extends string>(id: I, box: Box) =>
  ({ k: 'img', id, src: 'field/union', ghost: true, alpha: 0, box }) as const;

/** A badge, its tier's name and the step within the tier. */
const badge = <const I extends string, const N extends string, const S extends string>(img: I, name: N, step: S) =>
  [
    { k: 'img', id: img, src: 'rank/1', box: { cx: 0, t: 22, w: 138, h: 132 } },
    { k: 'img', id: name, src: 'rank/name1', box: { l: 6, t: 132, w: 78, h: 42 } },
    { k: 'img', id: step, src: 'rank/step5', box: { l: 78, t: 133, w: 50, h: 40 } },
  ] as const;

/**
 * Swells from 0.7 to 1.1 in half a second and shrinks back in the next, so a round takes 1000 ms
 * and ends at the size it began with: repeated, it shows no jump. At 250 ms the scale is 0.9. A
 * ring 146 wide thus goes between about 102 and 161. The part's name stays a literal type and the
 * rows stay tuples, as they would if they were written out in the moves. Both rings share these
 * rows, so a change here alters the two alike. The rings are laid out hidden, and this move
 * touches only their scale: showing them is a separate step.
 */
const pulse = <const P extends string>(part: P) =>
  [
    [part, 'scale', 0.7, 1.1, 0, 500, line],
    [part, 'scale', 1.1, 0.7, 500, 500, line],
  ] as const;

/** At most once a second: zombies fall all the time. */
const flare = <const P extends string>(part: P) =>
  [
    [part, 'alpha', 0, 1, 0, 60, line],
    [part, 'scale', 0.3, 1, 0, 280, quartOut],
    [part, 'alpha', 1, 0, 220, 260, line],
    [part, 'alpha', 0, 0, 480, 520, line],
  ] as const;

/** What lies over the field: the turret's front above, purchases below. Some buttons show once their pages are there. */
export class UIBattleSkin extends component({
  size: [FIELD.width, FIELD.height],
  root: [
    {
      k: 'grp',
      id: 'gTopView',
      box: { l: 0, r: 0, t: 0, h: 248 },
      kids: [
        { k: 'img', id: 'imgUp', src: 'hud/front', ghost: true, box: fill },
        {
          k: 'grp',
          id: 'gRankView',
          ghost: true,
          box: { l: 75, t: 46, w: 134, h: 172 },
          kids: badge('imgRank', 'imgRankName', 'imgRankLv2'),
        },
        {
          k: 'btn',
          id: 'expBorder',
          box: { l: 251, t: 62, w: 292, h: 87 },
          kids: [
            { k: 'img', src: 'ui/bar', ghost: true, box: { l: 0, r: 16, t: 8, h: 58 } },
            { k: 'bar', id: 'slider27_308', src: 'ui/fill-orange', value: 0, box: { l: 9, r: 25, t: 18, h: 36 } },
            { k: 'img', src: 'icon/boss', ghost: true, box: { r: -10, t: 2, w: 68, h: 68 } },
          ],
        },
        light('moneyLight', { l: 197, t: 89, w: 170, h: 170 }),
        { k: 'img', id: 'imgMoney', src: 'icon/sun', ghost: true, box: { l: 246, t: 138, w: 72, h: 72 } },
        { k: 'num', id: 'lMoney', size: 44, fill: '#ffe14a', align: 'center', box: { l: 316, t: 147, w: 208 } },
        round('btnLuckyWheel', 'icon/wheel', { l: 187, t: 254 }, [point('wheelPoint')]),
        round('btnTask', 'icon/task', { l: 274, t: 254 }, [point('taskPoint')]),
        later('btnLimitActive', 'icon/bag', { l: 361, t: 254 }, [point('bagPoint')]),
        round('btnPig', 'icon/pig', { l: 100, t: 254 }, []),
        {
          k: 'btn',
          id: 'btnDungeon',
          box: { l: 594, t: 84, w: 154, h: 154 },
          kids: [
            {
              k: 'img',
              id: 'image',
              src: 'hud/gate-rays',
              ghost: true,
              alpha: 0.6,
              box: { cx: 0, cy: 0, w: 250, h: 250 },
            },
            { k: 'img', src: 'hud/gate', ghost: true, box: { cx: 0, cy: 0, w: 150, h: 150 } },
            { k: 'txt', text: '挑战', size: 36, box: { cx: 0, b: -3 } },
          ],
        },
        {
          k: 'btn',
          id: 'btnStars',
          box: { r: 4, t: 238, w: 216, h: 74 },
          kids: [
            { k: 'img', src: 'ui/counter', ghost: true, box: { l: 22, r: 14, t: 10, b: 10 } },
            light('starLight', { l: -38, cy: 0, w: 140, h: 140 }),
            { k: 'img', id: 'imgStar', src: 'icon/diamond', ghost: true, box: { l: 0, cy: 0, w: 64, h: 64 } },
            { k: 'num', id: 'lStar', size: 34, align: 'center', box: { l: 64, r: 56, cy: 0 } },
            {
              k: 'img',
              id: 'starsPlus',
              src: 'icon/plus',
              ghost: true,
              box: { r: 0, cy: 0, w: 58, h: 58 },
            },
          ],
        },
      ],
    },
    {
      k: 'btn',
      id: 'gEffectView',
      box: { r: 4, t: 312, w: 216, h: 98 },
      kids: [card('buyEffect', 'icon/discount', 0, '打折卡(0%)'), card('attEffect', 'icon/strength', 50, '强化卡(0%)')],
    },
    {
      k: 'grp',
      id: 'gBottomView',
      box: { l: 0, r: 0, b: 0, h: 102 },
      kids: [
        ring('guideEffectAuto', 589),
        ring('guideEffectSpd', 99),
        round('btnShop', 'icon/shop', { r: 145, b: 10 }, [
          {
            k: 'img',
            id: 'shopFreeFlag',
            src: 'hud/free',
            ghost: true,
            hidden: true,
            box: { cx: 0, t: -24, w: 84, h: 44 },
          },
        ]),
        { k: 'img', id: 'spdEff', src: 'ui/none', ghost: true, hidden: true, box: { l: 97, t: -25, w: 150, h: 150 } },
        round('btnSpdup', 'icon/speed', { l: 130, b: 10 }, [point('speedPoint')]),
        round('btnAuto', 'icon/merge', { r: 44, b: 10 }, [point('autoPoint')]),
        {
          k: 'img',
          id: 'imgRecovery',
          src: 'ui/token',
          ghost: true,
          box: { l: BIN.x, b: BIN.bottom, w: BIN.size, h: BIN.size },
          kids: [{ k: 'img', src: 'icon/sell', whole: 'middle', box: { cx: 0, cy: -1, w: 62, h: 62 } }],
        },
      ],
    },
    {
      k: 'btn',
      id: 'btnRankUp',
      hidden: true,
      box: { cx: 23, t: 4, w: 210, h: 88 },
      kids: [{ k: 'img', id: 'fullBar', src: 'hud/full', ghost: true, box: fill }],
    },
    {
      k: 'btn',
      id: 'btnBuy',
      skin: 'green',
      box: { l: 225, b: 2, w: 300, h: 112 },
      kids: [
        { k: 'img', src: 'hud/berth', ghost: true, box: { l: 16, t: 12, w: 88, h: 78 } },
        { k: 'fig', id: 'gTank', scale: 0.72, box: { l: 16, t: 84, w: 88, h: 0 } },
        { k: 'img', src: 'icon/sun', ghost: true, box: { l: 108, cy: -7, w: 54, h: 54 } },
        { k: 'num', id: 'price', size: 40, align: 'center', box: { l: 160, r: 16, cy: -7 } },
      ],
    },
    {
      k: 'grp',
      id: 'gNewRankView',
      ghost: true,
      hidden: true,
      box: { l: 308, t: 482, w: 134, h: 172 },
      kids: badge('imgNRank', 'imgNRankName', 'imgNRankLv2'),
    },
  ],
  moves: {
    /** The full bar calls. */
    LevUpAction: [
      ['fullBar', 'scale', 1, 1.2, 0, 500, quartIn],
      ['fullBar', 'scale', 1.2, 1, 500, 500, quartOut],
    ],
    /** The new badge appears in the middle, turns round twice and flies to its place. */
    NewRank: [
      ['gNewRankView', 'alpha', 0, 1, 0, 500, line],
      ['gNewRankView', 'scale', 0.5, 2, 0, 500, line],
      ['gNewRankView', 'wide', 2, 0, 500, 100, line],
      ['gNewRankView', 'wide', 0, -2, 600, 100, line],
      ['gNewRankView', 'wide', -2, 0, 700, 100, line],
      ['gNewRankView', 'wide', 0, 2, 800, 100, line],
      ['gNewRankView', 'scale', 2, 1, 1000, 250, line],
      ['gNewRankView', 'x', 0, -233, 1000, 250, line],
      ['gNewRankView', 'y', 0, -436, 1000, 250, line],
    ],
    /** Something has fallen into the piggy bank. */
    PigShake: [
      ['btnPig', 'scale', 1, 1.5, 0, 100, line],
      ['btnPig', 'angle', 0.8, 4, 0, 100, line],
      ['btnPig', 'angle', 4, -4, 100, 150, line],
      ['btnPig', 'angle', -4, 4, 250, 100, line],
      ['btnPig', 'angle', 4, 0, 350, 150, line],
      ['btnPig', 'scale', 1.5, 1, 350, 150, line],
    ],
    /** Sunshine or diamonds have come home. */
    moneyHome: flare('moneyLight'),
    starHome: flare('starLight'),
    /** The light behind the way to the bosses. */
    effect: [
      ['image', 'alpha', 0.75, 0.25, 0, 1250, line],
      ['image', 'alpha', 0.25, 0.75, 1250, 1250, line],
      ['image', 'angle', 0, -360, 0, 2500, line],
    ],
    /** Something in the shop is free. */
    freeAnim: [
      ['shopFreeFlag', 'scale', 1, 1.25, 0, 200, line],
      ['shopFreeFlag', 'scale', 1.25, 1, 200, 200, line],
      ['shopFreeFlag', 'scale', 1, 1, 400, 800, line],
    ],
    /** Double speed runs. */
    burning: [
      ['spdEff', 'high', 1, 1.12, 0, 130, line],
      ['spdEff', 'high', 1.12, 0.97, 130, 170, line],
      ['spdEff', 'high', 0.97, 1.07, 300, 120, line],
      ['spdEff', 'high', 1.07, 1, 420, 140, line],
      ['spdEff', 'angle', -2, 2, 0, 280, line],
      ['spdEff', 'angle', 2, -2, 280, 280, line],
    ],
    ringAuto: pulse('guideEffectAuto'),
    ringSpd: pulse('guideEffectSpd'),
    buyAnim: [
      ['btnBuy', 'scale', 1, 1.1, 0, 500, line],
      ['btnBuy', 'scale', 1.1, 1, 500, 500, line],
    ],
    btnActiveAnim: [
      ['btnLimitActive', 'scale', 1, 1.1, 0, 250, line],
      ['btnLimitActive', 'scale', 1.1, 1, 250, 250, line],
      ['btnLimitActive', 'scale', 1, 1.1, 500, 250, line],
      ['btnLimitActive', 'scale', 1.1, 1, 750, 250, line],
      ['btnLimitActive', 'scale', 1, 1, 1000, 1000, line],
    ],
  },
}) {}
