/*
 * Builds the bee as a puppet with one looping clip. Both wings hang from the body, so they follow
 * when the clip makes it bob.
 */
import { at } from '../kit/draw';
import { clip } from '../kit/figures/clips';
import type { Actor } from '../kit/figures/figure-file';
import { puppet } from '../kit/figures/parts';
import { beeBody, beeWing, parcel } from './interface/icons';

/**
 * Types both the puppet and the clip, so a track for an unknown bone doesn't compile. The wings'
 * tracks mirror each other: -22 to 38 against 22 to -38.
 */
type BeeBone = 'body' | 'wingL' | 'wingR';

/** Brings plants. Its wings are never still. */
export const honeybee: Actor = {
  puppet: puppet<BeeBone>(84, [
    { bone: 'wingL', parent: 'body', x: -5, y: -6, svg: at([-12, -8, 1, 34], beeWing()) },
    { bone: 'wingR', parent: 'body', x: 5, y: -6, svg: at([12, -8, 1, -34], beeWing()) },
    { bone: 'body', parent: 'hip', x: 0, y: 0, svg: beeBody() + at([0, 49, 0.6], parcel()) },
  ]),
  clips: {
    fly: clip<BeeBone>(
      200,
      { wingL: '0 -22 0 0 1 1, .5 38 0 0 1 .8', wingR: '0 22 0 0 1 1, .5 -38 0 0 1 .8', body: '0 0 0 1, .5 0 0 -2' },
      { loop: true },
    ),
  },
};
