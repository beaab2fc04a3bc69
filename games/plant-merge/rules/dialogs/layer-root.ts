/*
 * Maps layout paths to dialog classes and keeps the stack of dialogs. openScene builds a dialog
 * from its path, open lists it at once but starts it in a later call, and leave takes it out
 * again. Signals tell listeners when a dialog has opened, closed or changed; changed is sent by
 * the dialogs themselves, for example by MonsterListDialog after an award is taken.
 */
import { Signal } from '#engine/signal';
import { openings } from '../../shell/reports';
import type { Dialog, GameBehind } from './dialog';
import { FlySkillBoxAlertDialog } from './fly-skill-box-alert-dialog';
import { FreeGoldDialog } from './free-gold-dialog';
import { GuankaFailDialog } from './guanka-fail-dialog';
import { GuankaWinDialog } from './guanka-win-dialog';
import { InviteNewPlayerDialog } from './invite-new-player-dialog';
import { LuckyHechengDialog } from './lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from './lucky-plant-box-dialog';
import { MonsterListDialog } from './monster-list-dialog';
import { PlantBianyiDialog } from './plant-bianyi-dialog';
import { PlayTipsDialog } from './play-tips-dialog';
import { RankView } from './rank-dialog';
import { ShopDialog } from './shop-dialog';
import { UnlockMonsterDialog } from './unlock-monster-dialog';
import { UnlockNewModule } from './unlock-new-module';
import { UnlockPlantDialog } from './unlock-plant-dialog';
import { UnlockZhaLanDialog } from './unlock-zha-lan-dialog';
import { ZhaLanSelectDialog } from './zha-lan-select-dialog';
import { ZhuanPanDialog } from './zhuan-pan-dialog';

/** Every dialog that players meet, by the path of its layout. */
export const scenes = {
  'dialog/FlySkillBox.scene': FlySkillBoxAlertDialog,
  'dialog/FreeGold.scene': FreeGoldDialog,
  'dialog/GuankaFail.scene': GuankaFailDialog,
  'dialog/GuankaWin.scene': GuankaWinDialog,
  'dialog/InviteNewPlayer.scene': InviteNewPlayerDialog,
  'dialog/LuckyHecheng.scene': LuckyHechengDialog,
  'dialog/LuckyPlantBox.scene': LuckyPlantBoxDialog,
  'dialog/MonsterList.scene': MonsterListDialog,
  'dialog/PlantBianyi.scene': PlantBianyiDialog,
  'dialog/PlayTips.scene': PlayTipsDialog,
  'dialog/Rank.scene': RankView,
  'dialog/Shop.scene': ShopDialog,
  'dialog/UnlockMonster.scene': UnlockMonsterDialog,
  'dialog/UnlockNewModule.scene': UnlockNewModule,
  'dialog/UnlockPlant.scene': UnlockPlantDialog,
  'dialog/UnlockZhaLan.scene': UnlockZhaLanDialog,
  'dialog/ZhaLanSelect.scene': ZhaLanSelectDialog,
  'dialog/ZhuanPan.scene': ZhuanPanDialog,
} as const;

export type Scenes = typeof scenes;
/**
 * What the dialog class behind a path expects as given, read from its instance type.
 */
type Given<Path extends keyof Scenes> = InstanceType<Scenes[Path]>['given'];
/**
 * The arguments after the path: none when given is unknown, otherwise exactly one. GuankaWin needs
 * a tuple with its gold, while ZhaLanSelect is opened with the path alone.
 */
export type Parameter<Path extends keyof Scenes> = {
  [P in Path]: unknown extends Given<P> ? [] : [given: Given<P>];
}[Path];

/** Opens dialogs over the main screen. A new one lies above those that are open. */
export class LayerRoot {
  /** Open ones, the topmost last. */
  dialogs: readonly Dialog[] = [];
  readonly opened = new Signal<[dialog: Dialog]>();
  readonly closed = new Signal<[dialog: Dialog]>();
  /** Something that a dialog shows is different now. */
  readonly changed = new Signal<[dialog: Dialog]>();

  constructor(private readonly game: GameBehind) {}

  openScene<Path extends keyof Scenes>(path: Path, ...[given]: Parameter<Path>): void {
    // The compiler cannot pair a path with the given of its own constructor here, hence the cast;
    // Parameter has already checked the pair at the caller.
    this.open(new scenes[path](this.game, path, given as never));
  }

  open(dialog: Dialog): void {
    const { given, path } = dialog;
    // Two fingers on one button open it once.
    if (given === undefined && this.dialogs.some((each) => each.path === path)) return;
    // Listed before it opens, so that a second tap, or the news looking at dialogs.length, finds
    // it already.
    this.dialogs = [...this.dialogs, dialog];
    this.game.engine.later.call(dialog, () => {
      if (dialog.pauses) this.game.gameControl.pauseGame();
      dialog.isOpen = true;
      if (openings[path]) this.game.reports.add(openings[path]);
      // Runs before opened is sent, so listeners find what it sets, such as a drawn prize.
      dialog.onOpened();
      this.opened.send(dialog);
    });
  }

  leave(dialog: Dialog): void {
    // Taken out first: listeners of closed see the list without it.
    this.dialogs = this.dialogs.filter((each) => each !== dialog);
    this.closed.send(dialog);
  }
}
