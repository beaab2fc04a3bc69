/*
 * Helps developers look at textures and positions on the stage. The dump methods collect texture
 * sources and pass them to a replaceable save function, which by default downloads a PNG. Outlines
 * are added as children of the sprites they surround, whereas balls and boxes go on the stage root
 * and are kept in a shared list so that they can be hidden together.
 */
import {
  type BitmapFont,
  Cache,
  type Container,
  Graphics,
  type PointData,
  Sprite,
  Texture,
  type TextureSource,
} from 'pixi.js';
import type { Engine } from '#engine/engine';
import { fmt } from '../../shell/fmt';

/** The only letters that aren't drawn for each text anew. */
const DIGITS = 'digits-bitmap';
const OUTLINE = 'outline_dbg';
/** Depth of children that get an outline, too. */
const DEEPEST = 3;
const DUMPED = 2048;

/** Offers a picture as a file. */
export type Save = (picture: TextureSource, width: number, height: number, name: string) => void;

const download: Save = ({ resource }, width, height, name) => {
  // A source without a resource has nothing to draw, so no file is offered.
  if (!resource) return;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(resource as CanvasImageSource, 0, 0, width, height);
  // A click on a link that is never added to the document starts the download.
  Object.assign(document.createElement('a'), { href: canvas.toDataURL('image/png'), download: name }).click();
};

/** For developers: pictures as files, and marks on the stage. */
export class DebugPictures {
  readonly debugMeshList: Graphics[] = [];
  enableSpriteOutline = false;
  private outlineStackIndex = 0;

  constructor(
    private readonly engine: Pick<Engine, 'log' | 'stage'>,
    private readonly debug: { readonly bIsDebug: boolean },
    private readonly save: Save = download,
  ) {}

  /** The pictures of all letters that are drawn once. */
  DumpAllFontAtlasTexture(): void {
    // Until the bitmap font is in the cache there are no pages, and nothing is saved.
    const pages = Cache.has(DIGITS) ? Cache.get<BitmapFont>(DIGITS).pages : [];
    for (const [index, { texture }] of pages.entries()) {
      this.saveTextureToFile(texture.source, texture.width, texture.height, `textAtlas${index}.png`);
    }
  }

  DumpAllActiveTextures(): void {
    // Sprites that share an atlas share its source, so the set leads to one file for each source.
    const sources = new Set<TextureSource>();
    const look = (node: Container): void => {
      // Visibility isn't checked, so hidden sprites on the stage count too.
      if (node instanceof Sprite) sources.add(node.texture.source);
      for (const child of node.children) look(child);
    };
    look(this.engine.stage.root);
    for (const [index, source] of [...sources].entries()) {
      this.engine.log.note(fmt('Dump texture id %s', source.uid));
      // The size passed on is 2048 by 2048 whatever the source measures, and the default save
      // stretches the picture to it.
      this.saveTextureToFile(source, DUMPED, DUMPED, `activeTexture_${index}.png`);
    }
  }

  saveTextureToFile(picture: TextureSource, width: number, height: number, name: string): void {
    this.save(picture, width, height, name);
  }

  /** Green around the whole picture, blue around what is drawn of it. */
  addOutlineSprite(sprite: Container, recursive = false): void {
    // Recursion ends here at a child that isn't a sprite, so sprites below a plain container get
    // no outline. It also keeps the outline itself from being outlined.
    if (!(sprite instanceof Sprite) || sprite.texture === Texture.EMPTY) return;
    const { orig, trim } = sprite.texture;
    // The label finds an earlier outline, which is cleared and redrawn, so repeated calls don't
    // pile up children.
    const known = sprite.getChildByLabel(OUTLINE) as Graphics | null;
    const outline = known ?? sprite.addChild(new Graphics({ label: OUTLINE }));
    // Without a trim the whole picture is drawn, and both rectangles have the same size.
    const { x, y, width, height } = trim ?? orig;
    outline.clear().rect(0, 0, orig.width, orig.height).stroke({ width: 1, color: 0x00ff00 });
    outline.rect(x, y, width, height).stroke({ width: 1, color: 0x0000ff });
    // The index is 0 for the first sprite and rises by one for each level, so outlines reach
    // children, grandchildren and their children, then stop at 3.
    if (!recursive || this.outlineStackIndex >= DEEPEST) return;
    this.outlineStackIndex += 1;
    for (const child of sprite.children) this.addOutlineSprite(child, true);
    this.outlineStackIndex -= 1;
  }

  showDebugBall(
    show: boolean,
    { x, y }: PointData = { x: 0, y: 0 },
    scale = 1,
    _depth = true,
    colour = '#ff0000',
  ): void {
    this.mark(show, (mark) => mark.circle(x, y, scale).fill(colour));
  }

  showDebugBox(show: boolean, a?: PointData, b?: PointData, _depth = true, colour = '#ff0000'): void {
    const [from, to] = [a ?? { x: 0, y: 0 }, b ?? { x: 0, y: 0 }];
    const size = [Math.abs(to.x - from.x), Math.abs(to.y - from.y)] as const;
    // The corners may come in any order: (5, 1) and (2, 4) give a box at (2, 1), 3 wide and 3
    // high. A missing corner counts as (0, 0).
    this.mark(show, (mark) => mark.rect(Math.min(from.x, to.x), Math.min(from.y, to.y), ...size).fill(colour));
  }

  /** Hiding one mark hides them all. */
  private mark(show: boolean, draw: (mark: Graphics) => void): void {
    // Outside debug mode neither showing nor hiding does anything.
    if (!this.debug.bIsDebug) return;
    if (!show) {
      for (const mark of this.debugMeshList) mark.removeFromParent();
      return;
    }
    const mark = new Graphics();
    draw(mark);
    this.debugMeshList.push(mark);
    this.engine.stage.root.addChild(mark);
  }
}
