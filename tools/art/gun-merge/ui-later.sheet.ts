import { only, type Sheet, without } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { BADGES, LATER } from './ui.sheet';

export default { pictures: without(only(interfacePictures, LATER), BADGES), scale: 1.5 } satisfies Sheet;
