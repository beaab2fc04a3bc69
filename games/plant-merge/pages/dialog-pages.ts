/*
 * Finds the page that draws a dialog. The rules know dialogs by the path of their layout, and the
 * table here gives each path its page class; `pageOf` looks the path up and makes a new page for
 * that one dialog. The table's type is loose so that entries can be added while the program runs,
 * whereas the entries written here are checked against `Scenes`: a path without a page, or a page
 * for the wrong dialog, doesn't compile.
 */
import type { Engine } from '#engine/engine';
import type { Dialog } from '../rules/dialogs/dialog';
import type { Scenes } from '../rules/dialogs/layer-root';
import type { DialogPage } from './dialog-page';
import { FlySkillBoxPage } from './fly-skill-box-page';
import { FreeGoldPage } from './free-gold-page';
import { GuankaFailPage } from './guanka-fail-page';
import { GuankaWinPage } from './guanka-win-page';
import { InviteNewPlayerPage } from './invite-new-player-page';
import { LuckyHechengPage } from './lucky-hecheng-page';
import { LuckyPlantBoxPage } from './lucky-plant-box-page';
import { MonsterListPage } from './monster-list-page';
import { PlantBianyiPage } from './plant-bianyi-page';
import { PlayTipsPage } from './play-tips-page';
import { RankPage } from './rank-page';
import { ShopPage } from './shop-page';
import { UnlockMonsterPage } from './unlock-monster-page';
import { UnlockNewModulePage } from './unlock-new-module-page';
import { UnlockPlantPage } from './unlock-plant-page';
import { UnlockZhaLanPage } from './unlock-zha-lan-page';
import { ZhaLanSelectPage } from './zha-lan-select-page';
import { ZhuanPanPage } from './zhuan-pan-page';

/**
 * A page class takes the dialog it draws as its second argument. The table holds `Page<never>`,
 * since classes that ask for different dialogs have no other parameter type in common.
 */
export type Page<D extends Dialog> = new (engine: Engine, dialog: D) => DialogPage;

/** By the path of the dialog's layout. Hosts with further dialogs add theirs. */
export const dialogPages: Record<string, Page<never>> = {
  'dialog/FlySkillBox.scene': FlySkillBoxPage,
  'dialog/FreeGold.scene': FreeGoldPage,
  'dialog/GuankaFail.scene': GuankaFailPage,
  'dialog/GuankaWin.scene': GuankaWinPage,
  'dialog/InviteNewPlayer.scene': InviteNewPlayerPage,
  'dialog/LuckyHecheng.scene': LuckyHechengPage,
  'dialog/LuckyPlantBox.scene': LuckyPlantBoxPage,
  'dialog/MonsterList.scene': MonsterListPage,
  'dialog/PlantBianyi.scene': PlantBianyiPage,
  'dialog/PlayTips.scene': PlayTipsPage,
  'dialog/Rank.scene': RankPage,
  'dialog/Shop.scene': ShopPage,
  'dialog/UnlockMonster.scene': UnlockMonsterPage,
  'dialog/UnlockNewModule.scene': UnlockNewModulePage,
  'dialog/UnlockPlant.scene': UnlockPlantPage,
  'dialog/UnlockZhaLan.scene': UnlockZhaLanPage,
  'dialog/ZhaLanSelect.scene': ZhaLanSelectPage,
  'dialog/ZhuanPan.scene': ZhuanPanPage,
} satisfies { readonly [Path in keyof Scenes]: Page<InstanceType<Scenes[Path]>> };

export function pageOf(engine: Engine, dialog: Dialog): DialogPage {
  // The path must be in the table by now; for one that isn't, `new` throws a TypeError. The cast
  // is needed because a lookup by text no longer tells which dialog the page takes.
  return new dialogPages[dialog.path]!(engine, dialog as never);
}
