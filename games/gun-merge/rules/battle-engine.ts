import type { Engine } from '#engine/engine';

/** What a battle needs of the engine: chance, time, touches and the size of the stage. Nothing here draws. */
export interface BattleEngine extends Pick<Engine, 'onStep' | 'random' | 'steps' | 'timers' | 'touches' | 'tweens'> {
  readonly stage: Size;
  readonly files: { picture(name: string): Size };
}

interface Size {
  readonly width: number;
  readonly height: number;
}
