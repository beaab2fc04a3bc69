import type { Sheet } from '../kit/sheet';
import { desert } from './monsters/desert';

const { shamojiangshi, gaosujiangshi, zhaocaijiangshi } = desert;

/** Whom one meets in the first five levels. */
export default { figures: { shamojiangshi, gaosujiangshi, zhaocaijiangshi }, scale: 1 } satisfies Sheet;
