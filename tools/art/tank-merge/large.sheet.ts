import { centred, large } from '../kit/sheet';
import { icons } from './ui/icons';

/** What one wins. */
export default large({ 'icon/diamonds': centred(icons.diamonds, 68) });
