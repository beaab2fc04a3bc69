import type { Engine } from '../engine';
import type { Natural } from '../layout/place';
import { onTouch } from '../touch/touch';
import { Area } from './area';
import { Picture } from './picture';

/** A switch that is on or off. */
export class CheckBox extends Area {
  /** Told when the player turns it. */
  turned: (on: boolean) => void = () => {};
  private readonly face: Picture;
  private set = false;

  constructor(engine: Engine) {
    super({ label: 'check' });
    this.face = new Picture(engine.files, 'ui/toggle-off');
    this.lay(this.face);
    onTouch(this, {
      tap: (touch) => {
        touch.stop();
        engine.click();
        this.checked = !this.set;
        this.turned(this.set);
      },
    });
  }

  get checked(): boolean {
    return this.set;
  }

  set checked(on: boolean) {
    this.set = on;
    this.face.src = on ? 'ui/toggle-on' : 'ui/toggle-off';
  }

  override get natural(): Natural {
    return this.face.natural;
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.takeTouches();
  }
}
