import type { Signal } from '#engine/signal';
import type { VideoRequest } from '#kit/videos/videos';
import { NO_VIDEO } from '../../platform/adverts';
import type { Feature } from '../../platform/app-cfg';
import type { HostRules } from '../../platform/host-rules';
import type { WxSDK } from '../../platform/wx-sdk';
import type { GameData } from '../../player/game-data';
import type { Household } from '../../player/household';
import type { PlantCfg } from '../../tables/rows';
import type { GameControl } from '../battle/game-control';

/** The plain way out of an offer comes a little later than the offer. */
const CLOSE_AFTER_MS = 2700;

/** How a dialog was left: '1' after a watched video. */
export type CloseType = '1' | undefined;

/** What dialogs see and change of the game that they cover. */
export interface GameBehind extends Household {
  readonly gameData: GameData;
  readonly gameControl: GameControl;
  readonly grid: { readonly inHand: boolean };
  readonly host: HostRules;
  readonly wxSDK: WxSDK;
  readonly layers: {
    readonly changed: Signal<[dialog: Dialog]>;
    leave(dialog: Dialog): void;
    open(dialog: Dialog): void;
    openScene(path: 'dialog/FreeGold.scene' | 'dialog/ZhaLanSelect.scene'): void;
  };
  readonly levels: { fuhuo(): void; resetGame(): void; initNextGuanka(): void };
  readonly scene: {
    readonly hasSpins: boolean;
    readonly skillsVisible: boolean;
    buy(plant: PlantCfg): boolean;
    hideSkillBox(): void;
  };
}

/** What a dialog shows and decides, without its looks. */
export abstract class Dialog<P = unknown> {
  /** The battle waits until it is closed. */
  readonly pauses: boolean = true;
  /** From `onOpened` until it is closed. Before that it can't be closed either. */
  isOpen = false;
  /** A video is offered. */
  hasVideo = false;
  /** Its button shows a film. Where operators would rather have a share, it shows friends. */
  isVideo = true;
  /** The plain way out is there. */
  canClose = true;
  private video: VideoRequest | undefined;

  constructor(
    readonly game: GameBehind,
    readonly path: string,
    /** What it is about, where the caller says so. */
    readonly given: P,
  ) {}

  /** Runs once the caller that opened the dialog has finished. */
  onOpened(): void {}

  /** Runs once it has gone. */
  protected onClosed(_type: CloseType): void {}

  close(type?: CloseType): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.game.messages.removeByThisObj(this);
    this.game.layers.leave(this);
    this.onClosed(type);
    if (this.pauses) this.game.gameControl.recoveryGame();
  }

  /** Asks for the video that this dialog offers. */
  protected watch(pay: () => void): void {
    const { engine, videos } = this.game;
    this.video ??= { pay, failed: () => engine.log.note(NO_VIDEO) };
    videos.ask(this.video);
  }

  /** Looks whether there is a video, and what its button shows. */
  protected checkBtnVideo(feature: Feature): void {
    const { host, videos } = this.game;
    this.hasVideo = videos.canPlay;
    this.isVideo = host.costsVideo(feature) ?? this.isVideo;
  }

  /** Offers a video if there is one. The plain way out waits until the player has seen the offer. */
  protected offerVideo(feature: Feature): void {
    this.checkBtnVideo(feature);
    this.canClose = false;
    this.game.engine.timers.after(this, CLOSE_AFTER_MS, () => {
      this.canClose = true;
      this.game.layers.changed.send(this);
    });
  }
}
