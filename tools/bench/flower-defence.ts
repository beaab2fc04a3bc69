import type { FlowerDefence } from '../../games/flower-defence/flower-defence';
import type { Load } from './load';

/** A full garden, and money for a thousand more plants. */
const plantMapData = Array.from({ length: 14 }, (_, index) => ({ index, isLock: false, level: index + 3, type: 0 }));
const save = { levelData: { level: 12, plantMapData }, playerData: { coinAmount: 1e15, maxPlantLevel: 16 } };

/** Plants are carried to and fro. Milliseconds for each drawn frame. */
async function timeFrames(frames: number): Promise<number[]> {
  const { engine, game, step } = window.drive!;
  const { board } = game.game as FlowerDefence;
  const times: number[] = [];
  for (let i = 0; i < frames; i++) {
    const plant = board.plantMap[i % 14]!.plant;
    if (i % 20 === 0 && plant) board.press(plant);
    board.carry({ x: 300 + i, y: 700 });
    if (i % 20 === 19)
      board.drop({ x: engine.stage.width * engine.random(), y: engine.stage.height * engine.random() });
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    step();
    times.push(performance.now() - start);
  }
  return times;
}

/** There are no windows yet. */
function openEverything(): void {}

/** Buys, carries and throws away. Now and then it is drawn. */
function playMinute(): void {
  const { engine, game, step } = window.drive!;
  const { touches, stage, random } = engine;
  const { board, buying } = game.game as FlowerDefence;
  for (let i = 1; i <= 3600; i++) {
    if (i % 60 === 0) buying.buy();
    if (i % 20 === 0) {
      const { pos } = board.plantMap[Math.floor(14 * random())]!;
      touches.report({ kind: 'down', id: 1, x: pos.x, y: pos.y + board.move_y - 36 });
      touches.report({ kind: 'move', id: 1, x: stage.width / 2, y: stage.height - 50 });
    }
    if (i % 20 === 10) {
      const isThrown = i % 60 === 10;
      const { pos } = board.plantMap[Math.floor(14 * random())]!;
      const place = isThrown
        ? { x: stage.width / 2, y: stage.height - 50 }
        : { x: pos.x, y: pos.y + board.move_y - 36 };
      touches.report({ kind: 'up', id: 1, ...place });
    }
    if (i % 600 === 0) step();
    else engine.step();
  }
}

export const load: Load = {
  saved: { GAMEDATA: JSON.stringify(save) },
  busiest: 'a full garden, with a plant in the hand',
  timeFrames,
  openEverything,
  playMinute,
};
