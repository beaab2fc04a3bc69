import { soft } from '../kit/draw';
import { centred, type Sheet } from '../kit/sheet';
import { rays } from '../kit/ui/panels';
import { picturesOf } from './flip-books';
import { thief } from './thief';
import { visitor } from './zombies';

/** A dark rim lets it stand out from grass and sand. */
const shine = soft(0, 0, 118, 118, '#8a3a00', 0.5) + rays(130, '#ff8a00', 12, 1) + soft(0, 0, 78, 78, '#fff27a', 1);

/** What first shows with the first boss, and the zombie with the treasure. */
export default {
  pictures: {
    ...picturesOf('fireworks1', 'fireworks2', 'fireworks3', 'bossFail', 'Treasure_blast'),
    'thief/shine': centred(shine, 264),
  },
  figures: { thief: visitor(thief) },
  scale: 1,
  quality: 76,
} satisfies Sheet;
