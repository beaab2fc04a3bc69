import type { Engine } from '#engine/engine';
import type { Dialog } from '../rules/dialogs/dialog';
import type { Scenes } from '../rules/dialogs/layer-root';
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

type Page<D extends Dialog> = new (engine: Engine, dialog: D) => DialogPage;

const pages: { readonly [Path in keyof Scenes]: Page<InstanceType<Scenes[Path]>> } = {
  'dialog/AddMiniProgram.scene': AddMiniProgramPage,
  'dialog/AddProgramAlertDialog.scene': AddProgramAlertPage,
  'dialog/Award.scene': AwardPage,
  'dialog/DailyAward.scene': DailyAwardPage,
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
  'dialog/ShareFail.scene': ShareFailPage,
  'dialog/Shop.scene': ShopPage,
  'dialog/SubscribeSkillActivity.scene': SubscribeSkillPage,
  'dialog/TianFuAlert.scene': TianFuAlertPage,
  'dialog/TianFu.scene': TianFuPage,
  'dialog/UnlockMonster.scene': UnlockMonsterPage,
  'dialog/UnlockNewModule.scene': UnlockNewModulePage,
  'dialog/UnlockPlant.scene': UnlockPlantPage,
  'dialog/UnlockZhaLan.scene': UnlockZhaLanPage,
  'dialog/ZhaLanSelect.scene': ZhaLanSelectPage,
  'dialog/ZhuanPan.scene': ZhuanPanPage,
};

export function pageOf(engine: Engine, dialog: Dialog): DialogPage {
  const Page = pages[dialog.path as keyof Scenes] as Page<Dialog>;
  return new Page(engine, dialog);
}
