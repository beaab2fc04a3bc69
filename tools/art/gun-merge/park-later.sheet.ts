import { only, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { laterPark } from './things.sheet';
import { BADGES } from './ui.sheet';

/** A sheet of its own: with larger ones, home would hold all that lies beside these few on the graphics card. */
export default { pictures: { ...laterPark, ...only(interfacePictures, BADGES) }, scale: 1.5 } satisfies Sheet;
