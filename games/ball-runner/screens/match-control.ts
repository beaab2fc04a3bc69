/*
 * Shows a short notice and, half a second after opening, reports MATCH_OVER through the game
 * module; it has no buttons, so the timer alone moves things on.
 */
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import { GameEvent } from '../flow/game-event';
import type { BallRunner } from '../game';

const MatchDialogUI = layout({
  size: [750, 1334],
  root: [{ k: 'txt', size: 48, text: '准备', box: { cy: -60, h: 70 } }],
});

/** The moment before a run. */
export class MatchControl extends Screen<typeof MatchDialogUI> {
  constructor(private readonly game: BallRunner) {
    super(game.engine, MatchDialogUI);
  }

  override opened(): void {
    this.engine.timers.after(this, 500, () => this.game.gameModule.event(GameEvent.MATCH_OVER));
  }
}
