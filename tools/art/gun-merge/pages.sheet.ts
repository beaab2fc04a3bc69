import type { Sheet } from '../kit/sheet';
import { goods } from './goods';
import { portraits } from './guns.sheet';
import { pages } from './pages';

/** Large pictures of pages that can't be open in the first seconds. */
export default { pictures: { ...pages, ...goods, ...portraits }, scale: 1.5 } satisfies Sheet;
