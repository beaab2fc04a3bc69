import type { Headless } from '#engine/headless';
import type { Watch } from '#kit/testing/watch';
import type { BallRunner } from '../ball-runner';
import { EGameState } from '../shell/enums';
import { UIID } from '../shell/uiid';

/** Between the furthest rival ahead and the last one behind, and at most one step beyond. */
const isNear = (away: number): boolean => away > -62 && away < 12;
const isOnRoad = ({ x }: { readonly x: number }): boolean => Math.abs(x) < 2.3;

/** Once a second: whether all balls are on a road that is laid, and nobody waits for a screen that never comes. */
export function lookAt({ engine, gameScene, uiCenter, screens }: BallRunner, watch: Watch): void {
  const { player, aiBalls, road, course, gameState } = gameScene;
  const { blocks, pads, diamonds, buildings, splats, planes } = road;
  const grounds = [UIID.IndexView, UIID.MatchDialog, UIID.GameView].filter((id) => uiCenter.isOpen(id));
  const covers = [...screens.in('dialog'), ...screens.in('popup')].length;
  watch.never('A thing is off the road', ![player, ...aiBalls, ...blocks, ...pads, ...diamonds].every(isOnRoad));
  watch.never('A rival is out of reach', !aiBalls.every(({ z }) => isNear(z - player.z)));
  watch.never('There is no ground below the ball', !planes.some(({ z }) => Math.abs(z - player.z) <= 50));
  watch.never('The road ends before the ball', player.z - course.blockPosZ < 55, 1);
  watch.never(
    'The road is full',
    [blocks, pads, diamonds, buildings, splats].some(({ length }) => length > 200),
  );
  watch.never('Timers are left over', engine.timers.count > 40);
  watch.never('There is not one ground below all screens', grounds.length !== 1, 0, () => grounds);
  watch.never('The ball rolls behind a screen', gameState === EGameState.GAME && covers > 0);
  // A second until the revive is offered, three until the ball rolls again.
  watch.never('Nothing follows the crash', gameState === EGameState.GAME_OVER && covers === 0, 4);
}

/** What leads out of each screen, and at last into a run. */
const exits = [
  ...Array.from({ length: 7 }, (_, day) => `item${day}`),
  ...['btnClose', 'btnBack', 'btnGet', 'tfReviveCountdown', 'btnStart', 'boxGuide'],
];

/** An adult comes back from a call, closes whatever is open and starts a run: the ball rolls for him, and not before. */
export function goesOn({ drive }: Headless, game: Pick<BallRunner, 'gameScene' | 'hide'>): void {
  const { player } = game.gameScene;
  const rolls = (steps: number): boolean => {
    const { z } = player;
    drive.step(steps);
    return player.z < z;
  };
  game.hide();
  if (rolls(240)) throw new Error('The ball rolls without a touch');
  for (let tries = 0; tries < 60; tries++) {
    for (const exit of exits) if (drive.tap(exit)) drive.step(10);
    if (rolls(30)) return;
  }
  throw new Error('No ball rolls any more');
}
