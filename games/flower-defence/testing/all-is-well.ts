import type { Headless } from '#engine/headless';
import type { Watch } from '#kit/testing/watch';
import type { FlowerDefence } from '../flower-defence';
import type { Enemy } from '../rules/enemy';
import { GameDef } from '../shell/game-def';
import type { Newcomer } from './newcomer';

/** More zombies, bullets or coins would never end, or be left over. */
const MOST = 150;

const path = GameDef.PathPointList;
const [left, right] = [Math.min(...path.map(({ x }) => x)), Math.max(...path.map(({ x }) => x))];
const [top, bottom] = [Math.min(...path.map(({ y }) => y)), Math.max(...path.map(({ y }) => y))];

/** Once a second: whether everything is where it may be, and the battle goes on. */
export function lookAt(game: FlowerDefence, watch: Watch): void {
  const { board, bullets, drops, enemies, gameMgr, guide, plants, windows } = game;
  const levels = board.plantMap.map(({ plant }) => plant?.level ?? 0);
  const stored = gameMgr.data.levelData.plantMapData.map(({ level }) => level);
  watch.never('Other plants stand there than the record has', `${levels}` !== `${stored}`, 0, () => [levels, stored]);
  const own = board.plantMap.flatMap(({ plant }) => plant ?? []);
  watch.never('A plant has no plot, or two', own.length !== new Set([...own, ...plants.PlantListInView]).size);
  for (const { index, plant, pos } of board.plantMap) {
    const isThere = !plant || plant === board.DraggingPlant || (plant.x === pos.x && plant.y === pos.y);
    // Two that merge part for a moment.
    watch.never(`A plant hangs beside plot ${index}`, !isThere, 2, () => plant?.level);
  }

  const zombies = enemies.EnemyList;
  const isOnPath = ({ CurHp, x, y }: Enemy): boolean => CurHp > 0 && x >= left && x <= right && y >= top && y <= bottom;
  watch.never('A zombie has left the path', !zombies.every(isOnPath), 0, () => zombies.map(({ x, y }) => [x, y]));
  const counts = [zombies.length, bullets.BulletListInView.length, drops.items.length];
  watch.never('Something becomes ever more', Math.max(...counts) > MOST, 0, () => counts);

  const isFree = !windows.isCovered && !guide.IsGuide && enemies.hasLevel;
  // The light on the purse stays until the player finds it.
  watch.never('The battle stands still', gameMgr.IsPause && !windows.isCovered, 60);
  watch.never('No zombie comes', isFree && !gameMgr.IsPause && zombies.length === 0, 12);
}

/** What leads out of windows. The last ones may lead into others, and are tried only when nothing else helps. */
const exits = [
  ...['guide_mask', 'opened', 'btn_close_item', 'btn_close_list', 'btn_close', 'btnClose', 'btn_return', 'btn_x'],
  ...['btn_know', 'btn_refuse', 'btn_continue', 'btn_getaward', 'btn_singleGet', 'btn_get', 'n24'],
];

/** An adult does the lesson and closes what is open. Then the shop opens, and zombies come and fall. */
export function goesOn({ drive }: Headless, game: FlowerDefence, newcomer: Newcomer): void {
  const { enemies, gameMgr, guide, windows } = game;
  const until = (isSo: () => boolean, fault: string, act: (seconds: number) => void): void => {
    for (let seconds = 0; !isSo(); seconds++) {
      if (seconds > 30) throw new Error(fault);
      act(seconds);
      drive.step(60);
    }
  };
  const leave = (): void =>
    until(
      () => !windows.isCovered && !guide.IsGuide && !gameMgr.IsPause,
      'Nothing leads out of what is open',
      (seconds) => {
        if (guide.IsGuide) newcomer.follow();
        // A light may be on the purse, and nothing else to be touched.
        if (gameMgr.IsPause) drive.tap('btn_extract');
        for (const exit of exits.slice(0, seconds + 1))
          if (windows.isCovered && drive.tap(`dialog/${exit}`)) drive.step(2);
      },
    );
  leave();
  until(
    () => windows.isCovered,
    'The shop stays shut',
    () => drive.tap('btn_Shop'),
  );
  leave();
  const { DieEnemy } = enemies;
  until(
    () => enemies.DieEnemy !== DieEnemy || !enemies.hasLevel,
    'No zombie comes and falls',
    () => {
      for (const enemy of enemies.EnemyList.filter(({ x }) => x > 0)) enemy.reduceHp(1e30);
      leave();
    },
  );
}
