/** The games of the box, and where their pages and files lie on the site. Three share a folder, so two have their own in it. */
export const games = {
  'gun-merge': { title: '尸潮火线', page: 'game/zombie1/index.html', files: 'game/zombie1/' },
  'flower-defence': { title: '花田守卫', page: 'game/zombie3/index.html', files: 'game/zombie3/' },
  'plant-merge': { title: '植物合体', page: 'game/zombie4/gameIndex2.html', files: 'game/zombie4/' },
  'tank-merge': { title: '坦克小队', page: 'game/zombie4/index3.html', files: 'game/zombie4/tank/' },
  'ball-runner': { title: '滚球快跑', page: 'game/zombie4/gameIndex4.html', files: 'game/zombie4/ballrunner/' },
} as const;

export type GameName = keyof typeof games;

export const gameNames = Object.keys(games) as GameName[];
