import type { Area } from '../controls/area';
import { Button } from '../controls/button';
import { Digits } from '../controls/digits';
import { Label } from '../controls/label';
import { Picture } from '../controls/picture';
import type { Controller } from './controller';
import type { Box, Node } from './layout';

/** What pages can change of a part. */
export interface Look {
  readonly hidden?: boolean;
  readonly alpha?: number;
  /** Degrees. */
  readonly angle?: number;
  readonly box?: Box;
  /** Of pictures. */
  readonly src?: string;
  readonly tint?: string;
  /** Of labels, numbers and buttons. */
  readonly text?: string;
}

type Pages = { readonly [controller: string]: readonly { readonly [part: string]: Look | undefined }[] };

/** A part as it is where neither its node nor a page says anything. */
const plain: Required<Look> = { hidden: false, alpha: 1, angle: 0, box: {}, src: 'ui/none', tint: '#ffffff', text: '' };

/** How the parts of a component look on its pages. */
export class Looks {
  /** For each part that pages change, its look without them: only what they change, since the rest is the code's. */
  private readonly own = new Map<string, Look>();

  constructor(
    nodes: ReadonlyMap<string, Node>,
    private readonly pages: Pages,
  ) {
    for (const page of Object.values(pages).flat()) {
      for (const [name, look] of Object.entries(page)) {
        const node = { ...plain, ...(nodes.get(name) as Look) };
        const changed = Object.keys(look!).map((key) => [key, node[key as keyof Look]]);
        this.own.set(name, { ...this.own.get(name), ...Object.fromEntries(changed) });
      }
    }
  }

  /** Shows the present pages, on all parts or on those that one controller changes. */
  show(
    parts: { readonly [name: string]: Area },
    controllers: { readonly [name: string]: Controller },
    turned?: string,
  ): void {
    const all = Object.entries(controllers).map(([name, { page }]) => this.pages[name]![page]);
    for (const [name, own] of this.own) {
      if (turned !== undefined && !this.pages[turned]!.some((page) => page[name])) continue;
      put(parts[name]!, Object.assign({}, own, ...all.map((page) => page?.[name])));
    }
  }
}

function put(part: Area, { hidden, alpha, angle, box, src, tint, text }: Look): void {
  if (hidden !== undefined) part.visible = !hidden;
  if (alpha !== undefined) part.alpha = alpha;
  if (angle !== undefined) part.angle = part.rest.angle = angle;
  if (box) part.moveTo(box);
  if (part instanceof Picture) {
    if (src !== undefined) part.src = src;
    if (tint !== undefined) part.colour = tint;
  }
  if (text !== undefined && (part instanceof Label || part instanceof Digits || part instanceof Button))
    part.text = text;
}
