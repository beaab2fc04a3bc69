/*
 * Gets the player's name and picture from the host and stores them for the game and the host's
 * account services. Show starts a request and numbers it; when the answer comes, ask drops it if a
 * later Show has taken over. Otherwise it keeps the user, runs the callback it was given and hides
 * the window.
 */
import { onTouch } from '#engine/touch/touch';
import type { Windows } from '../../../shell/windows';
import { fui_winGetAuthor } from '../../components/ranking';
import type { HostUser } from '../../platform/host';
import { type Around, RoomWindow } from '../room-window';

type Param = Windows['WinGetAuthor'];

/** The host doesn't tell it here. */
const unsaid = { country: '', province: '', city: '', language: '', userTags: '', privilege: [] };

/** Asks the host who the player is. A tap anywhere leaves it. */
export class WinGetAuthor extends RoomWindow<Param, typeof fui_winGetAuthor> {
  protected override readonly lasts = true;
  /**
   * Counts calls of Show. Hiding doesn't change it, so an answer after a tap has closed the window
   * is still kept and passed on.
   */
  private openings = 0;

  constructor(around: Around) {
    super(around, fui_winGetAuthor);
    this.root.takeTouches();
    onTouch(this.root, { tap: () => this.Hide() });
  }

  override Show(param: Param): void {
    super.Show(param);
    void this.ask(param.win, ++this.openings);
  }

  private async ask(known: () => void, opening: number): Promise<void> {
    const { platform } = this.game.common;
    const refused = (): void => platform.showToast('拉取授权失败，请稍后重试');
    try {
      const user = await this.rooms.host.getUserInfo();
      if (opening !== this.openings) return;
      if (user) this.keep(user);
      else refused();
      // Runs after an undefined answer too, once the toast is shown. A rejected request skips it
      // and goes to the catch.
      known();
    } catch {
      refused();
    }
    // A tap or the callback may have closed the window already.
    if (opening === this.openings && this.isOpen) this.Hide();
  }

  private keep(user: HostUser): void {
    const { mpsdk, platform } = this.game.common;
    const { avatarUrl, gender = 0, nickName } = user;
    const { Account } = this.rooms.host;
    const openid = mpsdk.openid ?? '';
    Account.setAccountInfo({ avatarUrl, gender, nickName });
    Account.setAccountActive('GET_USER_INFO', gender);
    platform.userInfo = {
      ...unsaid,
      openid,
      unionid: openid,
      nickname: nickName,
      headimgurl: avatarUrl,
      sex: gender,
    };
  }
}
