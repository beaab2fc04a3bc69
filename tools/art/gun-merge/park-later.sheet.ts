import { only, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { laterPark } from './things.sheet';

/** The marks of parked guns. */
const badges = only(interfacePictures, /^ui\/badge-(gold|red|violet)/);

/** A sheet of its own: with larger ones, home would hold all that lies beside these few on the graphics card. */
export default { pictures: { ...laterPark, ...badges }, scale: 1.5 } satisfies Sheet;
