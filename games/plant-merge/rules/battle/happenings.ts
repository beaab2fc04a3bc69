import { Signal } from '#engine/signal';
import type { Point } from '../../shell/places';
import type { FramePlayer, FramePlayerManager } from './frame-player';
import type { IceCream } from './ice-cream';
import type { BaseMonster } from './monsters/base-monster';

/** An effect that plays once in its place. */
export interface Effect extends Point {
  readonly player: FramePlayer;
  readonly scale: number;
  /** Degrees. */
  readonly angle: number;
  /** Drawn behind the monsters. */
  readonly below: boolean;
}

/** What flashes up in a battle. The view listens to these signals. */
export class Happenings {
  /** Effects that play now, oldest first. */
  readonly playing = new Set<Effect>();
  /** A mutation has killed at once. */
  readonly killed = new Signal<[monster: BaseMonster]>();
  /** A stone is on its way down. */
  readonly fell = new Signal<[place: Point, fallMs: number]>();
  readonly aimed = new Signal<[thrower: BaseMonster, target: Point, ms: number]>();
  readonly thrown = new Signal<[throwing: IceCream]>();

  constructor(private readonly framePlayers: FramePlayerManager) {}

  /** Plays an effect once. Names without an effect, such as "0", show nothing and end at once. */
  play(name: string, { x, y }: Point, look: Partial<Omit<Effect, 'player'>> = {}, done: () => void = () => {}): void {
    const { framePlayers } = this;
    const player = framePlayers.create(name)?.play(1);
    if (!player) {
      done();
      return;
    }
    const effect: Effect = { scale: 1, angle: 0, below: false, ...look, x, y, player };
    this.playing.add(effect);
    player.completeCallBack = () => {
      this.playing.delete(effect);
      framePlayers.release(player);
      done();
    };
  }

  /** Another battle begins: what was still to be seen of this one is not seen any more. */
  clear(): void {
    for (const { player } of this.playing) this.framePlayers.release(player);
    this.playing.clear();
  }
}
