import type { WebGLRenderer as PixiRenderer } from 'pixi.js';
import {
  type Camera,
  ColorManagement,
  LinearSRGBColorSpace,
  NoToneMapping,
  type Scene,
  WebGLRenderer,
  type WebGLRenderTarget,
} from 'three';

/**
 * Lets three.js draw with the graphics context that PixiJS has. Each of them remembers what it has set there, so each
 * is told to look anew when it takes over.
 */
export class ThreeStage {
  readonly three: WebGLRenderer;

  constructor(readonly pixi: PixiRenderer) {
    const { gl } = pixi;
    // Flags that PixiJS leaves set; three.js would fail to make its first textures.
    gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, false);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
    // Colours are shown as they are given.
    ColorManagement.enabled = false;
    this.three = new WebGLRenderer({ canvas: pixi.canvas as HTMLCanvasElement, context: gl });
    this.three.outputColorSpace = LinearSRGBColorSpace;
    this.three.toneMapping = NoToneMapping;
    this.pixi.resetState();
  }

  /** Runs something that needs three.js's hand on the context. */
  use(work: (three: WebGLRenderer) => void): void {
    this.three.resetState();
    work(this.three);
    this.three.setRenderTarget(null);
    this.pixi.resetState();
  }

  draw(scene: Scene, camera: Camera, target: WebGLRenderTarget): void {
    this.use((three) => {
      three.setRenderTarget(target);
      three.render(scene, camera);
    });
  }
}
