import { BufferAttribute, BufferGeometry, Mesh } from 'three';
import type { Place } from '../rules/road';
import type { CustomMaterial } from './custom-material';

const HALF_WIDTH = 0.12;
/** What is left of the width at the ribbon's end. */
const END = 0.25;
const HEIGHT = 0.01;
/** Left, middle and right: without a middle the picture would bend where the ribbon narrows. */
const ACROSS = [0, 0.5, 1];

/** The ribbon behind a ball. It lies on the road and fades with its picture, from the ball on. */
export class Trail extends Mesh<BufferGeometry, CustomMaterial> {
  /** How long the ball's places are remembered. */
  lifeMs = 120;
  private places: { readonly x: number; readonly z: number; age: number }[] = [];

  /** `length` is more steps than a place lives. */
  constructor(
    material: CustomMaterial,
    private readonly length = 12,
  ) {
    const geometry = new BufferGeometry();
    geometry.setAttribute('position', new BufferAttribute(new Float32Array(length * 9), 3));
    geometry.setAttribute('normal', new BufferAttribute(new Float32Array(length * 9), 3));
    geometry.setAttribute('uv', new BufferAttribute(new Float32Array(length * 6), 2));
    const strip = [0, 3, 1, 1, 3, 4, 1, 4, 2, 2, 4, 5];
    geometry.setIndex(Array.from({ length: length - 1 }, (_, i) => strip.map((n) => 3 * i + n)).flat());
    super(geometry, material);
    this.frustumCulled = false;
  }

  /** After each step. A ball that is hidden or has leapt leaves no streak. */
  step({ x, z }: Place, ms: number, shown: boolean): void {
    for (const place of this.places) place.age += ms;
    // The last place is a step older: there the picture has faded, and the ribbon has no edge.
    this.places = shown ? this.places.filter(({ age }) => age < this.lifeMs + ms) : [];
    if (shown) this.places.unshift({ x, z, age: 0 });
  }

  /** From where the ball is drawn back to where it was. */
  follow({ x, z }: Place, way: number, stepMs: number): void {
    const { position, uv } = this.geometry.attributes as Record<'position' | 'uv', BufferAttribute>;
    // The latest place lies ahead of where the ball is shown.
    const behind = this.places.slice(1, this.length);
    const points = [{ x, z, age: 0 }, ...behind.map((place) => ({ ...place, age: place.age - (1 - way) * stepMs }))];
    this.visible = points.length > 1;
    for (const [i, point] of points.entries()) {
      const young = 1 - Math.min(1, Math.max(0, point.age / this.lifeMs));
      const width = HALF_WIDTH * (END + (1 - END) * young);
      for (const [column, across] of ACROSS.entries()) {
        position.setXYZ(3 * i + column, point.x + (2 * across - 1) * width, HEIGHT, point.z);
        uv.setXY(3 * i + column, across, young);
      }
    }
    this.geometry.setDrawRange(0, 12 * (points.length - 1));
    position.needsUpdate = uv.needsUpdate = true;
  }
}
