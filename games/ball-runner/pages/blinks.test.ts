/*
 * Has a pilot drive both modes for 3 × 3600 steps, three minutes of play, and expects that no
 * blink is found.
 */
import { expect, it } from 'vitest';
import { DiskSource } from '#engine/files/disk-source';
import { blinksIn } from '#kit/testing/blinks';
import { EnumLvModel } from '../shell/enums';
import { newRace } from '../testing/by-hand';
import { Pilot } from '../testing/pilot';

it.each([EnumLvModel.Normal, EnumLvModel.Diamond])(
  'shows what lies over the road without a blink (mode %i)',
  async (mode) => {
    const source = new DiskSource(new URL('../../../assets/ball-runner/', import.meta.url));
    const { engine, scene } = newRace({ mode, source });
    await engine.files.load(['run-0.json']);
    const pilot = new Pilot(scene, { pads: true });
    // Clearing the flag before steering keeps a crash from ending the run, so the later steps
    // still show road.
    const play = (): void => {
      scene.player.gameOver = false;
      pilot.steer();
    };
    expect(blinksIn(engine, 3 * 3600, play)).toEqual([]);
  },
);
