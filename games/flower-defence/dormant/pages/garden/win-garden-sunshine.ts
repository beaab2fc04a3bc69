/*
 * The button's page carries the choice from Show to take: page 1 grants the sun at once, page 0
 * goes through bonus first. Both ways end in the same grant and Hide.
 */
import { glow } from '#kit/moments/glow';
import { fui_winGardenSunshine } from '../../components/garden-windows';
import { ReportDef } from '../../shell/report-def';
import { type Around, RoomWindow } from '../room-window';

/** Two minutes of sun: once a day for nothing. */
export class WinGardenSunshine extends RoomWindow<undefined, typeof fui_winGardenSunshine> {
  constructor(around: Around) {
    super(around, fui_winGardenSunshine);
    const { btn_getByAD, btn_x } = this.parts.cpt;
    btn_getByAD.onTap(() => this.take());
    btn_x.btn_x.onTap(() => {
      this.report(ReportDef.WINGARDENSUNSHINE_CLICKCLOSE);
      this.Hide();
    });
  }

  override Show(): void {
    super.Show(undefined);
    const { btn_getByAD, n24: rays, n65: sparks } = this.parts.cpt;
    // A count of 0 for the day gives page 1, the free one.
    btn_getByAD.state.page = Number(this.rooms.garden.getDailyFreeSunshineCountStr() === 0);
    glow(this, rays, sparks);
  }

  private take(): void {
    const { garden, sunshine } = this.rooms;
    const { state } = this.parts.cpt.btn_getByAD;
    const shine = (): void => {
      sunshine.grant();
      this.Hide();
    };
    if (state.page === 0) {
      this.bonus(shine);
      return;
    }
    // Set before the grant, so another tap on the button would go through bonus and not be free
    // again.
    state.page = 0;
    garden.addDailyFreeSunshineCountStr();
    this.report(ReportDef.WINGARDENSUNSHINE_FREE);
    shine();
  }
}
