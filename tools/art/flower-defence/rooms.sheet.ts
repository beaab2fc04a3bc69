import { centred, type Sheet } from '../kit/sheet';
import { icon } from '../kit/ui/icon';

/** Windows that no button opens bring it themselves. */
export default {
  pictures: {
    'offer/gift': centred(icon('wrapped-gift', 190), 200),
    'rank/1': centred(icon('1st-place-medal', 76), 80),
    'rank/2': centred(icon('2nd-place-medal', 76), 80),
    'rank/3': centred(icon('3rd-place-medal', 76), 80),
  },
  scale: 1.1,
} satisfies Sheet;
