import type { Sheet } from '../kit/sheet';
import { desert } from './monsters/desert';

const { shamojiangshi, gaosujiangshi, zhaocaijiangshi } = desert;

/** The monsters of the first five levels. */
export default { figures: { shamojiangshi, gaosujiangshi, zhaocaijiangshi }, scale: 1 } satisfies Sheet;
