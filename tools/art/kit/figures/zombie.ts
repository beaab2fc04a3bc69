/*
 * Builds the puppet of a two-legged figure from one row. Missing measures are filled in first,
 * then the row's clothes are asked for with the final `turn`, and the body drawings are made from
 * the completed row. The list at the end joins both, ordered from back to front.
 */
import { at, flip, ramp, soft } from '../draw';
import { foot, foreArm, leg, torso, upperArm } from './body';
import { head, jaw } from './head';
import type { Body, Look } from './look';
import { type BodyBone, type Puppet, puppet } from './parts';

/** All parts of one zombie, from its row. */
export function zombie(look: Look): Puppet<BodyBone> {
  // The row is spread last, so its values win over these defaults.
  const o: Body = { turn: 1, w: 30, h: 62, hip: 59, ...look };
  const { turn, w, h, headS = 1 } = o;
  // Hair and held things are glued to other drawings, so they default to empty text. Hat, back and
  // belt are parts of their own and may stay undefined: `puppet` then leaves them out.
  const { hat, hair = '', hairBack = '', hold = '', holdB = '', back, belt } = o.wear?.(turn) ?? {};
  // Both forearms hang this far below the shoulder: with `armL` 1.2 it is 33.6.
  const elbow = 28 * (o.armL ?? 1);
  // For `w` 30 this gives 3.6 at `turn` 1 and about 13.1 at 0.12.
  const apart = w * (0.48 - 0.36 * turn); // from the side the legs pass each other
  // It belongs to the hat, since it goes when the hat flies off.
  const hatShade = o.hatShade === false ? '' : soft(-5 * turn, -89, 52, 15, ramp(o.skin).deep, 0.85);
  const [fore, upper, thigh, shoe] = [foreArm(o), upperArm(o), leg(o), foot(o)]; // both sides share one picture
  // Back, torso and belt share one bone, placed by the first of them present, so their x and y
  // must stay equal. An absent hat must stay empty in spite of its shadow, hence the `hat &&`.
  return puppet<BodyBone>(o.hip, [
    { bone: 'foreB', parent: 'armB', x: 0, y: elbow, svg: fore + holdB },
    { bone: 'armB', parent: 'torso', x: -w + 4 * (1 - turn), y: -h + 10, svg: upper },
    { name: 'back', bone: 'torso', parent: 'hip', x: 0, y: -2, svg: back },
    { bone: 'footB', parent: 'legB', x: 0, y: 31, svg: shoe },
    { bone: 'legB', parent: 'hip', x: -apart, y: 0, svg: thigh },
    { bone: 'footF', parent: 'legF', x: 0, y: 31, svg: shoe },
    { bone: 'legF', parent: 'hip', x: apart, y: 1, svg: thigh },
    { bone: 'torso', parent: 'hip', x: 0, y: -2, svg: torso(o) },
    { name: 'belt', bone: 'torso', parent: 'hip', x: 0, y: -2, svg: belt },
    { bone: 'jaw', parent: 'head', x: 0, y: 0, svg: at([0, 0, headS], jaw(o)) },
    { bone: 'head', parent: 'torso', x: -4 * turn, y: -h + 2, svg: at([0, 0, headS], hairBack + head(o) + hair) },
    { bone: 'hat', parent: 'head', x: 0, y: 0, svg: hat && at([0, 0, headS], hatShade + hat) },
    { bone: 'foreF', parent: 'armF', x: 0, y: elbow, svg: hold + (turn < 0.5 ? flip(fore) : fore) },
    { bone: 'armF', parent: 'torso', x: w - 2 - 2 * turn, y: -h + 12, svg: upper },
  ]);
}
