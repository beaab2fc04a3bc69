import { defs } from '../shell/game-def';
import { potClips } from './clips';
import { Entity } from './entity';

/** In which pot a plant comes. The save holds these numbers. */
export const EnumPot = {
  NONE: 0,
  /** From time to time, free. */
  NORMAL: 1,
  /** By bee, and from the wheel. */
  DRONE: 2,
  SHOP: 3,
  /** A treasure box. */
  BOX: 4,
} as const;
export type EnumPot = (typeof EnumPot)[keyof typeof EnumPot];

/** Covers a plant until it is opened. */
export class Pot extends Entity {
  constructor(readonly type: EnumPot) {
    super(defs.Pot, potClips);
    this.PlayAnimation('idle');
  }
}
