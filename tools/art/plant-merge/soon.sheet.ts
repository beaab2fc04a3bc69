import { besides, only, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { laterField } from './field';
import firstSheet from './field.sheet';
import { firstEffects, flipBooks } from './flip-books';
import { garden } from './plants';
import { windows } from './windows';

/** Of the pieces that all games share, those of the dialogs. */
const shared =
  /^(ui\/(button-(video|close)|ribbon-green|badge-violet|token-gold)|icon\/(coins|diamonds|film|fire|gift|check))/;

const pictures = {
  ...only(interfacePictures, shared),
  ...windows,
  ...laterField,
  ...garden('single', 2, 2),
  ...garden('range', 1, 1),
  ...garden('buff', 1, 1),
  ...flipBooks(firstEffects),
};

/** What follows while a new player learns to merge: dialogs, and the plants and effects up to the fifth level. */
export default {
  pictures: besides(firstSheet.pictures, pictures),
  scale: 1.35,
  quality: 84,
} satisfies Sheet;
