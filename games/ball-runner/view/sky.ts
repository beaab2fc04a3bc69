import { Mesh, type PerspectiveCamera, PlaneGeometry } from 'three';
import { CustomMaterial, Surroundings } from './custom-material';
import { moon } from './pictures/moon';

const AWAY = 95;
/** How steeply one looks up to the lower edge of the moon's light, and to that of the moon. */
const [LIGHT, MOON] = [0.07, 0.21];

/** The moon at the end of the road. It stands still while the road below it swings, and pales where the road hides it. */
export class Sky extends Mesh<PlaneGeometry, CustomMaterial> {
  constructor() {
    const look = { texture: moon(), lit: false, transparent: true, fogDensity: 0 };
    super(new PlaneGeometry(60, 40), new CustomMaterial(new Surroundings(), look));
    this.renderOrder = -5;
    this.material.depthWrite = false;
  }

  /** `climb` is how far the end of the road is lifted, in half screens. */
  show({ position: { x, y, z }, fov }: PerspectiveCamera, climb: number): void {
    const steep = climb * Math.tan((fov * Math.PI) / 360);
    this.material.uniforms.opacity!.value = Math.min(1, Math.max(0, (MOON - steep) / (MOON - LIGHT)));
    this.position.set(x - 7, y + 25, z - AWAY);
  }
}
