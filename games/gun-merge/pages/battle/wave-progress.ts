import { Picture } from '#engine/controls/picture';
import type { GamingScreen } from '../gaming-layout';

const FLAG_WIDTH = 22;
/** The bar's share of what is missing that it fills in each step. */
const FILLING = 0.12;

/** The bar of a battle, with a flag for each wave. */
export class WaveProgress {
  /** Each stands somewhere from 0 to 1. */
  private readonly flags: { readonly flag: Picture; readonly at: number }[] = [];
  private shown = 0;

  constructor(private readonly page: GamingScreen) {}

  begin(waves: readonly { readonly at: number }[]): void {
    const { parts, engine } = this.page;
    const flags = parts['ImgBarBg/Flags'];
    this.show(0);
    for (const { flag } of this.flags.splice(0)) flag.destroy({ children: true });
    for (const { at } of waves) {
      const flag = new Picture(engine.files, 'battle/flag');
      flag.fit(FLAG_WIDTH, 36);
      flag.position.set(at * flags.wide + FLAG_WIDTH / 2, 2);
      flags.addChild(flag);
      this.flags.push({ flag, at });
    }
  }

  /** It runs after the rules' progress, and every flag that it reaches waves. */
  fill(goal: number): void {
    const before = this.shown;
    if (before === goal) return;
    this.show(Math.abs(goal - before) < 0.002 ? goal : before + (goal - before) * FILLING);
    for (const { flag, at } of this.flags) {
      if (before < at && this.shown >= at) this.page.engine.motion.play('count', { number: flag });
    }
  }

  private show(share: number): void {
    const { 'ImgBarBg/ImgProgress': bar, 'ImgBarBg/ImgIcon': marker } = this.page.parts;
    this.shown = bar.value = share;
    marker.x = marker.rest.x + share * bar.wide;
  }
}
