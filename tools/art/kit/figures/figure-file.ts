import type { Clip } from '#engine/figures/clip';
import type { Bounds, RigPoint } from '#engine/figures/rig';
import type { FigureFile } from '#engine/files/figure-file';
import { cached } from '../cache';
import type { Svg } from '../draw';
import { painted, render } from '../render';
import type { Puppet } from './parts';
import { frame, pose, rigOf } from './rig';

/** A figure with all that it can do. Its first clip shows how it stands. */
export interface Actor {
  readonly puppet: Puppet;
  readonly clips: Readonly<Record<string, Clip>>;
  /** Places that ride on a bone, such as the muzzle. */
  readonly points?: Readonly<Record<string, RigPoint>>;
}
type Actors = Readonly<Record<string, Actor>>;

/** The drawings of all parts as `<figure>/<part>`; an equal one that came before is used again. */
export function partPictures(actors: Actors): { pictures: Record<string, Svg>; nameOf: (part: Svg) => string } {
  const names = new Map<Svg, string>();
  for (const [figure, { puppet }] of Object.entries(actors)) {
    for (const { name, svg } of puppet.parts) if (!names.has(svg)) names.set(svg, `${figure}/${name}`);
  }
  return {
    pictures: Object.fromEntries([...names].map(([svg, name]) => [name, svg])),
    nameOf: (part) => names.get(part)!,
  };
}

/** The room that a figure takes when it stands; glow and shadow don't count. */
async function boundsOf({ puppet, clips }: Actor): Promise<Bounds> {
  const first = Object.values(clips)[0];
  const standing = first ? frame(puppet, first, 0) : pose(puppet);
  return cached(`bounds ${standing}`, async () => {
    const image = await render(standing, 0.5);
    const edges = painted(image, 120)!;
    return {
      x: Math.round(image.x + edges.left * 2),
      y: Math.round(image.y + edges.top * 2),
      width: (edges.right - edges.left) * 2,
      height: (edges.bottom - edges.top) * 2,
    };
  });
}

/** Rigs and clips as the game reads them. Figures that move alike share their clips. */
export async function figureFile(actors: Actors): Promise<FigureFile> {
  const { nameOf } = partPictures(actors);
  const sets = new Map<string, string>();
  const figures: [string, FigureFile['figures'][string]][] = [];
  for (const [name, actor] of Object.entries(actors)) {
    const { puppet, clips, points } = actor;
    const text = JSON.stringify(clips);
    if (!sets.has(text)) sets.set(text, name);
    const rig = rigOf(puppet, ({ svg }) => nameOf(svg), points);
    figures.push([name, { rig, bounds: await boundsOf(actor), clips: sets.get(text)! }]);
  }
  return {
    clips: Object.fromEntries([...sets].map(([text, name]) => [name, JSON.parse(text)])),
    figures: Object.fromEntries(figures),
  };
}
