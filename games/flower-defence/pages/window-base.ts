import type { Engine } from '#engine/engine';
import type { Pattern } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { Layer } from '#engine/screens/screens';
import { letThrough } from '#engine/touch/touch';
import type { VideoRequest } from '#kit/videos/videos';
import type { FlowerDefence } from '../flower-defence';
import type { ShareInfo } from '../platform/zk-common';
import type { WindowName } from '../shell/windows';
import type { ViewMgr } from './view-mgr';
import { type WindowRow, windowRows } from './window-rows';

/** What every window stands on. */
export interface Around {
  readonly engine: Engine;
  readonly game: FlowerDefence;
  readonly view: ViewMgr;
}

/** So long it takes to spring up. */
const POP_MS = 400;

/** A window over the scene. The view manager alone makes and opens it. */
export abstract class WindowBase<Param = unknown, P extends Pattern = Pattern> extends Screen<P> {
  name!: WindowName;
  /** Announcements darken nothing, lie below all other windows, and let touches through: a thumb buys on meanwhile. */
  protected readonly layer: Layer = 'dialog';
  /** The battle stands still while it is open. */
  protected readonly stopsBattle: boolean = false;
  /** It stays open when another scene comes. */
  protected readonly lasts: boolean = false;
  /** What another host still has to show for a bonus. */
  private asked: ShareInfo | undefined;

  protected readonly game: FlowerDefence;
  protected readonly view: ViewMgr;

  constructor({ engine, game, view }: Around, pattern: P) {
    super(engine, pattern);
    this.game = game;
    this.view = view;
  }

  /** Also told while it is open: then only what it shows is new. */
  Show(_param: Param): void {
    const { curShowWinList, screens } = this.view;
    this.asked = undefined;
    screens.show(this, this.layer);
    if (!this.lasts && !curShowWinList.includes(this as WindowBase)) curShowWinList.push(this as WindowBase);
    this.engine.timers.after(this, POP_MS, () => this.refresh(), { name: 'refresh' });
  }

  Hide(): void {
    const { curShowWinList, screens } = this.view;
    screens.hide(this);
    const at = curShowWinList.indexOf(this as WindowBase);
    if (at >= 0) curShowWinList.splice(at, 1);
    this.view.onViewClose(this as WindowBase);
    // The next one in the queue may be this one again.
    this.view.hideWindow(this as WindowBase);
  }

  /** There is nothing to show. What it may be showing stays. */
  protected leave(): void {
    if (!this.isOpen) this.Hide();
  }

  /** It has fully come up. */
  refresh(): void {}

  Dispose(): void {
    this.root.destroy({ children: true });
  }

  override opened(): void {
    const { common, gameMgr, policy } = this.game;
    const { advert, banner, opened } = this.row;
    if (this.layer === 'view') letThrough(this.root);
    if (this.stopsBattle) gameMgr.stoppedBy.add(this);
    if (opened !== undefined) this.report(opened);
    if (banner === 'late') {
      this.engine.timers.after(this, 1000 * common.config.getBannerDelayTime(), () => policy.showBannerAd(true));
    } else if (banner) policy.showBannerAd(true);
    const chance = common.config.number('safeprobability', 0);
    if (advert && Math.floor(100 * this.engine.random()) < chance) policy.ShowInterstitialAd('');
  }

  override closed(): void {
    this.game.gameMgr.stoppedBy.delete(this);
    if (this.row.banner) this.game.policy.showBannerAd(false);
  }

  protected report(id: number, first?: string, second?: string): void {
    this.game.common.mpsdk.reportEvent(id, first, second);
  }

  /**
   * More than the plain way gives. It comes at once here; some hosts show something of their own first, and `give`
   * learns of it.
   */
  protected bonus(give: (isEarned: boolean) => void): void {
    const { bonus, isTold, share: shareid, sharesOn = 'qq' } = this.row;
    const { common, share } = this.game;
    const { isqqgame, iswxgame } = common.platform;
    const report = (step: string): void => {
      if (bonus !== undefined) this.report(bonus, step);
    };
    report('start');
    if (shareid === undefined || !{ qq: isqqgame, wx: iswxgame }[sharesOn]) {
      give(false);
      if (isTold) report('end');
      return;
    }
    this.asked ??= {
      shareid,
      pay: () => {
        this.asked = undefined;
        give(true);
        report('end');
      },
      failed: () => report('false'),
    };
    share.forceVideo(this.asked);
  }

  /** The same for a video of the box. */
  protected bonusFor(video: VideoRequest): void {
    this.bonus(() => this.game.share.ask(video));
  }

  protected get row(): WindowRow {
    return windowRows[this.name] ?? {};
  }
}
