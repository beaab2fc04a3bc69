import type { BulletKind } from './enemy-bullet';
import { hazard } from './hazard';
import { jumpingChild, lobbedShell, lobbedThing, thrownChild } from './lobbed';
import { markedStrike } from './marked-strike';
import { missile } from './missile';

/** By the `bltType` of the enemy table. Enemies with another one use their hands. */
export const kinds: Record<number, BulletKind> = {
  1: thrownChild,
  2: lobbedShell,
  3: hazard,
  6: markedStrike,
  7: lobbedThing,
  8: missile,
  9: jumpingChild,
};
