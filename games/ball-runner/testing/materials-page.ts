/*
 * Renders a sheet with a given material on a canvas of 8 by 8 pixels and reads one pixel back. The
 * helpers and materials end up on window, where scripts outside the module can reach them.
 */
import {
  BufferAttribute,
  DataTexture,
  Mesh,
  PerspectiveCamera,
  PlaneGeometry,
  Scene,
  Vector4,
  WebGLRenderer,
} from 'three';
import { CurvedGlitterMaterial, CurvedMaterial } from '../dormant/curved-materials';

const renderer = new WebGLRenderer({ preserveDrawingBuffer: true, premultipliedAlpha: false, alpha: true });
renderer.setSize(8, 8, false);

/** The colour in the middle of a sheet that far away, as the card has drawn it. */
export function drawn(material: CurvedMaterial | CurvedGlitterMaterial, away: number): number[] {
  const sheet = new PlaneGeometry(200, 200);
  // A plane of one segment has four corners, so four zeros give each its value.
  sheet.setAttribute('born', new BufferAttribute(new Float32Array(4), 1));
  const mesh = new Mesh(sheet, material);
  mesh.position.z = -away;
  mesh.frustumCulled = false;
  // Clears to full transparency, so a pixel the sheet leaves untouched reads as four zeros.
  renderer.setClearColor(0, 0);
  renderer.render(new Scene().add(mesh), new PerspectiveCamera(60, 1, 0.1, 200));
  const pixel = new Uint8Array(4);
  const gl = renderer.getContext();
  gl.readPixels(4, 4, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  return [...pixel];
}

export const plain = (alpha = 255): DataTexture => {
  const texture = new DataTexture(new Uint8Array([255, 255, 255, alpha]), 1, 1);
  // Without this flag three does not upload the texture's data.
  texture.needsUpdate = true;
  return texture;
};

Object.assign(window, { CurvedGlitterMaterial, CurvedMaterial, Vector4, drawn, plain });
