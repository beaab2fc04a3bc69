import { CLOSE } from '#engine/time/step';
import { type FrameAnimation, frameAnimations } from './frame-animations';

const FOREVER = -1;

/**
 * Steps through the pictures of an effect with the battle, so it stands still while the battle is paused. The last
 * picture of a list is never seen: its time ends the pass.
 */
export class FramePlayer {
  /** The picture to show now. None before the first frame has passed. */
  picture: string | undefined;
  /** Runs when the last pass has ended. */
  completeCallBack: (player: this) => void = () => {};
  protected passTime = 0;
  protected index = 0;
  protected loops = 0;

  constructor(protected animation: FrameAnimation) {}

  /** So many passes; for ever unless told otherwise. */
  play(loops = FOREVER): this {
    this.loops = loops;
    return this;
  }

  stop(): void {
    this.loops = 0;
  }

  updateLogic(dt: number): void {
    if (this.loops === 0) return;
    const { frame, skins } = this.animation;
    this.passTime += dt;
    if (this.passTime < 1000 / frame - CLOSE) return;
    this.passTime = 0;
    if (this.index < skins.length - 1) {
      this.picture = skins[this.index++];
      return;
    }
    this.index = 0;
    if (this.loops === FOREVER) return;
    this.loops -= 1;
    if (this.loops === 0) this.completeCallBack(this);
  }
}

export class FramePlayerManager {
  private readonly players = new Set<FramePlayer>();

  /** Nothing for a name that no effect has. */
  create(name: string): FramePlayer | undefined {
    const animation = frameAnimations.get(name);
    return animation && this.add(new FramePlayer(animation));
  }

  /** It steps with the battle until it is released. */
  add<Player extends FramePlayer>(player: Player): Player {
    this.players.add(player);
    return player;
  }

  release(player: FramePlayer | undefined): void {
    if (player) this.players.delete(player);
  }

  updateLogic(dt: number): void {
    for (const player of this.players) player.updateLogic(dt);
  }
}
