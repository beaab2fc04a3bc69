import type { Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';

export default { pictures: interfacePictures, scale: 1.5 } satisfies Sheet;
