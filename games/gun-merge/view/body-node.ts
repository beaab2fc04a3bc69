import { Container, type Sprite } from 'pixi.js';
import { Figure } from '#engine/figures/figure';
import type { Body } from '../rules/body';
import { GROUND_ZORDER, SKY_ZORDER } from '../rules/ground/depths';
import { Facing } from './facing';
import type { Scene } from './scene';

/** Shows a body of the rules, and its shadow on the ground. */
export class BodyNode<Look extends Figure | Sprite = Figure | Sprite> extends Container {
  readonly shadow: Sprite;
  private readonly facing = new Facing();
  private clip: Body['clip'] | null = null;

  constructor(
    protected readonly scene: Scene,
    protected readonly look: Look,
    protected readonly body: Body,
    /** Pictures fly over everything, figures stand on the ground. */
    private readonly depth = look instanceof Figure ? undefined : SKY_ZORDER,
  ) {
    super();
    this.addChild(look);
    this.shadow = scene.picture('battle/shadow', body.x, body.y, GROUND_ZORDER);
    this.position.copyFrom(body);
    scene.engine.between.add(this);
  }

  update(): void {
    const { x, y, angle, scale, clip, shadow, isSeen } = this.body;
    this.position.set(x, y);
    this.angle = angle;
    this.facing.show(this, scale);
    // Of two on the same spot the hero stands in front.
    this.zIndex = this.depth ?? y - 1;
    this.visible = isSeen;
    this.shadow.visible = isSeen && shadow !== null;
    if (shadow) this.shadow.position.copyFrom(shadow);
    if (clip === this.clip || !(this.look instanceof Figure)) return;
    this.clip = clip;
    this.look.play(clip.name, { loop: clip.loop, from: clip.from, again: true });
  }

  override destroy(): void {
    this.shadow.destroy();
    super.destroy({ children: true });
  }
}
