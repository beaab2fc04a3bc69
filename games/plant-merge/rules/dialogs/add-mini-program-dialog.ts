import { Dialog } from './dialog';

/** How to find the game again. The battle goes on behind it. */
export class AddMiniProgramDialog extends Dialog {
  override readonly pauses = false;
}
