import { ImageCache } from './engine/image-cache';
import type { OpenDataHost, UserInfo } from './host';

/** The ranking's fixed values, and what it has learnt of its host. */
export class Def {
  static readonly STAGEWIDTH = 720;
  static readonly STAGEHEIGHT = 1280;
  /** Under this key each player's level is stored. */
  static readonly CLOUDKEY_BESTSCORE = 'level';

  static readonly IMAGE_MYITEMBG = 'open/assets/bg.png';
  static readonly IMAGE_MYITEMBG1 = 'open/assets/bg1.png';
  static readonly IMAGE_MYITEMBG2 = 'open/assets/bg2.png';
  static readonly IMAGE_BEYONDBG = 'open/assets/beyond.png';
  static readonly IMAGE_NAMEBG = 'open/assets/namebg.png';
  static readonly IMAGE_BTN1 = 'open/assets/btn1.png';
  static readonly IMAGE_BTN2 = 'open/assets/btn2.png';
  /** Goes out with an invitation; no page shows it. */
  static readonly IMAGE_INVITATION = 'open/assets/invitation.jpg';
  static readonly HEAD_BG = 'open/assets/headIcon.png';
  static readonly RECORDS_ICON = 'open/assets/recordsIcon.png';

  static readonly RANKPANEL_WIDTH = 626;
  static readonly RANKPANEL_HEIGHT = 665;
  static readonly RANKLIST_HEIGHT = 665;
  static readonly RANKITEM_HEIGHT = 140;
  static readonly SETTLED_BG_WIDTH = 170;
  static readonly HEAF_BG_WIDTH = 81;

  readonly VIEWWIDTH: number;
  readonly VIEWHEIGHT: number;
  /** Screen units to a design pixel. */
  readonly SCALE: number;
  /** Empty until the host tells. */
  myUserInfo: UserInfo = { nickName: '', avatarUrl: '' };

  readonly images: ImageCache;
  /** Measures all texts, in the font that it has from the start. */
  readonly ruler: CanvasRenderingContext2D | null;

  constructor(readonly host: OpenDataHost) {
    const { windowWidth, windowHeight } = host.getSystemInfoSync();
    this.VIEWWIDTH = windowWidth;
    this.VIEWHEIGHT = windowHeight;
    this.SCALE = windowWidth / Def.STAGEWIDTH;
    this.images = new ImageCache(host);
    this.ruler = host.createCanvas().getContext('2d');
  }
}
