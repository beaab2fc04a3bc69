/*
 * Checks in a browser the 3D ball that the wardrobe shows: its place and size, what stays on the
 * graphics card after it is closed, and what is seen while a picture loads. Each test opens its
 * own paused home, so the game moves only by the steps it asks for.
 */
import type { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import type { BallRunner } from '../ball-runner';
import { pausedHome } from '../testing/paused-home';
import { difference, shot } from '../testing/shot';
import type { BallStage3D } from './ball-stage';

it('shows the ball of the wardrobe on its pedestal, and leaves nothing on the graphics card', async () => {
  const page = await pausedHome({ size: [375, 667] });
  await page.evaluate(async () => {
    const drive = window.drive!;
    const { storageData, uiCenter, latePictures } = drive.game.game as BallRunner;
    // What arrives between the two shots would count as a part of the ball.
    await latePictures.need(['shelf-0.json', 'heads-0.json']);
    storageData.skinIndex = 1;
    uiCenter.openUI('SkinDialog');
    drive.step(40);
  });
  const withBall = await shot(page);
  await page.evaluate(() => {
    const { screens } = window.drive!.game.game as BallRunner;
    const find = (node: Container): Container | undefined =>
      node.label === 'boxScene' ? node : node.children.map(find).find(Boolean);
    // The dialog stays open and only this box goes, so the two shots differ by what it draws.
    find(screens.layers.dialog)!.visible = false;
    window.drive!.step(0);
  });
  const { left, right, top, bottom } = difference(withBall, await shot(page));
  // The stage is shown at half its size.
  expect((left + right + 1) / 2).toBeCloseTo(375 / 2, -0.5);
  // A precision of -0.5 allows 10^0.5 / 2, about 1.6 pixels, either way. The edges are pixel
  // indices, hence the 1: rows 102 to 160 have their middle at 131.5.
  expect((top + bottom + 1) / 2).toBeCloseTo(263 / 2, -0.5);
  expect(right - left + 1).toBeCloseTo(116 / 2, -0.5);

  const held = await page.evaluate(() => {
    const drive = window.drive!;
    const { uiCenter, ballStage } = drive.game.game as BallRunner;
    const { memory } = (ballStage as BallStage3D).three.three.info;
    // Each round counts while the dialog is closed, then opens it for the next one. What is kept
    // for good is already in the first count, so only what piles up makes the last differ.
    return Array.from({ length: 10 }, () => {
      uiCenter.closeUI('SkinDialog');
      drive.step(15);
      const { geometries, textures } = memory;
      uiCenter.openUI('SkinDialog');
      drive.step(2);
      return geometries + textures;
    });
  });
  expect(held.at(-1)).toBe(held[0]);
});

it('shows no black ball while the picture of the picked one still comes', async () => {
  const page = await pausedHome({ size: [375, 667] });
  await page.evaluate(() => {
    const drive = window.drive!;
    const { uiCenter } = drive.game.game as BallRunner;
    uiCenter.openUI('SkinDialog');
    drive.step(40);
    // This promise never settles, so a picture decoded this way after the tap stays pending. It
    // has to be replaced before the tap.
    window.createImageBitmap = () => new Promise(() => {});
    drive.tap('ball32');
    drive.step(2);
  });
  const [red, green, blue] = (await shot(page)).at(375 / 2, 263 / 2);
  // The night behind it is dark, too, but not as dark.
  expect(red + green + blue).toBeGreaterThan(60);
});
