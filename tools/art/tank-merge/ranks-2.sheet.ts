/*
 * Gathers the badges and names of the ranks from the third tier on.
 */
import type { Sheet } from '../kit/sheet';
import { tierPictures } from './ui/rank-pictures';

export default { pictures: Object.assign({}, ...tierPictures.slice(2)), scale: 2 } satisfies Sheet;
