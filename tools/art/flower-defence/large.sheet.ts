import { large, only } from '../kit/sheet';
import garden from './interface.sheet';
import { drops } from './loot';
import windows from './windows.sheet';

/** What one wins, and what a window is about. */
export default large({
  ...only(windows.pictures, /^(zhongdai1|daxiang1|duozuanshi|img_drone)$/),
  ...only(garden.pictures, /^icon\/(purse|phone|boss)$/),
  ...only(drops, /gold-3/),
});
