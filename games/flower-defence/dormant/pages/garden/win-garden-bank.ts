/*
 * Show reads the jar's count once, and that number is both shown and paid. The plain button calls
 * collect directly, the other one through bonus; collect empties the jar and sends the gems off as
 * an event.
 */
import { comeLate } from '#kit/moments/come-late';
import { glow } from '#kit/moments/glow';
import { changeCompanyNumber } from '../../../shell/math-utils';
import { fui_winGardenBank } from '../../components/garden-windows';
import { GameDef } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';
import { type Around, RoomWindow } from '../room-window';

const AD_RATE = 3;

/** The gems in the garden's jar, plainly or three times as many. The jar is as full as before. */
export class WinGardenBank extends RoomWindow<undefined, typeof fui_winGardenBank> {
  private gems = 0;

  constructor(around: Around) {
    super(around, fui_winGardenBank);
    const { btn_getaRaward, btn_getByAD, btn_x } = this.parts.cpt;
    btn_getByAD.onTap(() => this.bonus(() => this.collect(AD_RATE)));
    btn_getaRaward.onTap(() => {
      this.report(ReportDef.WINGARDENBANK_ONEGET);
      this.collect(1);
    });
    btn_x.btn_x.onTap(() => {
      this.report(ReportDef.WINGARDENBANK_CLICKCLOSE);
      this.Hide();
    });
  }

  override Show(): void {
    super.Show(undefined);
    const { btn_getaRaward, n24: rays, n65: sparks, t_num } = this.parts.cpt;
    this.gems = this.rooms.garden.getBankDiamondCount();
    t_num.text = `+${changeCompanyNumber(this.gems)}`;
    glow(this, rays, sparks);
    comeLate(this, btn_getaRaward, GameDef.GetOneRewardBtn_DelayTime);
  }

  /** Pays once for each opening. */
  private collect(factor: number): void {
    const amount = factor * this.gems;
    const { png_Gem } = this.parts.cpt;
    // Emptied before the event goes out, so a second call comes to 0 and only hides the window.
    // With 20 gems the plain button pays 20 and the other 60.
    this.gems = 0;
    this.rooms.garden.setBankDiamondCount(0);
    if (amount > 0) {
      // The flight starts at the middle of the gem picture's lower edge, given in the coordinates
      // of the stage's root.
      const { x, y } = this.engine.stage.root.toLocal({ x: png_Gem.wide / 2, y: png_Gem.high }, png_Gem);
      this.game.events.event('GET_MANY_GEM_INGARDEN', { amount, point: { x, y } });
    }
    this.Hide();
  }
}
