/*
 * Draws a plant's card on whatever face the caller hands in: picture, frame, sign, name and stars.
 * `showCard` looks up two config rows by the same level, places the picture from both, and takes
 * the stars from the player's cards. It keeps nothing between calls, so list rows can call it each
 * time they are drawn.
 */
import type { Engine } from '#engine/engine';
import { PlantsCardConfig } from '../../../tables/records';
import { putOnShow } from '../../../view/on-show';
import type { fui_winCard } from '../../components/cards';
import type { Rooms } from '../../rooms';

/** Signs of what a card improves. */
const signs: Readonly<Record<string, string>> = {
  gongji: 'icon/attack',
  gongsu: 'icon/speed',
  jiansu: 'bullet_06',
  xuanyun: 'bullet_11',
  baoji: 'icon/pepper',
  jinbi: 'icon/coin',
  jingyan: 'icon/skill',
};

const frames: Readonly<Record<string, string>> = { kapaikuang1: 'page/cell', kapaikuang2: 'page/cell-zombie' };

export const signOf = (icon: string): string => signs[icon] ?? 'icon/skill';

interface Look {
  readonly hasStars?: boolean;
  /** The player doesn't have it yet: only a shape. */
  readonly isDark?: boolean;
}

/** Shows the card of a plant on a face, with the player's stars. */
export function showCard(
  engine: Engine,
  { cards, game }: Pick<Rooms, 'cards' | 'game'>,
  face: fui_winCard,
  level: number,
  { hasStars = true, isDark = false }: Look = {},
): void {
  const row = game.config.GetData(PlantsCardConfig, level);
  const plant = game.config.GetPlantConfigByLevel(level);
  // Without either row the face stays as it was.
  if (!row || !plant) return;
  const [x, y, scale] = plant.BookLocation;
  const [aside, up, more] = row.BookLocation;
  // A card the player doesn't own is drawn with one star.
  const stars = cards.getCard(level)?.level ?? 1;
  // The row shifts and scales the plant's own place: [10, 20, 0.5] with [5, -5, 2] gives [15, 15,
  // 1].
  putOnShow(engine, face.card_icon, `plant-${level}`, [x + aside, y + up, scale * more], {
    isKnown: !isDark,
    isStill: true,
  });
  face.bg.src = frames[row.CaseIcon] ?? 'page/cell';
  face.type_icon.src = signOf(row.IconName);
  face.card_name.text = plant.Name;
  face.c1.page = Number(!hasStars);
  const all = [face.star_0, face.star_1, face.star_2, face.star_3, face.star_4];
  // With 3 stars, places 0 to 2 are bright and places 3 and 4 are faint.
  for (const [index, star] of all.entries()) star.alpha = index < stars ? 1 : 0.3;
}
