import type { GameData } from '../player/game-data';
import type { Dialog } from '../rules/dialogs/dialog';
import { ShopDialog } from '../rules/dialogs/shop-dialog';

/** Files, and from which level or which level of a plant on one may see something of them. */
const groups: readonly (readonly [files: readonly string[], level: number, plant: number])[] = [
  [['field-0.json', 'monsters-0.json', 'monsters-figures.json'], 1, 1],
  [['soon-0.json'], 3, 5],
  // Dialogs, and the fences from level 10 on.
  [['pages-0.json'], 10, 17],
  [['plants-0.json', 'effects-0.json'], 5, 5],
  [['monsters-later-0.json', 'monsters-later-figures.json'], 6, 17],
  [['bosses-0.json', 'bosses-figures.json'], 11, 17],
  [['effects-later-0.json'], 25, 17],
  [['plants-later-0.json'], 40, 17],
];

/** The file of a road or a garden, with its pixels for each unit. */
export const groundFile = (name: string): string => `${name}@1.5x.webp`;

/** The pictures that must be there before the field can be shown. */
export function neededPictures({ currGuanka, userData }: GameData): string[] {
  // An id ends in the plant's level.
  const best = Math.max(1, ...userData.hechengPlants.map((id) => id % 100));
  return groups.flatMap(([files, level, plant]) => (currGuanka >= level || best >= plant ? files : []));
}

export const pictureFiles: readonly string[] = groups.flatMap(([files]) => files);

/** What every dialog shows. */
export const newsPictures: readonly string[] = ['soon-0.json', 'pages-0.json'];

/** What a dialog needs before it can be seen. The shop's last plants are far below its window. */
export const dialogPictures = (dialog: Dialog): readonly string[] => [
  ...newsPictures,
  ...(dialog instanceof ShopDialog ? ['plants-0.json'] : []),
];
