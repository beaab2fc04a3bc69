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
import { Signal } from '#engine/signal';

/**
 * Lets three.js draw with the graphics context that PixiJS has. Each of them remembers what it has set there, so each
 * is told to look anew when it takes over.
 */
export class ThreeStage {
  readonly three: WebGLRenderer;
  /** The browser had taken the context away and has given it back: what was drawn into textures is lost. */
  readonly restored = new Signal<[]>();

  constructor(readonly pixi: PixiRenderer) {
    const canvas = pixi.canvas as HTMLCanvasElement;
    // Colours are shown as they are given.
    ColorManagement.enabled = false;
    // The two hear of a restored context in the order in which they came, and this has to happen between them.
    canvas.addEventListener('webglcontextrestored', () => this.clearFlags());
    this.clearFlags();
    this.three = new WebGLRenderer({ canvas, context: pixi.gl });
    this.three.outputColorSpace = LinearSRGBColorSpace;
    this.three.toneMapping = NoToneMapping;
    pixi.resetState();
    canvas.addEventListener('webglcontextrestored', () => {
      pixi.resetState();
      this.restored.send();
    });
  }

  /** PixiJS leaves them set, and three.js would fail to make its first textures. */
  private clearFlags(): void {
    const { gl } = this.pixi;
    gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, false);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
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
