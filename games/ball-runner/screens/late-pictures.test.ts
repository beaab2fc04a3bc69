/*
 * Checks both paths of the late pictures against the real atlases on disk: a name already loaded
 * is shown at once, any other waits for load().
 */
import { expect, it } from 'vitest';
import { Picture } from '#engine/controls/picture';
import { DiskSource } from '#engine/files/disk-source';
import { newGame } from '../testing/by-hand';

it('shows at once what the start has brought, and the rest as it arrives', async () => {
  const source = new DiskSource(new URL('../../../assets/ball-runner/', import.meta.url));
  const { engine, game } = newGame({ source });
  await engine.files.load(['run-0.json']);
  // Skin 2 comes with run-0.json, skin 20 only with the late atlases; until then its picture keeps
  // ui/none.
  const [early, late] = [2, 20].map((ball) => {
    const picture = new Picture(engine.files, 'ui/none');
    game.latePictures.show(picture, `index/skin${ball}`);
    return picture;
  });
  const shown = () => [early!.src, late!.src];
  expect(shown()).toEqual(['index/skin2', 'ui/none']);
  await game.latePictures.load();
  expect(shown()).toEqual(['index/skin2', 'index/skin20']);
});
