import { type Camera, Mesh, PlaneGeometry } from 'three';
import { CustomMaterial, Surroundings } from './custom-material';
import { moon } from './pictures/moon';

const AWAY = 95;
/** A road that climbs this much reaches the moon's light, and then the moon. */
const [LIGHT, MOON] = [8, 36];

/** The moon at the end of the road. It stands still while the road below it swings, and pales where the road hides it. */
export class Sky extends Mesh<PlaneGeometry, CustomMaterial> {
  constructor() {
    const look = { texture: moon(), lit: false, transparent: true, fogDensity: 0 };
    super(new PlaneGeometry(60, 40), new CustomMaterial(new Surroundings(), look));
    this.renderOrder = -1;
    this.material.depthWrite = false;
  }

  show({ position: { x, y, z } }: Camera, climb: number): void {
    this.material.uniforms.opacity!.value = Math.min(1, Math.max(0, (MOON - climb) / (MOON - LIGHT)));
    this.position.set(x - 7, y + 25, z - AWAY);
  }
}
