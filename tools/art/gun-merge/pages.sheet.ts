import { type Sheet, without } from '../kit/sheet';
import { goods } from './goods';
import { portraits } from './guns.sheet';
import { pages } from './pages';
import { WHEEL } from './wheel.sheet';

/** Large pictures of pages that can't be open in the first seconds. */
export default { pictures: { ...without(pages, WHEEL), ...goods, ...portraits }, scale: 1.5 } satisfies Sheet;
