/*
 * Builds the drawer at the left edge and slides it in and out. The handle and the cover behind the
 * drawer both call ShowMenu, which turns the state round, so opening and closing share one path
 * and one lock. The end of the slide settles the new state and frees the lock; until then further
 * calls are dropped. Apart from that, update shows the red points on the handle and the sign-in
 * button while CanSign holds.
 */
import { Easing } from '@tweenjs/tween.js';
import { Graphics } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { Screen } from '#engine/screens/screen';
import { onTouch } from '#engine/touch/touch';
import { fill, point, round } from '../pages/pieces';
import type { World } from '../rules/world';
import { FIELD } from '../tables/places';

/**
 * Both how far the group lies beyond the left edge and how far it slides: with one value for the
 * two, the open drawer ends at x 0.
 */
const WIDE = 100;
const SLIDE_MS = 250;

/** A red point that can't be overlooked. */
const blink = <const P extends string>(part: P) =>
  [
    [part, 'alpha', 1, 0.5, 0, 500, Easing.Linear.None],
    [part, 'alpha', 0.5, 1, 500, 500, Easing.Linear.None],
  ] as const;

/** The drawer at the left edge; closed, only its handle shows. */
export class UIPauseSkin extends component({
  size: [FIELD.width, FIELD.height],
  root: [
    { k: 'grp', id: 'imgPauseBG', hidden: true, touch: true, box: fill },
    {
      k: 'grp',
      id: 'gPauseView',
      box: { l: -WIDE, t: 0, w: WIDE, h: 640 },
      kids: [
        {
          k: 'img',
          id: 'drawer',
          src: 'hud/drawer',
          touch: true,
          hidden: true,
          box: { l: -30, t: 250, w: 130, h: 330 },
        },
        {
          k: 'btn',
          id: 'btnMenu',
          box: { l: 100, t: 246, w: 96, h: 100 },
          kids: [
            { k: 'img', src: 'hud/handle', ghost: true, box: { l: -8, cy: 0, w: 100, h: 100 } },
            { ...point('menuPoint'), box: { r: 4, t: 0, w: 40, h: 40 } },
          ],
        },
        {
          k: 'grp',
          id: 'gBtns',
          hidden: true,
          box: { l: 0, r: 0, t: 380, h: 190 },
          kids: [
            round('btnSetting', 'icon/gear', { cx: -2, t: 0 }, []),
            round('btnSignDay', 'icon/calendar', { cx: -2, t: 94 }, [point('signPoint')]),
          ],
        },
      ],
    },
  ],
  moves: { shining: [...blink('menuPoint'), ...blink('signPoint')] },
}) {}

/** Settings and the sign-in, behind a handle. A tap beside the open drawer shuts it. */
export class UIPause extends Screen<typeof UIPauseSkin> {
  override readonly entrance = 'none';
  /** The field steps back while the drawer is open. */
  private readonly dim = new Graphics({ eventMode: 'none', alpha: 0 });
  /**
   * Changes only when a slide has ended, so during one it still tells the old state, while isOut
   * turns as soon as the slide begins.
   */
  private _isMenuShown = false;
  private _lockBtnMenu = false;

  constructor(
    engine: Engine,
    private readonly game: Pick<World, 'data' | 'ui'>,
  ) {
    super(engine, UIPauseSkin);
    const { dim, parts } = this;
    // Also over what a turned phone shows.
    dim.rect(-1500, -1500, 3750, 4500).fill('#1b0b35');
    this.root.addChildAt(dim, 0);
    // The points blink on even while they are hidden; update decides only whether they are seen.
    parts.shining.loop();
    parts.btnMenu.onTap(() => this.ShowMenu());
    onTouch(parts.imgPauseBG, {
      tap: () => {
        engine.click();
        this.ShowMenu();
      },
    });
    parts.btnSetting.onTap(() => game.ui.UISetting.Show());
    parts.btnSignDay.onTap(() => game.ui.UISignDay.Show());
  }

  /** It lies over the field. */
  get isOut(): boolean {
    return this.parts.imgPauseBG.visible;
  }

  update(): void {
    const canSign = this.game.data.CanSign();
    this.parts.signPoint.visible = this.parts.menuPoint.visible = canSign;
  }

  /** While it slides, taps on the handle do nothing. */
  private ShowMenu(): void {
    const { engine, parts, _isMenuShown } = this;
    if (this._lockBtnMenu) return;
    this._lockBtnMenu = true;
    const show = (isShown: boolean): void => {
      parts.gBtns.visible = parts.drawer.visible = isShown;
    };
    // Made visible before it slides out, and hidden only after it has slid back, so it doesn't
    // vanish halfway.
    if (!_isMenuShown) show(true);
    parts.imgPauseBG.visible = !_isMenuShown;
    const { gPauseView } = parts;
    engine.tweens.to<{ alpha: number }>(this.dim, { alpha: _isMenuShown ? 0 : 0.5 }, SLIDE_MS);
    // Counted from the resting place and not from the present x, so repeated slides can't add up
    // an error: -100 when closed, 0 when open.
    const x = gPauseView.rest.x + (_isMenuShown ? 0 : WIDE);
    engine.tweens.to<{ x: number }>(gPauseView, { x }, SLIDE_MS, {
      ease: 'cubicOut',
      done: () => {
        if (_isMenuShown) show(false);
        this._isMenuShown = !_isMenuShown;
        this._lockBtnMenu = false;
      },
    });
  }
}
