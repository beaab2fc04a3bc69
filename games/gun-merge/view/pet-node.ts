import type { Pet } from '../rules/pet/pet';
import { BodyNode } from './body-node';

/** The hero's companion. */
export class PetNode extends BodyNode {
  constructor(private readonly pet: Pet) {
    super(pet.game, pet.game.engine.animations.figure(pet.config.res), pet.s);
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
