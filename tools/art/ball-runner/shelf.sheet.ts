import { besides, type Sheet } from '../kit/sheet';
import { ballIcons } from './ball-icons';
import { nightSky } from './prizes';
import runSheet from './run.sheet';
import { skins } from './skins';
import { groundViews, trailViews } from './views';

/** What can be chosen in the wardrobe, and the first run hasn't shown yet. */
export default {
  pictures: besides(runSheet.pictures, {
    ...ballIcons([0, ...skins.map((_, index) => index + 1)]),
    ...trailViews,
    ...groundViews,
    'store/img_storeBg': { svg: nightSky(), w: 375, h: 834 },
  }),
  scale: 1.15,
  quality: 78,
} satisfies Sheet;
