import { AdditiveBlending, Mesh, PlaneGeometry } from 'three';
import { CustomMaterial, type Surroundings } from './custom-material';
import { glow } from './pictures/glow';

/** There the road has nearly faded into the night. */
const AWAY = 62;

/** The warm light of the town at the end of the road. It bends with the road, and lies over all that is further off. */
export class Haze extends Mesh<PlaneGeometry, CustomMaterial> {
  constructor(surroundings: Surroundings) {
    const look = { texture: glow(), lit: false, transparent: true, fogDensity: 0 };
    super(new PlaneGeometry(200, 17).translate(0, 8.5, 0), new CustomMaterial(surroundings, look));
    this.material.blending = AdditiveBlending;
    this.material.depthWrite = false;
    this.frustumCulled = false;
    this.renderOrder = -4;
  }

  show(x: number, z: number): void {
    this.position.set(x, 0, z - AWAY);
  }
}
