import type { Sheet } from '../kit/sheet';
import { battle } from './battle';
import { flipBooks } from './flip-books';
import { icons } from './goods';
import { home } from './home';
import { lessons } from './pages';

/** What the home page and a battle need besides the interface of all games. */
export default {
  pictures: { ...home, ...battle, ...flipBooks, ...icons, ...lessons },
  scale: 1.5,
} satisfies Sheet;
