import type { Clip, Key } from '#engine/figures/clip';
import type { Bone, Rig, RigPoint } from '#engine/figures/rig';
import { readTrack } from '#engine/figures/track';
import type { Svg } from '../draw';
import type { FigurePart, Puppet } from './parts';

const two = (n: number): number => +n.toFixed(2);

/** The rig of a drawn figure, as the game reads it. `picture` tells under which name a part's drawing is packed. */
export function rigOf(
  { hip, parts }: Puppet,
  picture: (part: FigurePart) => string = ({ name }) => name,
  points?: Readonly<Record<string, RigPoint>>,
): Rig {
  const bones: Bone[] = [{ name: 'hip', x: 0, y: -hip }];
  const add = (name: string): void => {
    if (bones.some((bone) => bone.name === name)) return;
    const part = parts.find(({ bone }) => bone === name);
    if (!part) throw new Error(`No part stands on the bone ${name}`);
    const { parent, x, y } = part;
    if (parent) add(parent);
    bones.push({ name, ...(parent && { parent }), x: two(x), y: two(y) });
  };
  for (const { bone } of parts) add(bone);
  return {
    bones,
    parts: parts.map((part) => ({ name: part.name, bone: part.bone, picture: picture(part) })),
    ...(points && { points }),
  };
}

/** How a bone stands: degrees, shift, stretch, alpha. */
function standAt(track: readonly Key[] | undefined, time: number, loop = false): number[] {
  const values: number[] = [];
  readTrack(track, time, loop, values);
  return values;
}

/** How the bones of a figure stand: degrees, or degrees with a shift. */
export type Angles<B extends string> = Readonly<
  Partial<Record<B | 'hip', number | readonly [degrees: number, dx: number, dy: number]>>
>;

function assemble(figure: Puppet, standing: (bone: string) => readonly number[]): Svg {
  const { bones } = rigOf(figure);
  const place = (name: string): string => {
    const { parent, x, y } = bones.find((bone) => bone.name === name)!;
    const [degrees = 0, dx = 0, dy = 0, sx = 1, sy = 1] = standing(name);
    const stretch = sx === 1 && sy === 1 ? '' : `scale(${two(sx)} ${two(sy)})`;
    return `${parent ? place(parent) : ''}translate(${two(x + dx)} ${two(y + dy)})rotate(${two(degrees)})${stretch}`;
  };
  const draw = ({ bone, svg }: FigurePart): Svg => {
    const [, , , , , alpha = 1] = standing(bone);
    if (alpha <= 0) return '';
    return `<g transform="${place(bone)}"${alpha < 1 ? ` opacity="${two(alpha)}"` : ''}>${svg}</g>`;
  };
  return figure.parts.map(draw).join('');
}

/** A figure drawn in one piece, standing as told. */
export const pose = <B extends string>(figure: Puppet<B>, angles?: Angles<B>): Svg =>
  assemble(figure, (bone) => [angles?.[bone as B] ?? 0].flat());

/** A figure drawn in one piece at a moment of a clip, from 0 to 1. */
export const frame = (figure: Puppet, clip: Clip, moment: number): Svg =>
  assemble(figure, (bone) => standAt(clip.tracks[bone], moment, clip.loop));

/**
 * The clip with the height of the hips worked out from the legs, so that one sole always stands on the ground.
 * It is done once and here: the game solves nothing.
 */
export function grounded(figure: Puppet, clip: Clip, steps = 12): Clip {
  const { bones } = rigOf(figure);
  // Standing straight, the far leg reaches just to the ground.
  const leg = ['legB', 'footB'].reduce((sum, name) => sum + bones.find((bone) => bone.name === name)!.y, 0);
  const sole = figure.hip - leg;
  const hip = Array.from({ length: clip.loop ? steps : steps + 1 }, (_, i): Key => {
    const time = i / steps;
    /** How deep a point of a foot lies below the hips. */
    const depth = (name: string, x: number, y: number): number => {
      if (name === 'hip') return y;
      const bone = bones.find((other) => other.name === name)!;
      const [degrees = 0, dx = 0, dy = 0] = standAt(clip.tracks[name], time, clip.loop);
      const angle = (degrees * Math.PI) / 180;
      const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
      return depth(bone.parent!, x * cos - y * sin + bone.x + dx, x * sin + y * cos + bone.y + dy);
    };
    const lowest = Math.max(
      ...['footB', 'footF'].flatMap((foot) => [-24, 14].map((x) => depth(foot, (x * sole) / 28, sole))),
    );
    const [degrees = 0, dx = 0] = standAt(clip.tracks.hip, time, clip.loop);
    return [+time.toFixed(3), two(degrees), two(dx), two(figure.hip - lowest)];
  });
  return { ...clip, tracks: { ...clip.tracks, hip } };
}
