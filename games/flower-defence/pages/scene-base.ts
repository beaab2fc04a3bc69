import type { Pattern } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';

/** What fills the screen. There is one at a time, and each keeps its state while another is shown. */
export abstract class SceneBase<P extends Pattern = Pattern> extends Screen<P> {
  override readonly entrance = 'none';

  /** Each time it becomes the current one. */
  show(): void {}

  hide(): void {}
}
