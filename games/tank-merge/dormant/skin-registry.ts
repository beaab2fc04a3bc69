/** Component classes by the folder of their layouts, of which each has the name of its class. */
const folders: Readonly<Record<string, readonly string[]>> = {
  field_skins: ['GameView', 'GBattle', 'GActor', 'GTank', 'GBullet', 'GZombie', 'GFlyIcon', 'GTails', 'GRewardBox'],
  'UI/UIBattle': ['UIBattle', 'UIPause', 'UIBuffAction', 'UIBuffIcon', 'UIFlyBox'],
  'UI/UINewTank': ['UINewTank'],
  'UI/UICommon': ['UIText', 'UISliderHP', 'UIPopDialog', 'UIPopTips', 'UISellPopDialog', 'UIToggle', 'UIAlert'],
  'UI/UILuckyWheel': ['UILuckyWheel'],
  'UI/UISign': ['UISignDay'],
  'UI/UIDungeon': ['UIDungeon', 'UIDungeon_Cell', 'UIDungeonReward', 'UIDungeonBattle', 'UIEnterDungeon'],
  'UI/UIOfflineReward': ['UIOfflineReward'],
  'UI/UIBank': ['UIBank'],
  'UI/UISpdUp': ['UISpdUp'],
  'UI/UIShop': ['UIShop', 'UIShop_Cell', 'UIShop_Cell2'],
  'UI/UIRank': ['UIRank'],
  'UI/UIAutoCompose': ['UIAutoCompose'],
  'UI/UISetting': ['UISetting'],
  'UI/UIFlyBoxReward': ['UIFlyBoxReward'],
  'UI/UIBuyDiamond': ['UIBuyDiamond'],
  'UI/UIFreeTankUp': ['UIFreeTankUp'],
  'UI/Guide': ['UIGuideView'],
  UI: ['UILoading'],
  'UI/UINativeAd': ['UIPageAd', 'UIBannerAd', 'UINative_1_Ad', 'UIAD_Top'],
  'UI/UITask': ['UITask', 'UITask_Cell', 'UIAchieve_Cell', 'UIPopReward'],
  'UI/UIHts': ['UIHts', 'UIHts_Top'],
  'UI/UILadder': ['UILadder'],
  'UI/UIFreeOrBuyTank': ['UIFreeOrBuyTank'],
  'UI/UILogin': ['UILogin'],
  'UI/UIBulletScreen': ['UIBulletScreen'],
  'UI/UIDownload': ['UIDownload'],
  'UI/UILuckyBag': ['UILuckyBag'],
  'UI/UIActiveBag': ['UIActiveBag'],
  'UI/UI_51Activity': ['UILuckyWheel_51Activity', 'UIBoxIcon', 'UISkinConversion'],
  'UI/UIADBox': ['UIADBox'],
};

/** Buttons and other controls, by the prefix of their names. */
const controls: Readonly<Record<string, string>> = {
  '': 'Btn51Skin BtnBagFree BtnBagVideo BtnBlue BtnBoxVideo BtnBuleStar BtnBulletScreen BtnGreen1 BtnGreen2 BtnGreen3 BtnLabelBlueVideo BtnLuckyBlueVideo BtnNativeAD BtnNoBg ToutiaoShare',
  'UI.':
    'BtnBack BtnBlueVideo BtnBlueVideoStar BtnCancel BtnCloseX BtnDEBUG BtnGreen BtnGreenSetting BtnGreenStarRight BtnIcon BtnIconLabel BtnIconLeft BtnIconRedPoint BtnIconRedPointLeft BtnMainBuy BtnShopBuy',
  'skins.':
    'ButtonSkin CheckBoxSkin HScrollBarSkin HSliderSkin ItemRendererSkin PanelSkin ProgressBarSkin RadioButtonSkin ScrollerSkin TextInputSkin ToggleSwitchSkin VScrollBarSkin VSliderSkin',
};

/** Classes whose skins were entered under the name of another one. */
const misnamed = ['UIBuyDiamond', 'UISellPopDialog', 'UIDungeonReward', 'GEffect'];

/** These names hold what was entered last. */
const renamed: Readonly<Record<string, string>> = {
  UIAutoComposeSkin: 'resource/UI/UIBuyDiamond/UIBuyDiamond',
  UIPopDialogSkin: 'resource/UI/UICommon/UISellPopDialog',
  UIOfflineRewardSkin: 'resource/UI/UIOfflineReward/UIOfflineReward',
  GDungeonSkin: 'resource/field_skins/GDungeon',
  FreeFlag: 'resource/button_skins/Freeflag',
  'UI.BtnGreenStar': 'resource/field_skins/BtnGreenStar',
};

/** Where the layouts of component classes and of named skins lay. This game writes its layouts beside its pages. */
export class SkinRegistry {
  /** By the names of classes. Two kinds of actors share one layout. */
  readonly skins: ReadonlyMap<string, string> = new Map([
    ...Object.entries(folders).flatMap(([folder, classes]) =>
      classes.map((name) => [name, `resource/${folder}/${name}`] as const),
    ),
    ['GEffect', 'resource/field_skins/GActor'],
  ]);

  /** By the names that other layouts use. */
  readonly names: ReadonlyMap<string, string> = new Map([
    ...[...this.skins]
      .filter(([name]) => !misnamed.includes(name))
      .map(([name, path]) => [`${name}Skin`, path] as const),
    ...Object.entries(controls).flatMap(([prefix, list]) =>
      list.split(' ').map((name) => [prefix + name, `resource/button_skins/${name}`] as const),
    ),
    ...Object.entries(renamed),
  ]);

  /** A class without a layout has that of its nearest ancestor. */
  pathOf(component: object): string | undefined {
    for (let type = component.constructor; type.name; type = Object.getPrototypeOf(type)) {
      const path = this.skins.get(type.name);
      if (path) return path;
    }
    return undefined;
  }
}
