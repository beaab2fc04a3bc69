import { only, type Sheet, without } from '../kit/sheet';
import { battle } from './battle';
import { flipBooks } from './flip-books';
import { icons } from './goods';
import { home } from './home';
import { lessons } from './pages';

const all = { ...home, ...battle, ...flipBooks, ...icons, ...lessons };

/** What the first merges, skills and rewards bring. Lessons begin earlier: their panel isn't among it. */
const LATER = /^(ani|battle\/(soil|ice|glow|dodge|crit|bomb)|home\/slot-[1-3]|page|s1\/park1|s2(?!\/blue_kuang))/;
/** What the home page always shows once better guns are parked there. */
const PARK = /^(home\/slot|s1\/park1)/;
const later = only(all, LATER);
export const laterThings = without(later, PARK);
export const laterPark = only(later, PARK);

/** What the home page and a battle need besides the interface of all games. */
export default {
  pictures: without(all, LATER),
  scale: 1.5,
} satisfies Sheet;
