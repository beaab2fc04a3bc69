import { large, only } from '../kit/sheet';
import { fenceIcons } from './fences';
import { garden } from './plants';

/** Plants and fences, for the moments that are about one of them. */
export default large({
  ...only({ ...garden('single', 1, 12), ...garden('range', 1, 12), ...garden('buff', 1, 7) }, /tur/),
  ...fenceIcons,
});
