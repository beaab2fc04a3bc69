import { ease } from '#engine/time/tweens';
import type { Windows } from '../../shell/windows';
import { fui_winFinishTurn } from '../components/rewards';
import { type Around, WindowBase } from '../window-base';

const { backOut, cubicIn } = ease;

/** Won, it jumps up; lost, it falls down. */
const won = [
  ['word', 'scale', 0.2, 1, 0, 300, backOut],
  ['word', 'alpha', 1, 0, 1100, 300, cubicIn],
  ['word', 'y', 0, -90, 1000, 400, cubicIn],
] as const;
const lost = [
  ['word', 'y', -420, 0, 0, 420, ease.cubicOut],
  ['word', 'scale', 1, 1, 0, 420, backOut],
  // Long enough to be read: the wave begins anew.
  ['word', 'alpha', 1, 0, 2100, 300, cubicIn],
] as const;

/** How a wave has ended. Taps go through it. */
export class WinFinishTurn extends WindowBase<Windows['winFinishTurn'], typeof fui_winFinishTurn> {
  override readonly entrance = 'none';
  protected override readonly layer = 'view';

  constructor(around: Around) {
    super(around, fui_winFinishTurn);
  }

  override Show(param: Windows['winFinishTurn']): void {
    super.Show(param);
    const { n17: wonWord, n18: lostWord } = this.parts;
    const isWon = param.index === 0;
    wonWord.visible = isWon;
    lostWord.visible = param.index === 1;
    this.engine.motion.run(isWon ? won : lost, { word: isWon ? wonWord : lostWord }, { done: () => this.Hide() });
  }
}
