import type { Picture } from '#engine/controls/picture';

/** Shows another picture as large as its frame allows, in the middle and never stretched. */
export function showWhole(picture: Picture, name: string, wide: number, high: number): void {
  picture.src = name;
  const { width, height } = picture.texture;
  const scale = Math.min(wide / width, high / height);
  picture.fit(width * scale, height * scale);
  picture.position.set(wide / 2, high / 2);
}
