import { Text } from 'pixi.js';
import { Area } from '#engine/controls/area';
import { noteLetters } from '#engine/controls/late-letters';
import { markedText } from '../shell/marked-text';
import { fill } from './pieces';

interface Look {
  readonly size: number;
  readonly fill: string;
  /** The colour of stressed words. */
  readonly strong: string;
  readonly align?: 'left' | 'center';
}

/** A description in which some words are stressed. It breaks into lines of its width. */
class MarkedLabel extends Area {
  private readonly letters: Text;

  constructor({ size, fill, strong, align = 'left' }: Look) {
    super({ label: 'marked' });
    this.eventMode = 'none';
    this.letters = new Text({
      style: {
        fontFamily: 'Noto Sans SC',
        fontWeight: '900',
        fontSize: size,
        lineHeight: size * 1.35,
        fill,
        align,
        wordWrap: true,
        breakWords: true,
        tagStyles: { strong: { fill: strong } },
      },
      anchor: { x: align === 'left' ? 0 : 0.5, y: 0.5 },
    });
    this.addChild(this.letters);
  }

  set text(marked: string) {
    noteLetters(marked, [this.letters]);
    this.letters.text = markedText(marked);
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.letters.style.wordWrapWidth = wide;
    this.letters.position.set(wide * this.letters.anchor.x, high / 2);
  }
}

/** Writes it into a place. That of a row is used again and again: its label is made once. */
export function describe(place: Area, marked: string, look: Look): void {
  let label = place.getChildByLabel('marked', true) as MarkedLabel | null;
  if (!label) {
    label = new MarkedLabel(look);
    place.lay(label, fill);
  }
  label.text = marked;
}
