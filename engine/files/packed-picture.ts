import {
  type Container,
  ExtensionType,
  extensions,
  type GLTextureUploader,
  type GlTexture,
  glUploadImageResource,
  ImageSource,
  Texture,
  type TextureSource,
  type WebGLRenderer,
} from 'pixi.js';

/** Bytes of pictures that stay on the graphics card though nothing has shown them lately. */
const MOST = 48e6;
/** So much stays there for a while: what has just gone from the screen often comes back. */
const MOST_FOR_A_WHILE = 88e6;
const WHILE_MS = 30_000;
/** What has been unpacked is shown soon, if at all. */
const SOON_MS = 1000;

/** Those on the graphics card. */
const onCard = new Set<PackedPicture>();
/** Those that are unpacked for their first drawing, and until when they wait for it. */
const waiting = new Map<PackedPicture, number>();

/**
 * A picture that is unpacked only on the graphics card. Packed it takes a twentieth, and is unpacked once more when the
 * card has lost it or a caller paints with it.
 */
export class PackedPicture extends ImageSource {
  private painters: ((pixels: ImageBitmap) => void)[] = [];
  private unpacking: Promise<void> | undefined;

  constructor(
    private readonly packed: Blob,
    pixels: ImageBitmap,
    resolution: number,
    /** Figures are often shown at half their size or less: without smaller copies their outlines would flicker. */
    autoGenerateMipmaps: boolean,
  ) {
    const [width, height] = [pixels.width / resolution, pixels.height / resolution];
    super({ resource: pixels, width, height, resolution, autoGenerateMipmaps });
    this.uploadMethodId = packedUploader.id;
    this.autoGarbageCollect = false;
    waiting.set(this, performance.now() + SOON_MS);
  }

  get bytes(): number {
    return this.pixelWidth * this.pixelHeight * (this.autoGenerateMipmaps ? 16 / 3 : 4);
  }

  /** Neither on the graphics card nor on its way there. */
  get isAway(): boolean {
    return !onCard.has(this) && (this.resource as ImageBitmap).width === 0;
  }

  /** Lends its pixels: at once while they wait for their first drawing, else a moment later. */
  paint(painter: (pixels: ImageBitmap) => void): void {
    const here = this.resource as ImageBitmap;
    if (here.width > 0) {
      painter(here);
      return;
    }
    // Callers that ask meanwhile share them.
    this.painters.push(painter);
    if (this.painters.length > 1) return;
    void createImageBitmap(this.packed).then((pixels) => {
      for (const each of this.painters.splice(0)) each(pixels);
      pixels.close();
    });
  }

  /** For the graphics card, which closes the pixels. Callers that ask meanwhile wait for the same ones. */
  unpack(): Promise<void> {
    this.unpacking ??= this.bring().finally(() => {
      this.unpacking = undefined;
    });
    return this.unpacking;
  }

  private async bring(): Promise<void> {
    const pixels = await createImageBitmap(this.packed);
    if (this.destroyed) {
      pixels.close();
      return;
    }
    this.resource = pixels;
    waiting.set(this, performance.now() + SOON_MS);
    this.update();
  }
}

const packedUploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'packed' },
  id: 'packed',
  upload(source, texture: GlTexture, gl, version) {
    const picture = source as PackedPicture;
    const pixels = picture.resource as ImageBitmap;
    // A closed one has no size.
    if (pixels.width > 0) {
      glUploadImageResource.upload(picture, texture, gl, version);
      pixels.close();
      waiting.delete(picture);
      onCard.add(picture);
      return;
    }
    const { pixelWidth, pixelHeight } = picture;
    const { target, internalFormat, format, type } = texture;
    gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
    texture.width = pixelWidth;
    texture.height = pixelHeight;
    void picture.unpack();
  },
};
extensions.add(packedUploader);

/** Packs again what was unpacked some time before `now` and has not been drawn: most pictures come long before they are seen. */
export function packUnseen(now: number): void {
  for (const [picture, end] of waiting) {
    if (end > now) continue;
    waiting.delete(picture);
    if (!picture.destroyed) (picture.resource as ImageBitmap).close();
  }
}

/** After a drawing at the time `now`: lets go of what has not been shown for longest, if the card holds too much. */
export function relieveCard(now: number): void {
  let held = 0;
  for (const picture of onCard) {
    if (picture.destroyed) onCard.delete(picture);
    else held += picture.bytes;
  }
  if (held <= MOST) return;
  for (const picture of [...onCard].sort((a, b) => a._gcLastUsed - b._gcLastUsed)) {
    const since = now - picture._gcLastUsed;
    if (held <= (since < WHILE_MS ? MOST_FOR_A_WHILE : MOST) || since <= 0) return;
    picture.unload();
    onCard.delete(picture);
    held -= picture.bytes;
  }
}

/** Resolves once the pixels are at hand: where the card has let go of them, it would show a gap until then. */
export async function unpacked(source: TextureSource): Promise<void> {
  if (source instanceof PackedPicture && source.isAway) await source.unpack();
}

/** All that these nodes show. */
function picturesIn(nodes: readonly Container[]): Set<PackedPicture> {
  const found = new Set<PackedPicture>();
  const look = (node: Container): void => {
    if (!node.visible) return;
    const { source } = ('texture' in node && node.texture instanceof Texture && node.texture) || {};
    if (source instanceof PackedPicture) found.add(source);
    node.children.forEach(look);
  };
  nodes.forEach(look);
  return found;
}

/** Treats the pictures of these nodes as if they were drawn: once the nodes are, nothing is missing. */
export function keepOnCard(nodes: readonly Container[], { texture }: WebGLRenderer): void {
  for (const picture of picturesIn(nodes)) texture.initSource(picture);
}

/** Unpacks what these nodes show and the card has let go of; the rest stays there. Null when it has all of it. */
export function bringBack(nodes: readonly Container[]): Promise<unknown> | null {
  const pictures = [...picturesIn(nodes)];
  const away = pictures.filter(({ isAway }) => isAway);
  // As if they had been drawn by then.
  for (const picture of pictures) picture._gcLastUsed = performance.now() + SOON_MS;
  return away.length > 0 ? Promise.allSettled(away.map((picture) => picture.unpack())) : null;
}
