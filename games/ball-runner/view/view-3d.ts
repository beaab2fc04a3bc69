import { ExternalSource, type Renderer, Sprite, Texture } from 'pixi.js';
import { type Camera, type Scene, WebGLRenderTarget } from 'three';
import type { Stage } from '#engine/stage/stage';
import type { ThreeStage } from './three-stage';

/** Smooths the edges of all that is drawn. Each sample of a pixel holds a colour and a depth. */
const SAMPLES = 2;
/** So on the finest screens 3D is drawn no finer than this. */
const FINEST = 2;

/** How many pixels are drawn for each unit of the stage. */
export const finenessOf = ({ resolution }: Renderer, { scale }: Stage): number => Math.min(FINEST, resolution) * scale;

/** A 3D scene as a picture in PixiJS's tree: it can be moved, faded, masked and covered like any other. */
export class View3D extends Sprite {
  private target = new WebGLRenderTarget(1, 1, { samples: SAMPLES });
  private readonly source: ExternalSource;

  constructor(
    private readonly stage: ThreeStage,
    readonly scene: Scene,
    readonly camera: Camera,
  ) {
    const source = new ExternalSource({ renderer: stage.pixi });
    source.alphaMode = 'premultiplied-alpha';
    super(new Texture({ source, dynamic: true }));
    this.source = source;
    this.eventMode = 'none';
    stage.restored.on(this, () => {
      // The old one is gone with its context.
      this.target = new WebGLRenderTarget(this.target.width, this.target.height, { samples: SAMPLES });
      this.renew();
    });
  }

  /** The size on the stage, and how many pixels are drawn for each of its units. */
  fit(width: number, height: number, sharpness: number): void {
    const [wide, high] = [Math.round(width * sharpness), Math.round(height * sharpness)];
    if (this.target.width !== wide || this.target.height !== high) this.target.setSize(wide, high);
    this.renew();
    // The graphics card counts rows from below.
    this.scale.set(width / wide, -height / high);
    this.y = height;
  }

  /** Makes the texture that both sides share. */
  private renew(): void {
    const { three } = this.stage;
    this.stage.use(() => three.initRenderTarget(this.target));
    const texture: WebGLTexture = Reflect.get(three.properties.get(this.target.texture) as object, '__webglTexture');
    this.source.updateGPUTexture(texture, this.target.width, this.target.height);
    this.texture.update();
  }

  /** To be called before PixiJS draws the frame. A hidden view is not drawn. */
  draw(): void {
    for (let node: Sprite['parent'] = this; node; node = node.parent) if (!node.visible || !node.renderable) return;
    this.stage.draw(this.scene, this.camera, this.target);
  }

  override destroy(): void {
    this.stage.restored.off(this);
    this.target.dispose();
    super.destroy({ texture: true, textureSource: true });
  }
}
