/*
 * Lets five fairies fly into a tree that grows with each mix. `mix` asks the game for the growth
 * and sends the fairies off, `grow` follows when their flight is over, puts them back and
 * repaints, and a last timer ends the scene. `isBusy` spans all of that, so a second mix cannot
 * start in between.
 */
import { glow } from '#kit/moments/glow';
import { fairyFigure } from '../../view/fairy-figure';
import { SHADOW } from '../../view/on-show';
import { fui_winWelfare } from '../components/welfare';
import { type Around, WindowBase } from '../window-base';

/** They fly into the tree, it grows, and all is calm again. */
const FLIGHT_MS = 700;
const SHOWN_MS = 1000;

/** Five fairies make the money tree grow by one step. */
export class WinWelfare extends WindowBase<undefined, typeof fui_winWelfare> {
  protected override readonly lasts = true;
  /**
   * True from a successful `mix` until the timer in `grow`, 700 + 1000 = 1700 ms in all.
   */
  private isBusy = false;

  constructor(around: Around) {
    super(around, fui_winWelfare);
    const { engine, view } = this;
    const { btn_close, btn_help, btn_help1, btn_mix } = this.parts;
    btn_close.onTap(() => this.Hide());
    btn_help.onTap(() => {
      this.Hide();
      view.showWindow('WinRed');
    });
    btn_help1.onTap(() => view.showWindow('WinWelfareTip'));
    btn_mix.onTap(() => this.mix());
    for (const [index, { fairy, c1 }] of this.sprites.entries()) {
      c1.page = index;
      fairy.figure = fairyFigure(engine, index);
    }
  }

  override opened(): void {
    super.opened();
    // The window may have been closed in the middle of a flight. Without this and the `settle`
    // below, the button could stay dead and the fairies hang halfway.
    this.isBusy = false;
    this.parts.c1.page = 0;
    for (const { fairy } of this.sprites) this.settle(fairy);
    this.show();
    glow(this, this.parts.bg);
    const breath = [
      { x: 1.03, y: 0.98 },
      { x: 1, y: 1 },
    ];
    this.engine.tweens.swing(this.parts.tree.scale, breath, 900, { ease: 'sineInOut', owner: this });
  }

  private get sprites() {
    const { sprite0, sprite1, sprite2, sprite3, sprite4 } = this.parts;
    return [sprite0, sprite1, sprite2, sprite3, sprite4];
  }

  private show(): void {
    const { fairies } = this.game.welfare;
    const { bar, label_progress } = this.parts;
    for (const [index, { fairy }] of this.sprites.entries()) {
      // With three fairies the first three are in full colour and the other two in shadow. More
      // than five change nothing here.
      const isHere = index < fairies.count;
      fairy.figure!.tint = isHere ? '#ffffff' : SHADOW;
      // The flight has faded them to 0.
      fairy.alpha = 1;
    }
    // `tree` is a percentage and the bar wants a fraction: 37.5 gives 0.375 and the text 37.50%.
    bar.value = fairies.tree / 100;
    label_progress.text = `已完成：${fairies.tree.toFixed(2)}%`;
  }

  /** The tree has grown before anything moves. */
  private mix(): void {
    if (this.isBusy) return;
    const { notice, policy, welfare } = this.game;
    const { motion, tweens } = this.engine;
    // This is both the check and the act: when it succeeds the growth is done, and what follows is
    // only shown.
    if (!welfare.fairies.mixSprite()) {
      notice.show('花仙子数量不足');
      motion.play('refuse', { button: this.parts.btn_mix });
      return;
    }
    this.isBusy = true;
    policy.playSound('OPEN');
    const { tree } = this.parts;
    for (const { fairy } of this.sprites) {
      // Each fairy has a parent of its own, so the middle of the tree has to be worked out in the
      // coordinates of each.
      const { x, y } = tree.middleIn(fairy.parent!);
      tweens.to(fairy, { x, y, alpha: 0 }, FLIGHT_MS, { ease: 'backIn', owner: this });
    }
    this.engine.timers.after(this, FLIGHT_MS, () => this.grow());
  }

  private grow(): void {
    const { c1, tree } = this.parts;
    const { motion, timers } = this.engine;
    this.game.policy.playSound('MERGE');
    motion.play('arrive', { thing: tree });
    c1.page = 1;
    // `settle` brings back only the place; `show` then restores the alpha and colours those that
    // are left.
    for (const { fairy } of this.sprites) this.settle(fairy);
    this.show();
    timers.after(this, SHOWN_MS, () => {
      c1.page = 0;
      this.isBusy = false;
    });
  }

  /** On its cloud, also where its flight would end only now. */
  private settle(fairy: { x: number; y: number; readonly rest: { readonly x: number; readonly y: number } }): void {
    this.engine.tweens.clear(fairy);
    fairy.x = fairy.rest.x;
    fairy.y = fairy.rest.y;
  }
}
