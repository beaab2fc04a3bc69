import type { Engine } from '#engine/engine';
import type { PlayerScript } from './player-script';
import type { Road } from './road';

/** What the race takes from the engine. */
export type RaceNeeds = Pick<Engine, 'random' | 'timers' | 'sound'>;

/** What the player has chosen to wear and to race on. */
export interface Choices {
  readonly showSkinIndex: number;
  readonly trailIndex: number;
  readonly sceneIndex: number;
}

/** What the computer balls see of the race, and what they change in it. */
export interface Race {
  readonly player: PlayerScript;
  readonly road: Road;
  countPassed(): void;
  countOvertaken(): void;
  createDeadPoint(ball: PlayerScript): void;
}
