import { Rectangle, Texture } from 'pixi.js';

/** One picture of a sheet: where it lies there, and within the drawing that was cut to it. */
interface Frame {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  readonly offX: number;
  readonly offY: number;
  readonly sourceW: number;
  readonly sourceH: number;
  /** The middle that stretches: left, top, width and height. */
  readonly scale9grid?: string;
}

interface Sheet {
  readonly file?: string;
  readonly frames?: Readonly<Record<string, Frame>>;
}

const named = (file: string): string => file.replace(/\.(png|json)$/, '_$1');

/** Downloaded pictures and sheets, by the names under which the game looks for them: "imgs_png", "imgs_json". */
export class Resources {
  readonly pictures = new Map<string, Texture>();
  readonly sheets = new Map<string, ReadonlyMap<string, Texture>>();

  _CachePNG(file: string, picture: Texture): void {
    this.pictures.set(named(file), picture);
  }

  /** False when the text can't be read. A sheet without its picture is left out. */
  _CacheJson(file: string, text: string): boolean {
    let sheet: Sheet | null;
    try {
      sheet = JSON.parse(text) as Sheet | null;
    } catch {
      return false;
    }
    const picture = sheet?.file && this.pictures.get(named(sheet.file));
    if (picture) this.sheets.set(named(file), this.JSON2SHEET(sheet!, picture));
    return true;
  }

  private JSON2SHEET({ file = '', frames = {} }: Sheet, { source }: Texture): ReadonlyMap<string, Texture> {
    // Backgrounds lose a pixel on each side, where their neighbours would shine through.
    const edge = file.startsWith('bg') ? 1 : 0;
    const cut = ({ h, offX, offY, scale9grid, sourceH, sourceW, w, x, y }: Frame): Texture => {
      const [wide, fullWide] = [w - 2 * edge, sourceW - 2 * edge];
      const [left, top, middleW, middleH] = (scale9grid ?? '').split(',').map((number) => Number.parseInt(number, 10));
      return new Texture({
        source,
        frame: new Rectangle(x + edge, y, wide, h),
        orig: new Rectangle(0, 0, fullWide, sourceH),
        trim: new Rectangle(offX, offY, wide, h),
        ...(scale9grid && {
          defaultBorders: {
            left: left!,
            top: top!,
            right: fullWide - left! - middleW!,
            bottom: sourceH - top! - middleH!,
          },
        }),
      });
    };
    return new Map(Object.entries(frames).map(([name, frame]) => [name, cut(frame)]));
  }
}
