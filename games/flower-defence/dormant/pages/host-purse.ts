import { type Around, WinExtractRed } from '../../pages/welfare/win-extract-red';

/** The purse on a host that knows its players: it names its owner, and asks them first if need be. */
export class HostPurse extends WinExtractRed {
  private _isAuthorization = false;

  constructor(around: Around) {
    super(around);
    this.form.label_name.moveTo({ cx: 0, t: 30, w: 500, h: 40 });
  }

  override opened(): void {
    if (this.game.common.platform.isqqgame) this._isAuthorization = true;
    else if (!this._isAuthorization) void this.Authorization();
    super.opened();
  }

  async Authorization(): Promise<void> {
    const { common, notice } = this.game;
    const { btn_immediately_receive, label_name } = this.form;
    const known = common.platform.userInfo;
    if (known?.nickname && known.headimgurl) {
      this._isAuthorization = true;
      label_name.text = ' ';
      return;
    }
    const { host } = this.view.rooms!.rules;
    const user = await host.getUserInfo().catch(() => undefined);
    this._isAuthorization = Boolean(user?.nickName);
    label_name.text = user?.nickName ?? '';
    if (user?.nickName) {
      host.Account.setAccountInfo({ avatarUrl: user.avatarUrl, gender: user.gender ?? 0, nickName: user.nickName });
      return;
    }
    notice.show('拉取授权失败，请稍后重试');
    btn_immediately_receive.enabled = false;
  }

  /** A player who isn't known yet is asked again. */
  protected override choose(amount: number): void {
    if (this._isAuthorization || !this.isOpen) super.choose(amount);
    else void this.Authorization();
  }
}
