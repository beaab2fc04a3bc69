/*
 * Shows the outcome of a boss with its amount, and with fireworks for a success or a looping
 * animation for a failure. The countdown lives in bossResult: each change it reports leads to
 * count, which writes the seconds and, at zero, collects just as a tap on the button does. The
 * window hides once bossResult is no longer open.
 */
import type { FlipBook } from '#engine/figures/flip-book';
import { changeCompanyNumber } from '../../shell/math-utils';
import type { Windows } from '../../shell/windows';
import { AnimMgr } from '../../view/anim-mgr';
import type { FlipBookName } from '../../view/flip-books';
import { fui_winFinishBoss } from '../components/rewards';
import { type Around, WindowBase } from '../window-base';

const fireworks: readonly FlipBookName[] = ['fireworks1', 'fireworks2', 'fireworks3'];
/** One goes up after another, and each comes again somewhere else. */
const APART_MS = 240;

/** Shows what a boss has brought. The rules count down and pay. */
export class WinFinishBoss extends WindowBase<Windows['winFinishBoss'], typeof fui_winFinishBoss> {
  private readonly anims: AnimMgr;

  constructor(around: Around) {
    super(around, fui_winFinishBoss);
    const { engine, game } = this;
    this.anims = new AnimMgr(engine);
    this.parts.btn_get.onTap(() => this.collect());
    game.bossResult.changed.on(this, () => this.count());
  }

  override Show(param: Windows['winFinishBoss']): void {
    super.Show(param);
    const { c1, n58: rays, t_Amount } = this.parts;
    const { bossResult, gameMgr, player, redService } = this.game;
    const { amount, isSuccess } = bossResult;
    if (isSuccess) redService.report(player.RedMoney, gameMgr.level);
    c1.page = isSuccess ? 0 : 1;
    t_Amount.text = changeCompanyNumber(amount);
    // Fills in the seconds at once instead of waiting for the next change.
    this.count();
    this.engine.tweens.line(rays, [{ to: { rotation: 2 * Math.PI }, ms: 16_000 }], { loop: true, owner: this });
    if (isSuccess) this.celebrate();
    else this.anims.play('bossFail', this.parts.anim_parent, { x: 360, y: 210, scale: 1.5, loop: true });
  }

  override closed(): void {
    super.closed();
    // The children are copied first, so that the loop still reaches each one if backAnim takes
    // them out of the parent.
    for (const child of [...this.parts.anim_parent.children]) this.anims.backAnim(child as FlipBook);
  }

  private count(): void {
    const { isOpen, secondsLeft } = this.game.bossResult;
    this.parts.label_cd.text = `${secondsLeft}`;
    // The listener is added in the constructor and not in Show, so a change can also come while
    // the window is closed. It may then write the label, but must neither hide nor collect.
    if (!this.isOpen) return;
    if (!isOpen) this.Hide();
    else if (secondsLeft === 0) this.collect();
  }

  /** The coins fly from where they are shown, also when its seconds are over. */
  private collect(): void {
    this.game.bossResult.collect(this.parts.t_Amount.middleIn(this.engine.stage.root));
  }

  private celebrate(): void {
    const { anim_parent } = this.parts;
    const { random, timers } = this.engine;
    let next = 0;
    const shoot = (): void => {
      // Keeps a margin of 90 at the sides and 60 above and below. With random between 0 and 1, a
      // parent 720 wide gives an x from 90 to 630.
      const place = { x: 90 + random() * (anim_parent.wide - 180), y: 60 + random() * (anim_parent.high - 120) };
      // The remainder walks through the three books in turn: 0, 1, 2, then 0 again.
      this.anims.play(fireworks[next++ % fireworks.length]!, anim_parent, { ...place, scale: 1.3 });
    };
    timers.every(this, APART_MS, shoot);
  }
}
