import { expect, it } from 'vitest';
import '../headless/pixi';
import type { Align } from './align';
import { Label } from './label';

it.each<Align>(['left', 'center', 'right'])('keeps the outline around its letters, aligned %s', (align) => {
  const label = new Label({ size: 40, align }, '僵尸');
  label.fit(300, 60);
  const [outline, letters] = label.children.map((layer) => layer.getBounds());
  const left = letters!.left - outline!.left;
  const right = outline!.right - letters!.right;
  expect(left).toBeGreaterThan(3);
  // Its shadow lies below, for which PixiJS makes room at the right.
  expect(Math.abs(right - left)).toBeLessThan(3);
});
