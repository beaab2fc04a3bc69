import { CanvasTextMetrics, type Text } from 'pixi.js';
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

it('colours marked words, and takes no more room than without marks', () => {
  const marks = /\[color=(.+?)\](.+?)\[\/color\]/g;
  const plain = new Label({ size: 30 }, '恭喜老王中了20钻石');
  const label = new Label({ size: 30, marks }, '恭喜[color=#FFFF00]老王[/color]中了[color=red]20[/color]钻石');
  expect(label.textWidth).toBeCloseTo(plain.textWidth);
  const [outline, letters] = label.children as Text[];
  expect(letters!.text).toBe('恭喜<cFFFF00>老王</cFFFF00>中了<cred>20</cred>钻石');
  expect([letters!.style.tagStyles!.cFFFF00!.fill, outline!.style.tagStyles!.cFFFF00]).toEqual(['#FFFF00', {}]);
});

it('begins no line with a comma, ends none with an opening bracket, and tears no Latin word', () => {
  const linesOf = (text: string): string[] => {
    const label = new Label({ size: 40, face: 'plain', wrap: true }, text);
    label.fit(170, 200);
    const { style } = label.children.at(-1) as Text;
    return CanvasTextMetrics.measureText(text, style).lines;
  };
  expect(linesOf('一二三四，五六七八')).toEqual(['一二三', '四，五六', '七八']);
  expect(linesOf('一二三（四五）六')).toEqual(['一二三', '（四五）', '六']);
  expect(linesOf('去Thorn，走吧')).toEqual(['去', 'Thorn，', '走吧']);
});
