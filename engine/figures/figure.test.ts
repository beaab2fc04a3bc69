/*
 * Tests how figures move, blend, fill in late, report what they lack and leave when destroyed, on
 * a rig of two bones. Each test starts with a fresh figure from a source without files, and what
 * is logged as an error gathers in `errors` to be compared in full. Movement is mostly read from
 * `muzzle`, which lies 40 from the arm's joint and so shows the arm's turn. The headless navigator
 * comes first among the imports so that it is evaluated before pixi.js.
 */
import '../headless/navigator';
import { Container } from 'pixi.js';
import { beforeEach, describe, expect, it } from 'vitest';
import { Files } from '../files/files';
import { EmptySource } from '../headless/empty-source';
import { Animations } from './animations';
import { Figure } from './figure';
import type { FigureData } from './rig';

/** A hand on an arm: the arm turns a quarter in 400 ms. */
const data: FigureData = {
  name: 'waver',
  rig: {
    bones: [
      { name: 'arm', x: 0, y: -50 },
      { name: 'hand', parent: 'arm', x: 30, y: 0 },
    ],
    parts: [
      { name: 'hand', bone: 'hand', picture: 'hand' },
      { name: 'arm', bone: 'arm', picture: 'arm' },
    ],
    points: { muzzle: { bone: 'hand', x: 10, y: 0 } },
  },
  clips: {
    rest: { ms: 400, loop: true, tracks: {} },
    wave: {
      ms: 400,
      tracks: {
        arm: [
          [0, 0],
          [1, 90],
        ],
      },
      labels: [{ at: 200, name: 'half' }],
    },
  },
  bounds: { x: -20, y: -80, width: 40, height: 80 },
};

let errors: string[];
let files: Files;
let animations: Animations;
let figure: Figure;
beforeEach(() => {
  errors = [];
  const log = { note: () => {}, error: (text: string) => errors.push(text) };
  files = new Files(new EmptySource(), log);
  animations = new Animations(files, log);
  figure = animations.add(new Figure(data, files));
  errors.length = 0; // the pictures
});

const round = ({ x, y }: { x: number; y: number }): number[] => [Math.round(x), Math.round(y)];

describe('a figure', () => {
  it('that was made before its file had come gets its parts and plays what it was told to', async () => {
    const source = new EmptySource();
    const { name, rig, clips, bounds } = data;
    const file = JSON.stringify({ clips: { all: clips }, figures: { [name]: { rig, clips: 'all', bounds } } });
    source.bytes = async () => new TextEncoder().encode(file);
    files = new Files(source, { note() {}, error: (text) => errors.push(text) });
    files.expect(['figures.json']);
    figure = new Animations(files, { note() {}, error() {} }).figure('waver');
    figure.play('wave');
    figure.dress('hand', 'glove');
    const lamp = figure.bone('arm').addChild(new Container());
    figure.step(100);
    // The one child is the rider on the arm. No part exists yet, and asking for an unknown clip,
    // part and bone has logged nothing.
    expect([figure.children.length, errors]).toEqual([1, []]);
    await files.load(['figures.json']);
    expect(figure.head.lengthOf()).toBe(400);
    figure.step(400);
    expect(round(figure.point('muzzle', { x: 0, y: 0 }))).toEqual([0, -10]);
    // Two parts and the rider, which `become` keeps and ties to the new bone, so the lamp still
    // hangs on it.
    expect([figure.children.length, lamp.parent?.label]).toEqual([3, 'arm']);
  });

  it('carries points and ordinary nodes along, without ever being drawn', () => {
    const world = new Container({ x: 100, scale: { x: -1, y: 1 } });
    world.addChild(figure);
    const lamp = figure.bone('hand').addChild(new Container({ x: 10 }));
    figure.play('wave');
    expect(round(figure.point('muzzle', { x: 0, y: 0 }))).toEqual([40, -50]);
    // The world is mirrored and shifted by 100, so a lamp at 40 in the figure's space lands at 100
    // - 40 = 60.
    expect(round(lamp.getGlobalPosition())).toEqual([60, -50]);
    animations.step(200);
    // The first clip isn't blended in, so half its time gives the full 45 degrees: 40 × 0.707 is
    // about 28, across and down from the joint at -50.
    expect(round(figure.point('muzzle', { x: 0, y: 0 }))).toEqual([28, -22]);
    animations.step(200);
    expect(round(figure.point('muzzle', { x: 0, y: 0 }))).toEqual([0, -10]);
    expect(round(lamp.getGlobalPosition())).toEqual([100, -10]);
  });

  it('goes over softly to the next clip, or at once', () => {
    const turned = (): number => Math.round(figure.point('muzzle', { x: 0, y: 0 }).y);
    figure.play('wave');
    animations.step(400);
    figure.play('rest');
    // Changing clips moves nothing by itself: the blend starts from the pose in which the last
    // clip ended.
    expect(turned()).toBe(-10);
    animations.step(figure.blend / 2);
    // Half the blend leaves the arm at about 45 degrees, on its way between -10 and -50.
    expect(turned()).toBeGreaterThan(-50);
    animations.step(figure.blend);
    expect(turned()).toBe(-50);

    // Without a blend the new clip counts in full at once, and starting at 400 puts it at its end.
    figure.blend = 0;
    figure.play('wave', { from: 400 });
    expect(turned()).toBe(-10);
  });

  it('goes on while it is hidden, and leaves when it is destroyed', () => {
    const heard: string[] = [];
    figure.head.labelled.on(figure, (label) => {
      heard.push(label);
      // Destroying the figure from its own signal hits it in the middle of its step, which must
      // then stop without touching its parts.
      figure.destroy();
    });
    figure.visible = false;
    figure.play('wave');
    animations.step(300);
    animations.step(300);
    // The label at 200 falls into the first 300 ms. The list drops the figure at the end of that
    // same step, so the second finds nothing to move.
    expect([heard, animations.count, errors]).toEqual([['half'], 0, []]);
  });

  it('notes what it does not have and lives on', () => {
    figure.dress('hat', 'melon');
    // A rider is handed out even for a bone that doesn't exist, so callers can add to it without a
    // check.
    figure.bone('tail').addChild(new Container());
    figure.play('dance');
    animations.step(1000);
    // One message for each call, in their order; stepping on without a clip adds none.
    expect(errors).toEqual([
      'Part hat of waver is missing',
      'Bone tail of waver is missing',
      'Clip dance of waver is missing',
    ]);
  });

  it('does not stop the others when one fails', () => {
    const fail = (): never => {
      throw new Error('broken');
    };
    animations.add({ destroyed: false, step: fail });
    // It has to come after the failing one: the list is stepped in order, so an earlier figure
    // would move even if the error ended the loop.
    const last = animations.add(new Figure(data, files));
    last.play('wave');
    animations.step(100);
    expect([last.head.ms, errors]).toEqual([100, ['An animation failed']]);
  });
});
