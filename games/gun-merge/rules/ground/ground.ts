import { Container, Sprite } from 'pixi.js';
import { bringBack } from '#engine/files/packed-picture';
import { LatePictures } from '#kit/pictures/late-pictures';
import type { Placed, Point } from '../../tables/records';
import type { GameManager } from '../game-manager';
import { Blocks } from './blocks';

/** The hero is shown this far above the middle of the stage. */
const HERO_ABOVE_MIDDLE = 100;
/** Steps from one tremor to the next: a rain of bombs mustn't make players sick. */
const TREMOR_EVERY = 30;

/** The battlefield: its pictures, where one can walk, where enemies can appear, and the camera over it. */
export class Ground extends Blocks {
  /** Carries everything that belongs to the battle. Places are in its pixels unless said otherwise. */
  readonly map = new Container({ label: 'map', isRenderGroup: true, sortableChildren: true, eventMode: 'none' });
  /** Lies over the map and doesn't move with it. */
  readonly tips = new Container({ label: 'tips', eventMode: 'none' });
  /** Holds the map and trembles: where things are on the stage depends on the map alone. */
  private readonly scene = new Container({ label: 'scene', eventMode: 'none' });
  /** Whose map it is. */
  private stage = 0;
  private shakenAt = Number.NEGATIVE_INFINITY;
  private mapSprites: Sprite[] = [];
  private mapObjs: Sprite[] = [];
  private readonly latePictures: LatePictures;
  /** Those of other maps that may still be in memory. */
  private pictures: readonly string[] = [];

  constructor(private readonly game: GameManager) {
    super();
    this.latePictures = new LatePictures(game.engine);
    const { stage, between } = game.engine;
    stage.root.addChildAt(this.scene, 0);
    this.scene.addChild(this.map);
    stage.root.addChildAt(this.tips, 1);
    stage.resized.on(this, () => this.follow());
    between.add(this.map);
  }

  /** Builds the map of a stage and puts the hero on it. */
  setMap(stage: number): void {
    const { map: tables } = this.game.tables;
    const id = tables.clamMapId(stage);
    // A map without blocking polygons borrows those of the first one, and the objects that belong to them.
    const blockId = tables.getConfigBlock(id) ? id : 1;

    const before = [...this.mapSprites, ...this.mapObjs];
    void this.latePictures.need(this.picturesOf(stage));
    this.mapSprites = (tables.getConfigMap(id)?.maps ?? []).map((piece) =>
      this.add(`map/${piece.name}.webp`, piece, piece.zOrder),
    );
    this.mapObjs = (tables.getConfigTile(blockId)?.tiles ?? []).map((tile) =>
      this.add(`map/${tile.name}.png`, tile, tile.y),
    );
    this.blockInfoArray = [];
    for (const block of tables.getConfigBlock(blockId)?.blocks ?? []) this.addBlockInfo(block);
    this.game.hero.standAt(0, -HERO_ABOVE_MIDDLE);
    this.follow();
    this.stage = stage;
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

  /** Fetches the pictures of a stage's map before it is needed. */
  preload(stage: number): void {
    void this.latePictures.load(this.picturesOf(stage));
  }

  private picturesOf(stage: number): string[] {
    const { map } = this.game.tables;
    const id = map.clamMapId(stage);
    const tiles = map.getConfigTile(map.getConfigBlock(id) ? id : 1)?.tiles ?? [];
    return [...new Set([...map.getMapImageList(id), ...tiles.map(({ name }) => `map/${name}.png`)])];
  }

  /** A map takes some 30 MB. */
  private keepOnly(pictures: readonly string[]): void {
    this.game.engine.files.forget(this.pictures.filter((name) => !pictures.includes(name)));
    this.pictures = [...new Set([...this.pictures, ...pictures])];
  }

  /** Moves the map under the camera, so that the hero keeps its place on the screen. */
  follow(): void {
    const { stage } = this.game.engine;
    const { x, y } = this.game.hero.role;
    this.map.position.set(stage.width / 2 - x, stage.height / 2 - HERO_ABOVE_MIDDLE - y);
  }

  /** A blow that the player feels. */
  shake(movement: 'quake' | 'jolt'): void {
    const { motion, steps } = this.game.engine;
    if (this.game.gameStatus === 0 || steps - this.shakenAt < TREMOR_EVERY) return;
    this.shakenAt = steps;
    motion.play(movement, { scene: this.scene });
  }

  /** A place on the stage as a place on the map. */
  fromStage(x: number, y: number): Point {
    return { x: x - this.map.x, y: y - this.map.y };
  }

  /** A free place at this distance from the hero; a blocked one where there is no other. */
  getRandomPointAroundRole(radius: number): Point {
    const { x, y } = this.game.hero.role;
    const start = this.game.engine.random() * 2 * Math.PI;
    const at = (turn: number): Point => ({
      x: x + radius * Math.cos(start + turn),
      y: y + radius * Math.sin(start + turn),
    });
    for (let turn = 0; turn <= 2 * Math.PI; turn += 0.1) {
      const point = at(turn);
      if (!this.isPointInBlockArea(point.x, point.y)) return point;
    }
    return at(2 * Math.PI);
  }

  /** A place at an edge of the screen, moved outwards past any obstacle. Margins below 0 lie inside the screen. */
  getRandomPointAroundStage(sideMargin: number, bottomMargin: number, topMargin: number): Point {
    const { random, stage } = this.game.engine;
    const { width, height } = stage;
    const side = this.game.randomInteger(0, 3);
    const along = random() * (side % 2 === 0 ? height : width);
    const edges = [
      { x: -sideMargin, y: along, outX: -10, outY: 0 },
      { x: along, y: -topMargin, outX: 0, outY: -10 },
      { x: width + sideMargin, y: along, outX: 10, outY: 0 },
      { x: along, y: height + bottomMargin, outX: 0, outY: 10 },
    ];
    const { x, y, outX, outY } = edges[side]!;
    const point = this.fromStage(x, y);
    while (this.isPointInBlockArea(point.x, point.y, true)) {
      point.x += outX;
      point.y += outY;
    }
    return point;
  }

  private add(name: string, { x, y, pivotX, pivotY, sx, sy }: Placed, zIndex: number): Sprite {
    const sprite = new Sprite({ texture: this.game.engine.files.picture(name), anchor: { x: 0, y: 0 } });
    sprite.pivot.set(pivotX, pivotY);
    sprite.position.set(x, y);
    sprite.scale.set(sx, sy);
    sprite.zIndex = zIndex;
    return this.map.addChild(sprite);
  }
}
