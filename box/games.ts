/** The games of the box, and where their pages stand on the site. */
export const games = {
  'gun-merge': { title: '尸潮火线', page: 'game/zombie1/index.html' },
  'flower-defence': { title: '花田守卫', page: 'game/zombie3/index.html' },
  'plant-merge': { title: '植物合体', page: 'game/zombie4/gameIndex2.html' },
  'tank-merge': { title: '坦克小队', page: 'game/zombie4/index3.html' },
  'ball-runner': { title: '滚球快跑', page: 'game/zombie4/gameIndex4.html' },
} as const;

export type GameName = keyof typeof games;

export const gameNames = Object.keys(games) as GameName[];
