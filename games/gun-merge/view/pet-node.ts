import type { Pet } from '../rules/pet/pet';
import { BodyNode } from './body-node';
import type { Scene } from './scene';

/** The hero's companion. */
export class PetNode extends BodyNode {
  constructor(
    scene: Scene,
    private readonly pet: Pet,
  ) {
    super(scene, scene.game.engine.animations.figure(pet.config.res), pet.s);
    this.visible = !pet.isUnseen;
    this.shadow.visible = this.visible;
  }

  update(): void {
    const { s } = this.pet;
    this.follow(s);
    // It comes out from behind the hero, who stands at the same place.
    this.zIndex = s.y - 1;
    this.shadow.position.copyFrom(s);
  }
}
