import { Sprite } from 'pixi.js';
import { bringBack } from '#engine/files/packed-picture';
import { LatePictures } from '#kit/pictures/late-pictures';
import type { MapPiece, MapTile } from '../tables/records';
import type { Scene } from './scene';

/** The pictures of the ground and of what stands on it, under a camera that follows the hero. */
export class GroundView {
  private stage = 0;
  /** The stage whose pictures were fetched ahead. */
  private next = 0;
  private mapSprites: readonly Sprite[] = [];
  private mapObjs: readonly Sprite[] = [];
  private readonly latePictures: LatePictures;
  /** Those of other maps that may still be in memory. */
  private pictures: readonly string[] = [];

  constructor(private readonly scene: Scene) {
    const { engine } = scene;
    this.latePictures = new LatePictures(engine);
    engine.stage.resized.on(this, () => this.follow());
  }

  update(): void {
    const { ground, gameStatus } = this.scene.game;
    const { stage } = ground;
    if (stage !== this.stage) this.show(stage);
    if (gameStatus === 1 && this.next !== stage + 1) {
      this.next = stage + 1;
      this.preload(this.next);
    }
    this.follow();
  }

  /** Fetches the pictures of a stage's map before it is needed. */
  preload(stage: number): void {
    void this.latePictures.load(this.picturesOf(stage));
  }

  private follow(): void {
    this.scene.map.position.copyFrom(this.scene.game.ground.origin);
  }

  private show(stage: number): void {
    const { map } = this.scene.game.tables;
    const before = [...this.mapSprites, ...this.mapObjs];
    this.stage = stage;
    void this.latePictures.need(this.picturesOf(stage));
    this.mapSprites = (map.getConfigMap(map.clamMapId(stage))?.maps ?? []).map((piece) =>
      this.add(`map/${piece.name}.webp`, piece, piece.zOrder),
    );
    this.mapObjs = (map.getConfigTile(map.getBlockId(stage))?.tiles ?? []).map((tile) =>
      this.add(`map/${tile.name}.png`, tile, tile.y),
    );
    this.replace(before, [...this.mapSprites, ...this.mapObjs]);
  }

  /** The ground before stays in sight until all of the new one can be shown: between them lies only the dark. */
  private replace(before: readonly Sprite[], now: readonly Sprite[]): void {
    const { stage } = this;
    const change = (): void => {
      for (const sprite of before) sprite.destroy();
      // Another map may be on its way already.
      if (this.stage !== stage) return;
      for (const sprite of now) if (!sprite.destroyed) sprite.renderable = true;
      this.keepOnly([...this.picturesOf(stage), ...this.picturesOf(stage + 1)]);
    };
    const coming = before.length > 0 ? bringBack(now) : null;
    if (!coming) {
      change();
      return;
    }
    for (const sprite of now) sprite.renderable = false;
    void coming.then(change);
  }

  private picturesOf(stage: number): string[] {
    const { map } = this.scene.game.tables;
    const tiles = map.getConfigTile(map.getBlockId(stage))?.tiles ?? [];
    return [...new Set([...map.getMapImageList(map.clamMapId(stage)), ...tiles.map(({ name }) => `map/${name}.png`)])];
  }

  /** A map takes some 30 MB. */
  private keepOnly(pictures: readonly string[]): void {
    this.scene.engine.files.forget(this.pictures.filter((name) => !pictures.includes(name)));
    this.pictures = [...new Set([...this.pictures, ...pictures])];
  }

  private add(name: string, { x, y, pivotX, pivotY, sx, sy }: MapPiece | MapTile, zIndex: number): Sprite {
    const sprite = new Sprite({ texture: this.scene.engine.files.picture(name), anchor: { x: 0, y: 0 }, zIndex });
    sprite.pivot.set(pivotX, pivotY);
    sprite.position.set(x, y);
    sprite.scale.set(sx, sy);
    return this.scene.map.addChild(sprite);
  }
}
