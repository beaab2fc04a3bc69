import { only, type Sheet } from '../kit/sheet';
import { pages } from './pages';

export const WHEEL = /^page\/wheel/;

/** A third of all pictures of pages, for one of them: beside the others it would lie on the graphics card all the time. */
export default { pictures: only(pages, WHEEL), scale: 1.5 } satisfies Sheet;
