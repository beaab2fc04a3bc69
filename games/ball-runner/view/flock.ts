import { type BufferGeometry, Color, InstancedMesh, Matrix4, Vector3 } from 'three';
import type { Colour } from '../rules/colour';
import type { CustomMaterial } from './custom-material';

const matrix = new Matrix4();
const scale = new Vector3();
const tint = new Color();

/** Many things of one shape, drawn at once. Each drawing begins with none and puts them in their places. */
export class Flock extends InstancedMesh<BufferGeometry, CustomMaterial> {
  constructor(
    geometry: BufferGeometry,
    material: CustomMaterial,
    private readonly most: number,
  ) {
    super(geometry, material, most);
    // The bend brings back what would be off screen on a straight road.
    this.frustumCulled = false;
    this.setColorAt(0, tint.setRGB(1, 1, 1));
    this.clear();
  }

  override clear(): this {
    this.count = 0;
    return this;
  }

  put(x: number, y: number, z: number, colour?: Colour, size = 1, turn = 0): void {
    if (this.count === this.most) return;
    matrix.makeRotationY(turn).scale(scale.setScalar(size)).setPosition(x, y, z);
    this.setMatrixAt(this.count, matrix);
    const { r, g, b } = colour ?? { r: 1, g: 1, b: 1 };
    this.setColorAt(this.count, tint.setRGB(r, g, b));
    this.count += 1;
  }

  send(): void {
    this.instanceMatrix.needsUpdate = true;
    this.instanceColor!.needsUpdate = true;
  }
}
