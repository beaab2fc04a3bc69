import type { Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';
import { field } from './field';
import { firstEffects, flipBooks } from './flip-books';
import { garden } from './plants';

/** Of the pieces that all games share, those that this one shows. */
const shared =
  /^(ui\/(button-(green|gold|blue|grey|red|video|quiet|close|violet|plate)|panel|ribbon|counter|bar|fill-(red|green|gold|blue)|fill-small-green|toast$|speech$|dark|dot|hand|rays|badge|token|row|bubble|well|toggle|tag-(free|new|on)|tab|slot|card($|-(gold|violet|grey)))|icon\/(coin|diamond|lock|skull|sound|snow|fire|lightning|gift|heart|shield|check|film|trophy|music|scroll|gear|wheel))/;

/** All that the first screen and the first five levels show. */
export default {
  pictures: {
    ...Object.fromEntries(Object.entries(interfacePictures).filter(([name]) => shared.test(name))),
    ...field,
    ...garden('single', 1, 2),
    ...garden('range', 1, 1),
    ...garden('buff', 1, 1),
    ...flipBooks(firstEffects),
  },
  scale: 1.35,
  quality: 84,
} satisfies Sheet;
