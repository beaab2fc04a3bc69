import { guns } from '../kit/guns/armoury';
import { large, only } from '../kit/sheet';
import { goods } from './goods';

/** What one wins: new guns, the presents of the week and of the day, and skills. */
export default large({ ...guns, ...only(goods, /^(s1\/signin|prize\/online|s2\/skill)/) });
