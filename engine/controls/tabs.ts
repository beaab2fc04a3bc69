/*
 * Lays out a row of labelled tab faces and keeps one of them marked as in front. A tap goes
 * through the `index` setter, which repaints all faces, and then calls `picked`; code that sets
 * `index` itself repaints without that call.
 */
import type { Engine } from '../engine';
import type { Natural } from '../layout/place';
import { onTouch } from '../touch/touch';
import { Area } from './area';
import { Label } from './label';
import { Picture } from './picture';

const GAP = 8;

/** Two or three sheets behind each other; one is in front. */
export class Tabs extends Area {
  /** Told when the player picks another tab. */
  picked: (index: number) => void = () => {};
  private readonly tabs: { face: Picture; label: Label }[];
  private front = 0;

  constructor(engine: Engine, labels: readonly string[]) {
    super({ label: 'tabs' });
    this.tabs = labels.map((text, index) => {
      const face = new Picture(engine.files, 'ui/tab');
      face.label = `item${index}`;
      const label = new Label({ size: 30 }, text);
      face.lay(label);
      this.addChild(face);
      onTouch(face, {
        tap: (touch) => {
          touch.stop();
          // The touch is stopped even on the front tab, but only a change clicks and is reported.
          if (index === this.front) return;
          engine.click();
          this.index = index;
          this.picked(index);
        },
      });
      return { face, label };
    });
    // Every face was built with the front picture, so the setter has to run once to turn the
    // others off.
    this.index = 0;
  }

  get index(): number {
    return this.front;
  }

  set index(index: number) {
    this.front = index;
    for (const [at, { face, label }] of this.tabs.entries()) {
      face.src = at === index ? 'ui/tab' : 'ui/tab-off';
      label.alpha = at === index ? 1 : 0.8;
    }
  }

  override get natural(): Natural {
    return { wide: null, high: this.tabs[0]?.face.natural.high ?? 0 };
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    // Three tabs in 616 leave 600 after two gaps: each is 200 wide, with middles at 100, 308 and
    // 516.
    const each = (wide - GAP * (this.tabs.length - 1)) / this.tabs.length;
    for (const [at, { face }] of this.tabs.entries()) {
      face.fit(each, high);
      face.position.set((each + GAP) * at + each / 2, high / 2);
      face.takeTouches();
    }
  }
}
