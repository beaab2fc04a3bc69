import { ball } from '../kit/balls';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { skins, surprise } from './skins';

const balls: Pictures = Object.fromEntries(
  [surprise, ...skins].map((skin, id) => [`index/skin${id}`, centred(ball(skin, 52), 120)]),
);

/** What can be chosen in the wardrobe. */
export default { pictures: balls, scale: 1.25, quality: 86 } satisfies Sheet;
