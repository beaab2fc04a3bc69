/*
 * The desert and stranger figures that remain once five names are taken out, drawn as one sheet.
 */
import type { Sheet } from '../kit/sheet';
import { desert } from './monsters/desert';
import { strangers } from './monsters/strangers';

const { shamojiangshi, gaosujiangshi, zhaocaijiangshi, fazhangjiangshi, ...others } = desert;
const { diaopingjiangshi, ...guests } = strangers;

export default { figures: { ...others, ...guests }, scale: 1, quality: 86 } satisfies Sheet;
