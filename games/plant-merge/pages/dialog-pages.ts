import type { Engine } from '#engine/engine';
import { AddMiniProgramDialog } from '../rules/dialogs/add-mini-program-dialog';
import { AddProgramAlertDialog } from '../rules/dialogs/add-program-alert-dialog';
import { AwardDialog } from '../rules/dialogs/award-dialog';
import { DailyAwardDialog } from '../rules/dialogs/daily-award-dialog';
import type { Dialog } from '../rules/dialogs/dialog';
import { FlySkillBoxAlertDialog } from '../rules/dialogs/fly-skill-box-alert-dialog';
import { FreeGoldDialog } from '../rules/dialogs/free-gold-dialog';
import { GuankaFailDialog } from '../rules/dialogs/guanka-fail-dialog';
import { GuankaWinDialog } from '../rules/dialogs/guanka-win-dialog';
import { InviteNewPlayerDialog } from '../rules/dialogs/invite-new-player-dialog';
import { LuckyHechengDialog } from '../rules/dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from '../rules/dialogs/lucky-plant-box-dialog';
import { MonsterListDialog } from '../rules/dialogs/monster-list-dialog';
import { PlantBianyiDialog } from '../rules/dialogs/plant-bianyi-dialog';
import { PlayTipsDialog } from '../rules/dialogs/play-tips-dialog';
import { RankView } from '../rules/dialogs/rank-dialog';
import { ShareFailDialog } from '../rules/dialogs/share-fail-dialog';
import { ShopDialog } from '../rules/dialogs/shop-dialog';
import { SubscribeSkillDialog } from '../rules/dialogs/subscribe-skill-dialog';
import { TianFuAlertDialog } from '../rules/dialogs/tian-fu-alert-dialog';
import { TianFuDialog } from '../rules/dialogs/tian-fu-dialog';
import { UnlockMonsterDialog } from '../rules/dialogs/unlock-monster-dialog';
import { UnlockNewModule } from '../rules/dialogs/unlock-new-module';
import { UnlockPlantDialog } from '../rules/dialogs/unlock-plant-dialog';
import { UnlockZhaLanDialog } from '../rules/dialogs/unlock-zha-lan-dialog';
import { ZhaLanSelectDialog } from '../rules/dialogs/zha-lan-select-dialog';
import { ZhuanPanDialog } from '../rules/dialogs/zhuan-pan-dialog';
import { AwardPage } from './award-page';
import { DailyAwardPage } from './daily-award-page';
import type { DialogPage } from './dialog-page';
import { FlySkillBoxPage } from './fly-skill-box-page';
import { FreeGoldPage } from './free-gold-page';
import { GuankaFailPage } from './guanka-fail-page';
import { GuankaWinPage } from './guanka-win-page';
import { InviteNewPlayerPage } from './invite-new-player-page';
import { LuckyHechengPage } from './lucky-hecheng-page';
import { LuckyPlantBoxPage } from './lucky-plant-box-page';
import { MonsterListPage } from './monster-list-page';
import { AddMiniProgramPage, AddProgramAlertPage, ShareFailPage, SubscribeSkillPage, TianFuAlertPage } from './notices';
import { PlantBianyiPage } from './plant-bianyi-page';
import { PlayTipsPage } from './play-tips-page';
import { RankPage } from './rank-page';
import { ShopPage } from './shop-page';
import { TianFuPage } from './tian-fu-page';
import { UnlockMonsterPage } from './unlock-monster-page';
import { UnlockNewModulePage } from './unlock-new-module-page';
import { UnlockPlantPage } from './unlock-plant-page';
import { UnlockZhaLanPage } from './unlock-zha-lan-page';
import { ZhaLanSelectPage } from './zha-lan-select-page';
import { ZhuanPanPage } from './zhuan-pan-page';

type Make = (engine: Engine, dialog: Dialog<never>) => DialogPage | undefined;

/** The looks of one kind of dialog. */
const page =
  <D extends Dialog<never>>(
    Kind: new (...given: never[]) => D,
    Page: new (engine: Engine, dialog: D) => DialogPage,
  ): Make =>
  (engine, dialog) =>
    dialog instanceof Kind ? new Page(engine, dialog) : undefined;

/** How each dialog looks. Adding one is adding a line. */
const pages: readonly Make[] = [
  page(AddMiniProgramDialog, AddMiniProgramPage),
  page(AddProgramAlertDialog, AddProgramAlertPage),
  page(AwardDialog, AwardPage),
  page(DailyAwardDialog, DailyAwardPage),
  page(FlySkillBoxAlertDialog, FlySkillBoxPage),
  page(FreeGoldDialog, FreeGoldPage),
  page(GuankaFailDialog, GuankaFailPage),
  page(GuankaWinDialog, GuankaWinPage),
  page(InviteNewPlayerDialog, InviteNewPlayerPage),
  page(LuckyHechengDialog, LuckyHechengPage),
  page(LuckyPlantBoxDialog, LuckyPlantBoxPage),
  page(MonsterListDialog, MonsterListPage),
  page(PlantBianyiDialog, PlantBianyiPage),
  page(PlayTipsDialog, PlayTipsPage),
  page(RankView, RankPage),
  page(ShareFailDialog, ShareFailPage),
  page(ShopDialog, ShopPage),
  page(SubscribeSkillDialog, SubscribeSkillPage),
  page(TianFuAlertDialog, TianFuAlertPage),
  page(TianFuDialog, TianFuPage),
  page(UnlockMonsterDialog, UnlockMonsterPage),
  page(UnlockNewModule, UnlockNewModulePage),
  page(UnlockPlantDialog, UnlockPlantPage),
  page(UnlockZhaLanDialog, UnlockZhaLanPage),
  page(ZhaLanSelectDialog, ZhaLanSelectPage),
  page(ZhuanPanDialog, ZhuanPanPage),
];

export function pageOf(engine: Engine, dialog: Dialog<never>): DialogPage {
  for (const make of pages) {
    const made = make(engine, dialog);
    if (made) return made;
  }
  throw new Error(`No page shows ${dialog.constructor.name}`);
}
