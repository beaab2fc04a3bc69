import type { Engine } from '#engine/engine';

/** What a battle takes of the engine: chance, time, touches, and how much the player sees. Nothing of it draws. */
export interface BattleEngine extends Pick<Engine, 'onStep' | 'random' | 'steps' | 'timers' | 'touches' | 'tweens'> {
  readonly stage: Size;
  readonly files: { picture(name: string): Size };
}

interface Size {
  readonly width: number;
  readonly height: number;
}
