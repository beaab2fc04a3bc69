/*
 * Builds the rows of what a player can be given: missions, check-in days, treasure drops, the tree
 * and the wheel. Missions, check-ins and the tree grow from short lists, where an entry's place
 * decides its id, so inserting or moving one renumbers those after it. Drops and wheel are written
 * out with their ids.
 */
import type {
  AchievementRow,
  SigninRow,
  TreasureDropRow,
  TreeRow,
  TurnTableRow,
} from '../../../games/flower-defence/tables/rows';
import { levels } from './columns';

/**
 * The goal 5 of Q1 is written by hand, so it has to change whenever a row below it is added or
 * removed.
 */
const daily: readonly AchievementRow[] = [
  // Its goal is the number of the others.
  { ID: 'Q1', Type: 1, Type2: 1, Quest1: 5, Gem: 150 },
  { ID: 'Q2', Type: 1, Type2: 2, Quest1: 10 },
  { ID: 'Q3', Type: 1, Type2: 3, Quest1: 10 },
  { ID: 'Q4', Type: 1, Type2: 4, Quest1: 5, Gem: 100 },
  { ID: 'Q5', Type: 1, Type2: 5, Quest1: 1, Gem: 20 },
  { ID: 'Q6', Type: 1, Type2: 6, Quest1: 1 },
];

/** Five goals each for merges that make one of these plants. */
const mergedPlants = [7, 11, 14, 17, 20, 23, 26, 29, 32, 35, 38];
/**
 * Each gem list below needs one entry per goal, as the ! hides a missing one from the compiler.
 */
const merges = [5, 20, 50, 100, 200];

/**
 * Ids run on from A1: plant 11 (group 1) with goal 50 (index 2) gets 2 + 1 * 5 + 2 = A9, and the
 * last one is A56, right before A57. From the third plant on, PlanteLevel is the plant two places
 * back, so 14 gets 7.
 */
const achievements: readonly AchievementRow[] = mergedPlants.flatMap((Quest2, group) =>
  merges.map((Quest1, index) => ({
    ID: `A${2 + group * merges.length + index}`,
    Type: 2 as const,
    Type2: 2 as const,
    Quest1,
    Quest2,
    Gem: (group === 0 ? [10, 10, 20, 20, 30] : [10, 10, 10, 20, 30])[index]!,
    ...(group > 1 ? { PlanteLevel: mergedPlants[group - 2] } : {}),
  })),
);

export const missions: readonly AchievementRow[] = [
  ...daily,
  { ID: 'A1', Type: 2, Type2: 2, Quest1: 5, Quest2: 4, Gem: 10 },
  ...achievements,
  { ID: 'A57' },
  { ID: 'A58' },
  { ID: 'A59' },
];

/**
 * The seventh row, at index 6, has its own type and a third reward.
 */
export const signIn: readonly SigninRow[] = [
  [50, 0.2],
  [80, 0.03],
  [100, 0.03],
  [120, 0.03],
  [150, 0.05],
  [180, 0.05],
  [200, 0.1],
].map(([gems, yuan], index) => ({
  ID: index + 1,
  type: index === 6 ? 'diamond_pocket' : 'diamond',
  Number: gems!,
  type1: 'money',
  Number1: yuan!,
  ...(index === 6 ? { type2: 'plant', Number2: 1 } : {}),
}));

export const treasures: readonly TreasureDropRow[] = [
  {
    ID: 90000,
    Num: 10,
    StunGroup: [
      { type: 'gold', skin: 'img_big_golds', num: 6, weight: 5 },
      { type: 'red_packets', skin: 'red', num: 1, weight: 1 },
    ],
    HitGroup: [{ type: 'gold', skin: 'img_big_gold', num: 0.6, weight: 5 }],
  },
  {
    ID: 90001,
    StunGroup: [
      { type: 'gold_big', skin: 'img_big_golds', num: 15000, weight: 5 },
      { type: 'diamond', skin: 'img_big_gem', num: 10, weight: 2 },
    ],
  },
  {
    ID: 95000,
    StunGroup: [
      { type: 'gold', skin: 'img_big_golds', num: 20, weight: 5 },
      { type: 'diamond', skin: 'img_big_gem', num: 5, weight: 3 },
    ],
  },
];

const treeSteps = [
  3, 2.1, 1.8, 5, 4.1, 2, 2.5, 2.6, 2, 3, 2.1, 2.8, 1.5, 0.7, 1.2, 3, 1.5, 2, 3, 2.1, 1.8, 5, 4.1, 1.1,
];

export const tree: readonly TreeRow[] = levels(treeSteps.length).map((id) => ({
  id,
  addProgressValue: treeSteps[id - 1],
}));

export const wheel: readonly TurnTableRow[] = [
  { id: 1, rarity: 'C', type: 'gem', weight: 12 },
  { id: 2, rarity: 'B', type: 'plant', weight: 12 },
  { id: 3, rarity: 'A', type: 'coin', weight: 10 },
  { id: 4, rarity: 'S', type: 'coin', weight: 15 },
];
