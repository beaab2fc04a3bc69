import type { PlantMerge } from '../plant-merge';
import { checkInviteNewOpen } from '../player/gates';
import { maxInviteCount } from '../player/talents';
import { openAny } from './dialogs/all-dialogs';

/** Where a host shows the player's friends: it draws them, and is only told to turn the page. */
export interface OpenDataView {
  postMsg(message: { readonly command: 'pre' | 'next' }): void;
}

/** What dialogs offer where a host knows the player's friends. */
export class Friends {
  constructor(
    private readonly game: PlantMerge,
    private readonly openDataView: OpenDataView,
  ) {}

  /** The ranking's page buttons. */
  onPre(): void {
    this.openDataView.postMsg({ command: 'pre' });
  }

  onNext(): void {
    this.openDataView.postMsg({ command: 'next' });
  }

  /** A row of the invitation dialog: a friend with a picture, or a button that invites one. */
  invitation(index: number) {
    const isActive = index < maxInviteCount;
    return {
      headImg: isActive,
      inviteNameTxt: isActive ? `好友${index + 1}号` : '',
      shareBtn: !isActive,
      invite: () => this.invite('zuliyaoqinganniu'),
    };
  }

  /** The two buttons on an empty place for a friend of today. */
  onDailyAdd(): void {
    this.invite('meirizuanshijiemian');
  }

  onDailyInvite(): void {
    this.invite('meirizuanshiyaoqing');
  }

  /** Buttons on the dialogs of won and lost levels. */
  get buttons() {
    const { game } = this;
    return {
      strongBtn: { visible: checkInviteNewOpen(), tap: () => openAny(game, 'dialog/InviteNewPlayer.scene') },
      btnAddprogram: { visible: false, tap: () => openAny(game, 'dialog/AddMiniProgram.scene') },
    };
  }

  private invite(event: string): void {
    this.game.host.share();
    this.game.reports.add(event);
  }
}
