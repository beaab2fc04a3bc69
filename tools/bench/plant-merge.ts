import type { PlantMerge } from '../../games/plant-merge/plant-merge';
import type { Load } from './load';

/** Level 40, and fifteen plants that shoot fans, volleys, lasers and rings. */
const garden = [
  10125, 10126, 10127, 10128, 10226, 10227, 10228, 10324, 10325, 10326, 10129, 10130, 10229, 10230, 10132,
];
const record = {
  gold: '1e12',
  diamond: '2000',
  guanka: 39,
  guideIds: [1],
  newModuleIds: ['skill'],
  hechengPlants: garden,
  slotPlants: Object.fromEntries(garden.map((id, slot) => [slot, { slot, id, isShow: true, isUnlock: true }])),
};

/** No monster dies and the fence stands, so the crowd is as large as the wave allows. */
function timeFrames(frames: number): Promise<number[]> {
  const { gameControl, ground, layers } = window.drive!.game.game as PlantMerge;
  return window.bench!.timeFrames(frames, 3600, () => {
    for (const monster of gameControl.monsterList) monster.hp = monster.maxHp;
    for (const dialog of layers.dialogs) dialog.close();
    ground.recover();
  });
}

/** Every dialog that the player can ask for, many times. */
function openEverything(): void {
  const { game, step } = window.drive!;
  const { wait } = window.bench!;
  const { layers } = game.game as PlantMerge;
  const dialogs = ['Shop', 'MonsterList', 'ZhaLanSelect', 'PlayTips', 'Rank', 'InviteNewPlayer', 'ZhuanPan'] as const;
  for (let i = 0; i < 200; i++) {
    layers.openScene(`dialog/${dialogs[i % dialogs.length]!}.scene`);
    wait(30);
    step();
    for (const dialog of layers.dialogs) dialog.close();
    wait(30);
  }
}

function playMinute(): void {
  const { playMinute, tapAnywhere } = window.bench!;
  const { layers } = window.drive!.game.game as PlantMerge;
  playMinute((i) => {
    if (i % 20 === 0) tapAnywhere();
    if (i % 900 === 0) for (const dialog of layers.dialogs) dialog.close();
  });
}

export const load: Load = {
  saved: { udataCache: JSON.stringify(record) },
  busiest: 'level 40 with a full garden',
  timeFrames,
  openEverything,
  playMinute,
};
