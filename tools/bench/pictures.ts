// Runs in a page before its own scripts, and counts its pictures from then on.
declare global {
  interface Window {
    /** Megabytes that pictures hold: on the graphics card, and decoded beside it. */
    pictureMemory?: () => { card: number; decoded: number };
  }
}

const card = new Map<WebGLTexture, number>();
/** All smaller copies of a picture together are a third as large. */
const withCopies = new WeakSet<WebGLTexture>();
const decoded = new Set<WeakRef<ImageBitmap>>();
const gl = WebGL2RenderingContext.prototype;
const { texImage2D, texStorage2D, generateMipmap, deleteTexture } = gl;
const present = (context: WebGL2RenderingContext): WebGLTexture | null =>
  context.getParameter(context.TEXTURE_BINDING_2D);
const note = (context: WebGL2RenderingContext, target: number, width: number, height: number): void => {
  const texture = target === context.TEXTURE_2D && present(context);
  if (texture) card.set(texture, 4 * width * height);
};

gl.texImage2D = function (this: WebGL2RenderingContext, ...given: unknown[]) {
  const [target, level, , wide, high, source] = given as [number, number, number, number, number, ImageBitmap];
  // The short form takes the size from the picture.
  const { width, height } = given.length > 6 ? { width: wide, height: high } : source;
  if (level === 0) note(this, target, width, height);
  texImage2D.apply(this, given as never);
} as typeof texImage2D;
gl.texStorage2D = function (target, levels, format, width, height) {
  note(this, target, width, height);
  texStorage2D.call(this, target, levels, format, width, height);
};
gl.generateMipmap = function (target) {
  const texture = present(this);
  if (texture && target === this.TEXTURE_2D) withCopies.add(texture);
  generateMipmap.call(this, target);
};
gl.deleteTexture = function (texture) {
  if (texture) card.delete(texture);
  deleteTexture.call(this, texture);
};

const decode = window.createImageBitmap;
window.createImageBitmap = async (...given: unknown[]) => {
  const picture: ImageBitmap = await decode.apply(window, given as never);
  decoded.add(new WeakRef(picture));
  return picture;
};

const sum = (sizes: readonly number[]): number => sizes.reduce((all, size) => all + size, 0) / 1e6;
window.pictureMemory = () => ({
  card: sum([...card].map(([texture, size]) => (withCopies.has(texture) ? (size * 4) / 3 : size))),
  // One that was closed has no size any more.
  decoded: sum([...decoded].map((each) => 4 * (each.deref()?.width ?? 0) * (each.deref()?.height ?? 0))),
});

export {};
