// Runs in a page before its own scripts, and counts from then on what it holds beside them.
declare global {
  interface Window {
    /** Megabytes by what holds them. What nothing holds any more is left out once the browser has collected it. */
    pageMemory?: () => Record<Holder, number>;
  }
}

/**
 * `canvas` is what the player sees, `canvases` are all others: texts are drawn there. `buffers` smooth edges and keep
 * depths. `decoded` are pictures beside those on the graphics card.
 */
export type Holder = 'textures' | 'buffers' | 'canvas' | 'canvases' | 'decoded' | 'sound';

const textures = new Map<WebGLTexture, number>();
/** All smaller copies of a picture together are a third as large. */
const withCopies = new WeakSet<WebGLTexture>();
const buffers = new Map<WebGLRenderbuffer, number>();
const gl = WebGL2RenderingContext.prototype;
const { texImage2D, texStorage2D, generateMipmap, deleteTexture } = gl;
const { renderbufferStorage, renderbufferStorageMultisample, deleteRenderbuffer } = gl;
const present = (context: WebGL2RenderingContext): WebGLTexture | null =>
  context.getParameter(context.TEXTURE_BINDING_2D);
const note = (context: WebGL2RenderingContext, target: number, format: number, width: number, height: number): void => {
  const texture = target === context.TEXTURE_2D && present(context);
  if (texture) textures.set(texture, (format === context.R8 ? 1 : 4) * width * height);
};
const noteBuffer = (context: WebGL2RenderingContext, samples: number, width: number, height: number): void => {
  const buffer = context.getParameter(context.RENDERBUFFER_BINDING);
  if (buffer) buffers.set(buffer, 4 * Math.max(1, samples) * width * height);
};

gl.texImage2D = function (this: WebGL2RenderingContext, ...given: unknown[]) {
  const [target, level, format, wide, high, source] = given as [number, number, number, number, number, ImageBitmap];
  // The short form takes the size from the picture.
  const { width, height } = given.length > 6 ? { width: wide, height: high } : source;
  if (level === 0) note(this, target, format, width, height);
  texImage2D.apply(this, given as never);
} as typeof texImage2D;
gl.texStorage2D = function (target, levels, format, width, height) {
  note(this, target, format, width, height);
  texStorage2D.call(this, target, levels, format, width, height);
};
gl.generateMipmap = function (target) {
  const texture = present(this);
  if (texture && target === this.TEXTURE_2D) withCopies.add(texture);
  generateMipmap.call(this, target);
};
gl.deleteTexture = function (texture) {
  if (texture) textures.delete(texture);
  deleteTexture.call(this, texture);
};
gl.renderbufferStorage = function (target, format, width, height) {
  noteBuffer(this, 1, width, height);
  renderbufferStorage.call(this, target, format, width, height);
};
gl.renderbufferStorageMultisample = function (target, samples, format, width, height) {
  noteBuffer(this, samples, width, height);
  renderbufferStorageMultisample.call(this, target, samples, format, width, height);
};
gl.deleteRenderbuffer = function (buffer) {
  if (buffer) buffers.delete(buffer);
  deleteRenderbuffer.call(this, buffer);
};

/** What a function hands out, as long as anything holds it. */
function watch<Made extends object>(): { add(made: Made): Made; held(): Made[] } {
  const made = new Set<WeakRef<Made>>();
  return {
    add(each) {
      made.add(new WeakRef(each));
      return each;
    },
    held: () => [...made].map((each) => each.deref()).filter((each) => each !== undefined),
  };
}

const decoded = watch<ImageBitmap>();
const decode = window.createImageBitmap;
window.createImageBitmap = async (...given: unknown[]) => decoded.add(await decode.apply(window, given as never));

const canvases = watch<HTMLCanvasElement>();
const { createElement } = Document.prototype;
Document.prototype.createElement = function (this: Document, ...given: unknown[]) {
  const made: HTMLElement = createElement.apply(this, given as never);
  return made instanceof HTMLCanvasElement ? canvases.add(made) : made;
} as typeof createElement;

const sounds = watch<AudioBuffer>();
const { decodeAudioData } = BaseAudioContext.prototype;
BaseAudioContext.prototype.decodeAudioData = async function (...given) {
  return sounds.add(await decodeAudioData.apply(this, given));
};

/** Once a script has looked at its samples, they count among what scripts hold. */
const lookedAt = new WeakSet<AudioBuffer>();
const { getChannelData } = AudioBuffer.prototype;
AudioBuffer.prototype.getChannelData = function (channel) {
  lookedAt.add(this);
  return getChannelData.call(this, channel);
};

const sum = (sizes: readonly number[]): number => sizes.reduce((all, size) => all + size, 0) / 1e6;
const area = ({ width, height }: { width: number; height: number }): number => width * height;
window.pageMemory = () => ({
  textures: sum([...textures].map(([texture, size]) => (withCopies.has(texture) ? (size * 4) / 3 : size))),
  buffers: sum([...buffers.values()]),
  // One picture is drawn while the last one is shown, and a third holds depths.
  canvas: sum([...document.querySelectorAll('canvas')].map((each) => 12 * area(each))),
  canvases: sum(canvases.held().map((each) => (each.isConnected ? 0 : 4 * area(each)))),
  // One that was closed has no size any more.
  decoded: sum(decoded.held().map((each) => 4 * area(each))),
  sound: sum(sounds.held().map((each) => (lookedAt.has(each) ? 0 : 4 * each.length * each.numberOfChannels))),
});
