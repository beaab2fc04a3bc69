/*
 * Builds one table of named pictures, `ui/…` for parts of pages and `icon/…` for symbols, by
 * calling the drawing functions of the neighbouring modules with fixed sizes. The table is filled
 * while the module loads, so the lists and helpers it uses have to be defined above it. Spreads
 * run from top to bottom and a later entry replaces an earlier one of the same name. That also
 * lets a game put its own `raysIn` result after these pictures to replace the default `ui/rays`.
 * Pieces drawn around their middle go through `centred`, which moves them into a box and sets the
 * anchor to its centre.
 */
import { at, type Color, ellipse, flat, rrect, type Svg } from '../draw';
import { centred, type Pictures } from '../sheet';
import { button, close, plate, play, quiet, share, video } from './buttons';
import { icon } from './icon';
import { HUES, type Hue, INK } from './ink';
import { badge, check, hand, pinwheel, redDot, ringArc, ringBack, star, tag, toggle, token } from './marks';
import { coin, diamond, heap } from './money';
import { barBack, barFill, card, counter, panel, rays, ribbon, row, slot, speech, toast, well } from './panels';

/**
 * Each hue yields three pictures: green gives `ui/button-green`, `ui/button-green-down` and
 * `ui/fill-green`. A hue added to `HUES` therefore appears here by itself, but one called `video`,
 * `share`, `quiet`, `plate` or `close` would lose its buttons to the entries spread after them.
 * The cast is needed because `Object.keys` returns plain strings.
 */
const hues = Object.keys(HUES) as Hue[];

/** Up as `ui/button-green`, pressed as `ui/button-green-down`. */
const bothWays = (name: string, draw: (down: boolean) => Pictures[string]): Pictures => ({
  [`ui/button-${name}`]: draw(false),
  [`ui/button-${name}-down`]: draw(true),
});

/** An icon around its middle that fills a square of 64. */
const icons = (list: Readonly<Record<string, Svg>>): Pictures =>
  Object.fromEntries(Object.entries(list).map(([name, svg]) => [`icon/${name}`, centred(svg, 64)]));

/**
 * Keys are our picture names, values the names in the icon set: `sound` becomes `icon/sound`,
 * drawn from `speaker-high-volume`. A value that the set has neither as icon nor as alias throws
 * while this module loads. These are spread last, so a key such as `coin` would replace the
 * drawing of our own. At 56 in a square of 64, each has 4 units to spare on every side.
 */
const things = {
  gift: 'wrapped-gift',
  trophy: 'trophy',
  gear: 'gear',
  calendar: 'spiral-calendar',
  scroll: 'scroll',
  lock: 'locked',
  skull: 'skull',
  fire: 'fire',
  sound: 'speaker-high-volume',
  music: 'guitar',
} as const;

/** Behind what one wins; each game has a colour of its own. */
export const raysIn = (color: Color): Pictures => ({ 'ui/rays': centred(rays(64, color, 12, 0.55, 0.6), 128) });

/** The pieces that all games build their pages from, drawn for a stage 562 wide. */
export const interfacePictures: Pictures = {
  ...Object.assign({}, ...hues.map((hue) => bothWays(hue, (down) => button(96, 100, HUES[hue], down)))),
  ...bothWays('video', (down) => video(170, 104, down)),
  ...bothWays('share', (down) => video(170, 104, down, share)),
  ...bothWays('quiet', (down) => quiet(96, 72, down)),
  ...bothWays('plate', (down) => plate(80, 100, down)),
  ...bothWays('close', (down) => close(76, down)),

  'ui/panel': panel(120, 120),
  'ui/ribbon': ribbon(176, 84),
  'ui/ribbon-green': ribbon(176, 84, 'green'),
  'ui/ribbon-blue': ribbon(176, 84, 'blue'),
  'ui/row': row(72, 72),
  'ui/row-ready': row(72, 72, true),
  'ui/card': card(84, 96),
  'ui/card-gold': card(84, 96, '#ffc94a'),
  'ui/card-rose': card(84, 96, '#f58cc0'),
  'ui/card-red': card(84, 96, '#f27a6a'),
  'ui/slot': slot(),
  'ui/toggle-on': toggle(true),
  'ui/toggle-off': toggle(false),
  'ui/counter': counter(72),
  'ui/bar': barBack(72, 40),
  'ui/bar-small': barBack(56, 26),
  ...Object.fromEntries(hues.map((hue) => [`ui/fill-${hue}`, barFill(60, 26, hue)])),
  'ui/speech': speech(150, 112),
  'ui/bubble': row(64, 64),
  'ui/toast': toast(),
  'ui/toast-warning': toast(562, 60, '#9c2338', '#ffb0a0'),
  'ui/none': { svg: '', w: 2, h: 2 },

  'ui/token': centred(token(), 76),
  'ui/token-gold': centred(token(68, '#ffd45a'), 76),
  'ui/dot': centred(redDot(), 32),
  'ui/badge-blue': centred(badge(46, HUES.blue), 48),
  'ui/badge-violet': centred(badge(46, HUES.violet), 48),
  'ui/badge-gold': centred(badge(46, '#ffb51f'), 48),
  'ui/badge-red': centred(badge(46, HUES.red), 48),
  'ui/portrait': well(96, 120, '#a9d4f5'),
  'ui/mark': centred(flat(ellipse(0, 0, 12), '#fff', `stroke="${INK}" stroke-width="4"`), 28),
  'ui/tag-new': tag('新', 'red'),
  'ui/tag-on': tag('出战中', 'green', 20),
  'ui/tag-max': tag('已满级', 'gold', 20),
  'ui/tag-free': tag('免费', 'green'),
  'ui/hand': { svg: at([16, 20], hand()), w: 124, h: 144, anchor: [0.13, 0.14] },
  'ui/star': centred(star(56), 64),
  'ui/star-off': centred(star(56, false), 64),
  'ui/ring': centred(ringBack(86), 200),
  'ui/ring-arc': centred(ringArc(86), 200),
  ...raysIn('#b795ff'),

  ...icons({
    coin: coin(56),
    diamond: diamond(58),
    coins: heap(coin, 5, 27),
    diamonds: heap(diamond, 5, 27),
    check: check(56),
    wheel: at([0, 3], pinwheel(54)),
    film: play(40),
    share: share(40),
    menu: flat(
      [-16, 0, 16].map((y) => rrect(-22, y - 5, 44, 10, 5)).join(''),
      '#8b78ea',
      `stroke="${INK}" stroke-width="7" paint-order="stroke"`,
    ),
    ...Object.fromEntries(Object.entries(things).map(([name, drawing]) => [name, icon(drawing, 56)])),
  }),
};
