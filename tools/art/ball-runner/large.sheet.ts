import { large, only } from '../kit/sheet';
import { ballIcons } from './ball-icons';
import run from './run.sheet';
import { skins } from './skins';

/** What one wins. */
export default large({ ...only(run.pictures, /^icon\/diamonds$/), ...ballIcons(skins.map((_, i) => i + 1)) });
