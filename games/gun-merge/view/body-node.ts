import { Container, type Sprite } from 'pixi.js';
import { Figure } from '#engine/figures/figure';
import type { Body } from '../rules/body';
import { GROUND_ZORDER } from '../rules/ground/depths';
import type { Scene } from './scene';

/** Shows a body of the rules, and its shadow on the ground. */
export class BodyNode<Look extends Figure | Sprite = Figure | Sprite> extends Container {
  protected readonly shadow: Sprite;
  private clip: Body['clip'] | null = null;

  constructor(
    protected readonly scene: Scene,
    protected readonly look: Look,
    body: Body,
  ) {
    super({ zIndex: body.y });
    this.addChild(look);
    this.follow(body);
    this.shadow = scene.picture('battle/shadow', body.x, body.y, GROUND_ZORDER);
    scene.game.engine.between.add(this);
  }

  follow({ x, y, angle, scale, clip }: Body): void {
    this.position.set(x, y);
    this.angle = angle;
    this.scale.copyFrom(scale);
    if (clip === this.clip || !(this.look instanceof Figure)) return;
    this.clip = clip;
    this.look.play(clip.name, { loop: clip.loop, again: true });
  }

  override destroy(): void {
    this.shadow.destroy();
    super.destroy({ children: true });
  }
}
