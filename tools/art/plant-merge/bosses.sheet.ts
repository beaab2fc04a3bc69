import type { Sheet } from '../kit/sheet';
import { desert } from './monsters/desert';
import { strangers } from './monsters/strangers';

const { fazhangjiangshi } = desert;
const { diaopingjiangshi } = strangers;

/** They are seen almost twice as large as all others. */
export default { figures: { fazhangjiangshi, diaopingjiangshi }, scale: 1.5, quality: 86 } satisfies Sheet;
