/*
 * Loads one list of pictures, starts on the late ones and checks that a picture made too early
 * fills itself in later. A texture wider than 1 counts as arrived.
 */
import { expect, it } from 'vitest';
import { Picture } from '#engine/controls/picture';
import { DiskSource } from '#engine/files/disk-source';
import { later } from '../shell/states';
import { newGame } from '../testing/by-hand';

it('shows at once what the start has brought, and the rest as it arrives', async () => {
  const source = new DiskSource(new URL('../../../assets/ball-runner/', import.meta.url));
  const { engine, game } = newGame({ source });
  await engine.files.load(['run-0.json']);
  // Not awaited yet, because skin20 must still be missing at the first check.
  const rest = game.latePictures.load(later);
  const pictures = [2, 20].map((ball) => new Picture(engine.files, `index/skin${ball}`));
  const shown = () => pictures.map(({ texture }) => texture.width > 1);
  expect(shown()).toEqual([true, false]);
  await rest;
  expect(shown()).toEqual([true, true]);
});
