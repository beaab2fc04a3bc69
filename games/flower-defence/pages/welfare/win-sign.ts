/*
 * Paints the days of the sign-in and lets today's reward be taken, plain or doubled. All painting
 * is done in `opened` from the state of `signIn`; a claim changes that state and hides the window,
 * so nothing needs a repaint while it is up.
 */
import { fui_SignPanel } from '../components/sign';
import { type Around, WindowBase } from '../window-base';

/** Days from here on have the larger picture. */
const LARGE = 4;

/** Seven days of red packets, later of gems. Until today's reward is taken, only a claim leads out. */
export class WinSign extends WindowBase<undefined, typeof fui_SignPanel> {
  constructor(around: Around) {
    super(around, fui_SignPanel);
    const { btn_close, signForm } = this.parts;
    const { signIn } = this.game.welfare;
    const claim = () => this.claim(() => signIn.claim());
    btn_close.onTap(() => this.Hide());
    signForm.btn_get.onTap(claim);
    signForm.btn_getaward.onTap(claim);
    // `bonus` runs this at once, or after a share on hosts that have one for this window. A share
    // that fails claims nothing, and the button can be tapped again.
    signForm.btn_share.onTap(() => this.bonus(() => this.claim(() => signIn.claimDouble())));
  }

  override opened(): void {
    super.opened();
    const { gameMgr, welfare } = this.game;
    const { signIn } = welfare;
    const { btn_close, signForm } = this.parts;
    // Before anything below reads `next`, `isTaken` or `paysGems`.
    signIn.refresh();
    gameMgr.signRecommend = true;
    for (const day of signIn.days) this.fill(day.ID, day.Number);
    btn_close.visible = signIn.isTaken;
    signForm.btn_getaward.visible = signForm.btn_share.visible = !signIn.isTaken;
    signForm.c1.page = Number(!signIn.paysGems);
    // `next` counts from 1, so day 3 is `days[2]`. Past the last day there is no entry, and the
    // button falls back to its general text.
    const today = signIn.days[signIn.next - 1];
    signForm.btn_share.text = signIn.paysGems || !today ? '双倍领取' : `领${2 * today.Number}钻石`;
    signForm.btn_getaward.caption!.text = signIn.paysGems ? '普通领取' : '领红包';
  }

  /** It is the player's before the window closes. */
  private claim(take: () => void): void {
    take();
    this.Hide();
  }

  private fill(id: number, gems: number): void {
    const { signIn } = this.game.welfare;
    const { signForm } = this.parts;
    const cell = signForm[`day_${id}` as 'day_1'];
    const isToday = signIn.next === id && !signIn.isTaken;
    // With `next` 3 and nothing taken today, days 1 and 2 get page 2, day 3 gets page 1 and the
    // later ones page 0.
    cell.signed.page = signIn.next > id ? 2 : Number(isToday);
    // The last day has a cell of its own with two texts and no icon to choose, so it ends here.
    if (id === signIn.days.length) {
      signForm.day_7.c1.page = Number(!signIn.paysGems);
      signForm.day_7.txt_num1.text = `x${gems}`;
      signForm.day_7.txt_num2.text = '游戏红包 + 花仙子';
      return;
    }
    // Days 1 to 3 use the small icon and its pictures, days 4 to 6 the large one.
    const icon = id < LARGE ? cell.res_icon : cell.large_icon;
    const [gem, packet] = id < LARGE ? ['img_big_gem', 'red_1'] : ['shaozuanshi', 'red_2'];
    cell.day.src = `day_${id}`;
    icon.src = signIn.paysGems ? gem! : packet!;
    icon.visible = true;
    cell.txt_num.text = signIn.paysGems ? `x${gems}` : '游戏红包';
  }
}
