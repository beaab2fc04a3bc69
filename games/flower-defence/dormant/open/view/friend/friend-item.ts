/*
 * Shows one friend with an invitation button and does its own hit testing on the host's raw
 * touches. A press remembers which friend's button was hit and where it stood. The release sends
 * the invitation if friend and place still match. The touch handlers stay registered with the host
 * until destroy is called, so whoever drops a row has to destroy it.
 */
import { Def } from '../../def';
import type { Bitmap } from '../../engine/bitmap';
import { ClipBox } from '../../engine/clip-box';
import { Sprite } from '../../engine/sprite';
import type { Text } from '../../engine/text';
import type { PotentialFriend, TouchNotice } from '../../host';
import { picture, text } from '../view';

/** Where in the game an invitation was sent, for the host's own counts. */
export const EToFriendScene = { GuessFriendInOver: 1 } as const;

const INVITATIONS = ['快来和我们一起保卫家园吧！', '大家都在打僵尸，就差你了！'] as const;

/**
 * A finger is accepted over 136 + 30 = 166 units from the button's left edge, though the picture
 * is 136 wide.
 */
const BUTTON = { width: 136, height: 70, /** To its right, too, it takes fingers. */ beside: 30 } as const;
/** A list that has moved further was dragged, not tapped. */
const STEADY = 10;

/** A friend who may be invited. */
export class FriendItem extends Sprite {
  /**
   * Turns false in destroy and stays so; after that onTouchInvite sends nothing.
   */
  isShow = true;
  openid = '';
  private readonly head: Bitmap;
  private readonly nick: Text;
  private readonly button: Bitmap;
  /** Whose button the finger is on, and where it was then. */
  private pressed: { readonly openid: string; readonly y: number } | null = null;

  constructor(
    private readonly def: Def,
    width: number,
    height: number,
  ) {
    super();
    this.size(width, height);
    const line = { bold: true, color: '#39414c' } as const;
    const middle = height / 2;
    picture(def, this, [0, 0], [626, 164], Def.IMAGE_MYITEMBG2);
    // No picture yet: setData supplies it. In a row 175 high the head begins at (175 - 100) / 2 -
    // 10 = 27.5.
    this.head = picture(def, this, [20, (height - 100) / 2 - 10], [100, 100]);
    this.nick = text(def, this, [140, middle - 30], { ...line, fontSize: 30, valign: 'middle' });
    text(def, this, [140, middle + 15], { ...line, fontSize: 20, valign: 'alphabetic', text: '邀请TA一起玩' });
    const { width: w, height: h } = BUTTON;
    this.button = picture(def, this, [470, (height - h) / 2 - 10], [w, h], Def.IMAGE_BTN1);
    picture(def, this.button, [33, 18], [70, 34], Def.IMAGE_BTN2);
    // Both handlers are arrow fields, so destroy can hand the host the very same functions to take
    // them off again.
    def.host.onTouchStart(this.press);
    def.host.onTouchEnd(this.release);
  }

  set dataSource(friend: PotentialFriend) {
    this.setData(friend);
  }

  /**
   * May run again on the same row for another friend. A press already begun then no longer counts,
   * since it holds the former openid.
   */
  setData({ openid, nickname, avatarUrl }: PotentialFriend): void {
    this.openid = openid;
    this.nick.text = `${nickname}`;
    this.head.skin = avatarUrl;
  }

  override destroy(): void {
    super.destroy();
    this.def.host.offTouchStart(this.press);
    this.def.host.offTouchEnd(this.release);
    this.isShow = false;
  }

  /**
   * Picks one of two texts at random. The scene is set before the message is shared, and a host
   * that lacks either function simply skips that step.
   */
  onTouchInvite(openId: string): void {
    if (!this.isShow) return;
    const { host } = this.def;
    const title = INVITATIONS[Math.random() > 0.5 ? 1 : 0];
    host.setMessageToFriendQuery?.({ shareMessageToFriendScene: EToFriendScene.GuessFriendInOver });
    host.shareMessageToFriend?.({ openId, title, imageUrl: Def.IMAGE_INVITATION, imageUrlId: '' });
  }

  /**
   * A touch that begins off the button clears the former press, so sliding onto the button and
   * letting go invites nobody.
   */
  private readonly press = (touch: TouchNotice): void => {
    this.pressed = this.isOnButton(touch) ? { openid: this.openid, y: this.buttonPlace.y } : null;
  };

  /**
   * The press is used up first, whatever the outcome. Then the row must still show the same
   * friend, the finger must be on the button, and the list must not have scrolled: a button
   * pressed at y 300 and released at 310 counts as tapped, at 311 as dragged.
   */
  private readonly release = (touch: TouchNotice): void => {
    const { pressed } = this;
    this.pressed = null;
    if (!pressed || pressed.openid !== this.openid || !this.isOnButton(touch)) return;
    if (Math.abs(this.buttonPlace.y - pressed.y) <= STEADY) this.onTouchInvite(this.openid);
  };

  private get buttonPlace(): { x: number; y: number } {
    return this.button.localToGlobal(this.button.x, this.button.y);
  }

  /** Only what can be seen of it counts. */
  private isOnButton({ changedTouches: [touch] }: TouchNotice): boolean {
    if (!touch) return false;
    // Touches come in the host's pixels and are divided by the scale to match the stage: at a
    // scale of 0.5, pixel 100 is stage unit 200.
    const { SCALE } = this.def;
    const [x, y] = [touch.clientX / SCALE, touch.clientY / SCALE];
    // Climbs through all ancestors. One clipping box that does not reach the finger's height is
    // enough to refuse, or rows scrolled out of view would still take taps.
    for (let box = this.parent; box; box = box.parent) {
      const top = box.localToGlobal(0, box.y).y;
      if (box instanceof ClipBox && (y < top || y > top + box.height)) return false;
    }
    const { x: left, y: top } = this.buttonPlace;
    return x >= left && x <= left + BUTTON.width + BUTTON.beside && y >= top && y <= top + BUTTON.height;
  }
}
