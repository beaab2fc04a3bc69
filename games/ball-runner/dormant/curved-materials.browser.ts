/*
 * Draws the two bent materials in a real browser and reads back single pixels, since shaders can't
 * be judged without a graphics context. The lab page is bundled in memory and added as a script,
 * which leaves its parts on window.
 */
import { build } from 'esbuild';
import type { Vector4 } from 'three';
import { expect, it } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import type { drawn, plain } from '../testing/materials-page';
import type * as materials from './curved-materials';

type Lab = Window & typeof materials & { Vector4: typeof Vector4; drawn: typeof drawn; plain: typeof plain };

it('fades into three kinds of fog, leaves out what is clear, and lets ribbons grow old', async () => {
  const entryPoints = ['games/ball-runner/testing/materials-page.ts'];
  const { outputFiles } = await build({ entryPoints, bundle: true, write: false, format: 'iife' });
  const page = await openPage('');
  await page.addScriptTag({ content: outputFiles[0]!.text });
  // This function runs inside the page: it can use nothing from the test around it, and only plain
  // data comes back.
  const seen = await page.evaluate(() => {
    const { CurvedGlitterMaterial, CurvedMaterial, Vector4, drawn, plain } = window as unknown as Lab;
    const material = new CurvedMaterial();
    material.setHasLight(false);
    material.setDiffuseTexture(plain());
    // Black under white fog makes the first channel the share of fog.
    material.setColor(new Vector4(0, 0, 0, 1));
    const fog = [20, 40].map((away) => drawn(material, away)[0]);
    material.setFogDensity(0.04);
    fog.push(drawn(material, 20)[0]);
    material.setFogType(CurvedMaterial.FOGTYPE_EX);
    fog.push(drawn(material, 25)[0]);
    material.setFogType(CurvedMaterial.FOGTYPE_LINEAR);
    fog.push(drawn(material, 20)[0]);
    material.setHasFog(false);
    fog.push(drawn(material, 20)[0]);
    // Of 255, 100 is about 0.39 and falls below the limit of 0.5, while 200 is about 0.78 and
    // stays.
    const isSeen = [100, 200].map((alpha) => {
      material.setDiffuseTexture(plain(alpha));
      material.setHasAlphaTest(true);
      material.setAlphaTestValue(0.5);
      return drawn(material, 20)[3] !== 0;
    });
    const trail = new CurvedGlitterMaterial();
    trail.qOffset = new Vector4();
    const ages = [0, 0.5, 2].map((time) => {
      trail.uniforms.time!.value = time;
      return drawn(trail, 5)[3];
    });
    return { fog, isSeen, ages };
  });
  const shares = seen.fog.map((value) => Math.round((100 * value!) / 255));
  // At 20 with density 0.03 the share is 1 - exp(-0.36), about 30 percent; the linear fog gives 20
  // / 80, which is 25.
  expect(shares).toEqual([30, 76, 47, 63, 25, 0]);
  expect(seen.isSeen).toEqual([false, true]);
  expect(seen.ages.map((alpha) => Math.round(alpha! / 25.5))).toEqual([10, 5, 0]);
});
