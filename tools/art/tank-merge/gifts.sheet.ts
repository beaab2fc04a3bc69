import { at } from '../kit/draw';
import { centred, type Sheet } from '../kit/sheet';
import { shareButton } from './ui/buttons';
import { eliteBag, fragment, luckyBag, sunFive } from './ui/gifts';
import { diamonds } from './ui/icons';

/** What the wheel and the bags show large. */
export default {
  pictures: {
    'page/diamonds': centred(at([0, -8, 2.7], diamonds()), 200, 180),
    'page/sun-five': centred(sunFive(), 200),
    'gift/lucky-bag': centred(luckyBag(), 170, 190),
    'gift/elite-bag': centred(eliteBag(), 170, 210),
    'gift/fragment': centred(fragment(), 68),
    ...shareButton,
  },
  scale: 1.2,
} satisfies Sheet;
