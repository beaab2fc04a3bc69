/*
 * Plays a short banner across the screen when a bonus begins, then removes itself. All three
 * banners lie hidden in one layout, and the constructor shows the one that belongs to the given
 * bonus and starts its move. No button closes the page: the end of the move does.
 */
import { Easing } from '@tweenjs/tween.js';
import { component } from '#engine/layout/component';
import type { Row } from '#engine/motion/recipes';
import type { Buff } from '../view/buff-icons';
import { fill, leaf, orange, page } from './pieces';
import { type Pages, UIBase } from './ui-base';

/**
 * In degrees, for the beam and the words alike. It fits the path of `sweep`, which climbs 200 for
 * every 750 across, close to 15 degrees.
 */
const SLANT = -15;

const words = <const I extends string>(id: I, text: string, icon: string, shine: readonly [string, string]) =>
  ({
    k: 'grp',
    id,
    ghost: true,
    hidden: true,
    angle: SLANT,
    box: { cx: 0, cy: 0, w: 750, h: 260 },
    kids: [
      { k: 'img', src: icon, whole: 'middle', box: { l: 40, cy: 0, w: 210, h: 210 } },
      { k: 'txt', text, size: 128, shine, box: { l: 244, r: 24, cy: -4 } },
    ],
  }) as const;

/** From the lower left to the middle, and on to the upper right. */
const sweep = <const P extends string>(part: P): readonly Row<P | 'image'>[] => [
  [part, 'x', -750, 0, 0, 350, Easing.Cubic.Out],
  [part, 'y', 200, 0, 0, 350, Easing.Cubic.Out],
  [part, 'x', 0, 750, 900, 350, Easing.Cubic.In],
  [part, 'y', 0, -200, 900, 350, Easing.Cubic.In],
  ['image', 'alpha', 0, 1, 0, 250, Easing.Linear.None],
  ['image', 'alpha', 1, 0, 950, 300, Easing.Linear.None],
];

/** Sweeps over the screen when a bonus begins. */
export class UIBuffActionSkin extends component({
  ...page([
    // Taps hit nothing meanwhile.
    { k: 'grp', touch: true, box: fill },
    { k: 'img', id: 'image', src: 'hud/beam', ghost: true, angle: SLANT, box: { cx: 0, cy: 0, w: 1200, h: 270 } },
    words('buffA', '速度×2', 'page/dial', orange),
    words('buffB', '5倍奖励', 'page/suns', orange),
    words('buffC', '自动合成', 'page/merge', leaf),
  ]),
  moves: { BuffAAction: sweep('buffA'), BuffBAction: sweep('buffB'), BuffCAction: sweep('buffC') },
}) {}

/**
 * The letter is part of the names of both the group and its move: `merge` gives `buffC` and
 * `BuffCAction`. A new kind of Buff without an entry here does not compile, and a new letter needs
 * a group and a move of its own.
 */
const MODES = { speed: 'A', x5: 'B', merge: 'C' } as const satisfies Record<Buff, string>;

export class UIBuffAction extends UIBase<typeof UIBuffActionSkin> {
  override readonly entrance = 'none';

  constructor(pages: Pages, buff: Buff) {
    super(pages, UIBuffActionSkin);
    const mode = MODES[buff];
    this.parts[`buff${mode}`].visible = true;
    // The words have left and the beam has faded at 1250 ms, the end of the last rows. Without
    // this callback the layer that catches the taps would stay.
    this.parts[`Buff${mode}Action`].play(() => this.CloseUI());
    pages.game.audio.PlaySoundByName('tone_m4a', 1);
  }

  /**
   * Shown as a popup, where the other pages use the dialog kind of UIBase.
   */
  override AddUI(): void {
    this.pages.screens.show(this, 'popup');
  }
}
