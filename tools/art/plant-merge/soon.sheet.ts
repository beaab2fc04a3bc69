import { only, type Pictures, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { laterField } from './field';
import firstSheet from './field.sheet';
import { firstEffects, flipBooks } from './flip-books';
import { garden } from './plants';
import { windows } from './windows';

/** Of the pieces that all games share, those of the dialogs. */
const shared =
  /^(ui\/(button-(red|video|close|violet|plate)|panel|ribbon|bar|fill-(green|gold|blue)|fill-small-green|dark|badge|token|row|well|toggle|tag-(new|on)|tab|slot|card($|-(gold|violet|grey)))|icon\/(coin|diamond|snow|fire|lightning|gift|heart|shield|check|film|music|scroll|gear))/;

const pictures: Pictures = {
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
  pictures: Object.fromEntries(Object.entries(pictures).filter(([name]) => !(name in firstSheet.pictures))),
  scale: 1.35,
  quality: 84,
} satisfies Sheet;
