import { only, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';

/** Of the pieces that all games share, those of pages that come later. */
const shared = /^(ui\/(button-(video|share|red|grey$)|row-ready|card|toggle|ring-arc)|icon\/(gift|sound|music)$)/;

export default { pictures: only(interfacePictures, shared), scale: 1.5 } satisfies Sheet;
