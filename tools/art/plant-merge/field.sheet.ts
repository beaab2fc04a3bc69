import { only, type Sheet } from '../kit/sheet';
import { interfacePictures, raysIn } from '../kit/ui/interface';
import { field } from './field';
import { flipBooks } from './flip-books';
import { garden } from './plants';

/** Of the pieces that all games share, those that lie around the field. */
const shared =
  /^(ui\/(button-(green|gold|blue|grey$|quiet)|counter|bar$|fill-red|dot|hand|rays|badge-(blue|red|gold)|token$|bubble)|icon\/(coin|diamond|lock|skull|sound|trophy|wheel)$)/;

/** What the buy buttons offer from the start, before it can be bought. */
const offered = ['plant/tur_10209', 'plant/tur_10301'];
const laterPlants = { ...garden('range', 1, 1), ...garden('buff', 1, 1) };

/** All that a new player sees in the first two levels, but for dialogs: the game begins when this is there. */
export default {
  pictures: {
    ...only(interfacePictures, shared),
    ...raysIn('#8fe05a'),
    ...field,
    ...garden('single', 1, 1),
    ...Object.fromEntries(offered.map((name) => [name, laterPlants[name]!])),
    ...flipBooks(['wandou']),
  },
  scale: 1.35,
  quality: 76,
} satisfies Sheet;
