import { Dialog } from './dialog';

/** How the game is played. The battle goes on behind it. */
export class PlayTipsDialog extends Dialog {
  override readonly pauses = false;
}
