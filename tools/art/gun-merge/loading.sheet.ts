import type { Sheet } from '../kit/sheet';
import { loading } from './pages';

/** What is seen before everything else is there. */
export default { pictures: loading, scale: 1.5 } satisfies Sheet;
