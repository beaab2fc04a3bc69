/*
 * Plays a short entry over the view: a band fades in, a figure and its word slide in from opposite
 * sides, and all of them leave again. A subclass names the figure and supplies the three moving
 * parts. Show puts the figure into its slot, then starts the sounds, the motion and the timer that
 * hides the window, so no one has to close it.
 */
import type { Area } from '#engine/controls/area';
import type { FigureSlot } from '#engine/controls/figure-slot';
import type { Pattern } from '#engine/layout/layout';
import { ease } from '#engine/time/tweens';
import { WindowBase } from '../window-base';

export type { Around } from '../window-base';

const ALARM_MS = 250;
/**
 * Tied to the entry above: its last move, the band fading out, starts at 2080 and takes 220, which
 * ends at 2300. A longer entry needs a longer time here, or the window hides in the middle of it.
 */
const LASTS_MS = 2300;

const { backOut, cubicIn, cubicOut, sineInOut } = ease;

/** The figure runs in, shakes the word that names it, and runs on. */
const entry = [
  ['band', 'alpha', 0, 1, 0, 160, cubicOut],
  ['runner', 'x', -420, 0, 60, 420, backOut],
  ['word', 'x', 620, 0, 160, 360, backOut],
  ['word', 'scale', 1, 1.12, 620, 120, sineInOut],
  ['word', 'scale', 1.12, 1, 740, 160, sineInOut],
  ['word', 'scale', 1, 1.12, 1100, 120, sineInOut],
  ['word', 'scale', 1.12, 1, 1220, 160, sineInOut],
  ['runner', 'x', 0, 900, 1850, 450, cubicIn],
  ['word', 'x', 0, 620, 1900, 360, cubicIn],
  ['band', 'alpha', 1, 0, 2080, 220, cubicOut],
] as const;

/** Says who comes. It can't be closed, and taps go through. */
export abstract class Announcement<P extends Pattern> extends WindowBase<undefined, P> {
  override readonly entrance = 'none';
  protected override readonly layer = 'view';

  /** The name of the zombie's figure. */
  protected abstract readonly skin: string;
  /**
   * The keys must match the first column of the entry, since the motion finds its parts by them.
   */
  protected abstract readonly stage: { readonly band: Area; readonly word: Area; readonly runner: FigureSlot };

  override Show(param: undefined): void {
    super.Show(param);
    const { engine, game, stage } = this;
    const figure = engine.animations.figure(this.skin);
    figure.play('move');
    stage.runner.figure = figure;
    game.policy.playSound('ZOMBIEROAR');
    engine.timers.after(this, ALARM_MS, () => game.policy.playSound('ALARM'));
    engine.motion.run(entry, stage);
    engine.timers.after(this, LASTS_MS, () => this.Hide(), { name: 'end' });
  }
}
