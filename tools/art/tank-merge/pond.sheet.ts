import type { Sheet } from '../kit/sheet';
import { pondGround } from './pond';

/** Where boss fights are. */
export default { apart: true, scale: 1.5, quality: 80, pictures: { 'pond@1.5x.webp': pondGround } } satisfies Sheet;
