/*
 * Turns rows of the card table into the lines that card windows show. Stars count from 1 and the
 * table's values from 0, so star 2 reads Multiple[1]; a star beyond the table's values is not
 * caught here.
 */
import type { CardBuffType } from '../../../player/buffs';
import type { PlantsCardRow } from '../../../tables/rows';
import type { Rooms } from '../../rooms';

/**
 * Asks for the garden alone, so callers need not have all the rooms.
 */
type Garden = Pick<Rooms, 'garden'>;

/** What a card gives with so many stars. */
export const starText = ({ garden }: Garden, { Buff, Multiple }: PlantsCardRow, star: number): string =>
  `${star}星：${garden.getBuffText({ key: Buff as CardBuffType, value: Multiple[star - 1]! })}`;

/** The plant on it. */
export function introduce(
  parts: Readonly<Record<'label_gender' | 'label_age' | 'label_inters', { text: string }>>,
  { age, interest, sex }: PlantsCardRow,
): void {
  parts.label_gender.text = `性别：${sex}`;
  parts.label_age.text = `年龄：${age}`;
  parts.label_inters.text = interest;
}
