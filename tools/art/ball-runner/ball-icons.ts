import { ball } from '../kit/balls';
import { centred, type Pictures } from '../kit/sheet';
import { skins, surprise } from './skins';

/** The balls as they stand in lists; number 0 is the choice of another one for each run. */
export const ballIcons = (ids: readonly number[]): Pictures =>
  Object.fromEntries(ids.map((id) => [`index/skin${id}`, centred(ball(id ? skins[id - 1]! : surprise, 52), 120)]));
