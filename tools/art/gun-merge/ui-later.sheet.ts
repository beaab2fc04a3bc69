import { only, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { LATER } from './ui.sheet';

export default { pictures: only(interfacePictures, LATER), scale: 1.5 } satisfies Sheet;
