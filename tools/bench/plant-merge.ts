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

/** Nobody dies and the fence stands, so the crowd is as large as the wave allows. Milliseconds for each drawn frame. */
async function timeFrames(frames: number): Promise<number[]> {
  const { engine, game, step } = window.drive!;
  const { gameControl, ground, layers } = game.game as PlantMerge;
  const times: number[] = [];
  for (let i = -3600; i < frames; i++) {
    for (const monster of gameControl.monsterList) monster.hp = monster.maxHp;
    for (const dialog of layers.dialogs) dialog.close();
    ground.recover();
    if (i < 0) engine.step();
    else {
      await new Promise(requestAnimationFrame);
      const start = performance.now();
      step();
      times.push(performance.now() - start);
    }
  }
  return times;
}

/** Every dialog that the player can ask for, many times. */
function openEverything(): void {
  const { engine, game, step } = window.drive!;
  const { layers } = game.game as PlantMerge;
  const dialogs = ['Shop', 'MonsterList', 'ZhaLanSelect', 'PlayTips', 'Rank', 'InviteNewPlayer', 'ZhuanPan'] as const;
  for (let i = 0; i < 200; i++) {
    layers.openScene(`dialog/${dialogs[i % dialogs.length]!}.scene`);
    for (let wait = 0; wait < 30; wait++) engine.step();
    step();
    for (const dialog of layers.dialogs) dialog.close();
    for (let wait = 0; wait < 30; wait++) engine.step();
  }
}

/** Now and then it is drawn. */
function playMinute(): void {
  const { engine, game, step } = window.drive!;
  const { touches, stage, random } = engine;
  const { layers } = game.game as PlantMerge;
  for (let i = 1; i <= 3600; i++) {
    if (i % 20 === 0) {
      const place = { id: 1, x: stage.width * random(), y: stage.height * random() };
      touches.report({ kind: 'down', ...place });
      touches.report({ kind: 'up', ...place });
    }
    if (i % 900 === 0) for (const dialog of layers.dialogs) dialog.close();
    if (i % 600 === 0) step();
    else engine.step();
  }
}

export const load: Load = {
  saved: { udataCache: JSON.stringify(record) },
  busiest: 'level 40 with a full garden',
  timeFrames,
  openEverything,
  playMinute,
};
