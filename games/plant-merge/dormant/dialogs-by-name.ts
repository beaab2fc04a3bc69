import type { PlantMerge } from '../plant-merge';
import type { Scenes } from '../rules/dialogs/layer-root';

const paths: Readonly<Record<string, keyof Scenes>> = {
  AddMiniProgramDialog: 'dialog/AddMiniProgram.scene',
  AddProgramAlertDialog: 'dialog/AddProgramAlertDialog.scene',
  AwardDialog: 'dialog/Award.scene',
  DailyAwardDialog: 'dialog/DailyAward.scene',
  FlySkillBoxAlertDialog: 'dialog/FlySkillBox.scene',
  FreeGoldDialog: 'dialog/FreeGold.scene',
  GuankaFailDialog: 'dialog/GuankaFail.scene',
  GuankaWinDialog: 'dialog/GuankaWin.scene',
  InviteNewPlayerDialog: 'dialog/InviteNewPlayer.scene',
  LuckyHechengDialog: 'dialog/LuckyHecheng.scene',
  LuckyPlantBoxDialog: 'dialog/LuckyPlantBox.scene',
  MonsterListDialog: 'dialog/MonsterList.scene',
  PlantBianyiDialog: 'dialog/PlantBianyi.scene',
  PlayTipsDialog: 'dialog/PlayTips.scene',
  RankView: 'dialog/Rank.scene',
  ShareFailDialog: 'dialog/ShareFail.scene',
  ShopDialog: 'dialog/Shop.scene',
  SubscribeSkillDialog: 'dialog/SubscribeSkillActivity.scene',
  TianFuAlertDialog: 'dialog/TianFuAlert.scene',
  TianFuDialog: 'dialog/TianFu.scene',
  UnlockMonsterDialog: 'dialog/UnlockMonster.scene',
  UnlockNewModule: 'dialog/UnlockNewModule.scene',
  UnlockPlantDialog: 'dialog/UnlockPlant.scene',
  UnlockZhaLanDialog: 'dialog/UnlockZhaLan.scene',
  ZhaLanSelectDialog: 'dialog/ZhaLanSelect.scene',
  ZhuanPanDialog: 'dialog/ZhuanPan.scene',
};

/** Each dialog can be opened by its name. Its `instance` is there only as long as it is open. */
export function dialogsByName({ layers }: PlantMerge): object {
  const open = layers.openScene.bind(layers) as (path: string, ...given: unknown[]) => void;
  const entries = Object.entries(paths).map(([name, path]) => [
    name,
    {
      path,
      open: (...given: unknown[]) => open(path, ...given),
      get instance() {
        return layers.dialogs.find((dialog) => dialog.path === path) ?? null;
      },
    },
  ]);
  return Object.fromEntries(entries) as object;
}
