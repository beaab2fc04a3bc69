/*
 * Shows named effects on a container, with one sprite and one frame player for each name. The
 * callers tell set at every step whether an effect is on, then call update, which puts the
 * player's current picture on the sprite. A map of the running effects lets set tell a start from
 * a repeat or an end.
 */
import { type Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { FramePlayer, FramePlayerManager } from '../rules/battle/frame-player';

interface Place {
  readonly x?: number;
  readonly y?: number;
  readonly scale?: number;
  /** Behind everything else that its bearer shows. */
  readonly behind?: boolean;
  /** Plays once and stands as it ended. */
  readonly once?: boolean;
}

/** Effects on a plant or a monster that last as long as their cause. */
export class Marks {
  private readonly shown = new Map<string, { player: FramePlayer; sprite: Sprite }>();

  constructor(
    private readonly engine: Engine,
    private readonly players: FramePlayerManager,
    private readonly bearer: Container,
  ) {
    // The players come from the manager, not from the bearer's children, so they are given back
    // here when the bearer goes.
    bearer.once('destroyed', () => {
      for (const { player } of this.shown.values()) players.release(player);
    });
  }

  set(name: string, isOn: boolean, { x = 0, y = 0, scale = 1, behind = false, once = false }: Place = {}): void {
    const mark = this.shown.get(name);
    // A repeated call must not start the effect again. Only the scale follows the caller; place,
    // depth and once count when the effect begins.
    if (isOn && mark) mark.sprite.scale.set(scale);
    else if (isOn) {
      const player = this.players.create(name)!.play(once ? 1 : undefined);
      const sprite = new Sprite({ x, y, scale, visible: false });
      this.bearer.addChildAt(sprite, behind ? 0 : this.bearer.children.length);
      this.shown.set(name, { player, sprite });
    } else if (mark) {
      this.players.release(mark.player);
      mark.sprite.destroy();
      this.shown.delete(name);
    }
  }

  update(): void {
    for (const { player, sprite } of this.shown.values()) showFrame(this.engine, sprite, player);
  }
}

/** The picture that an effect shows now. */
export function showFrame({ files }: Engine, sprite: Sprite, { picture }: FramePlayer): void {
  sprite.visible = picture !== undefined;
  if (!picture) return;
  sprite.texture = files.picture(picture);
  sprite.anchor.copyFrom(sprite.texture.defaultAnchor ?? { x: 0.5, y: 0.5 });
}
