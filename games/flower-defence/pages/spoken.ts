import { Label } from '#engine/controls/label';

/** What a lesson says. It knows its size, so that it stays on the stage and clear of the light. */
export function spoken(text: string): Label {
  const label = new Label({ size: 40, face: 'plain' }, text);
  label.fit(label.textWidth, label.textHeight);
  return label;
}
