import type { Engine } from '#engine/engine';
import { AddMiniProgramDialog } from '../dialogs/add-mini-program-dialog';
import { AddProgramAlertDialog } from '../dialogs/add-program-alert-dialog';
import { AwardDialog } from '../dialogs/award-dialog';
import { DailyAwardDialog } from '../dialogs/daily-award-dialog';
import type { Dialog } from '../dialogs/dialog';
import { FlySkillBoxAlertDialog } from '../dialogs/fly-skill-box-alert-dialog';
import { FreeGoldDialog } from '../dialogs/free-gold-dialog';
import { GuankaFailDialog } from '../dialogs/guanka-fail-dialog';
import { GuankaWinDialog } from '../dialogs/guanka-win-dialog';
import { InviteNewPlayerDialog } from '../dialogs/invite-new-player-dialog';
import { LuckyHechengDialog } from '../dialogs/lucky-hecheng-dialog';
import { LuckyPlantBoxDialog } from '../dialogs/lucky-plant-box-dialog';
import { MonsterListDialog } from '../dialogs/monster-list-dialog';
import { PlantBianyiDialog } from '../dialogs/plant-bianyi-dialog';
import { PlayTipsDialog } from '../dialogs/play-tips-dialog';
import { RankView } from '../dialogs/rank-dialog';
import { ShareFailDialog } from '../dialogs/share-fail-dialog';
import { ShopDialog } from '../dialogs/shop-dialog';
import { SubscribeSkillDialog } from '../dialogs/subscribe-skill-dialog';
import { TianFuAlertDialog } from '../dialogs/tian-fu-alert-dialog';
import { TianFuDialog } from '../dialogs/tian-fu-dialog';
import { UnlockMonsterDialog } from '../dialogs/unlock-monster-dialog';
import { UnlockNewModule } from '../dialogs/unlock-new-module';
import { UnlockPlantDialog } from '../dialogs/unlock-plant-dialog';
import { UnlockZhaLanDialog } from '../dialogs/unlock-zha-lan-dialog';
import { ZhaLanSelectDialog } from '../dialogs/zha-lan-select-dialog';
import { ZhuanPanDialog } from '../dialogs/zhuan-pan-dialog';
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
