import { large, only } from '../kit/sheet';
import { fenceIcons } from './fences';
import { garden } from './plants';

/** Plants and fences, for the moments that are about one of them. */
export default large({
  ...only({ ...garden('single'), ...garden('range'), ...garden('buff') }, /tur/),
  ...fenceIcons,
});
