/*
 * Holds what callers from outside need beyond a dialog's own members: further values, further
 * names for parts of its page, and something to show when nothing is given. All three tables go by
 * layout path, and a path without an entry simply adds nothing. In the table of parts a slash
 * leads from one label to another within it, so "lucky/plant" is the plant inside "lucky". The
 * tables are read when a dialog and its page are put together under one name.
 */
import { getBuyPlantByType } from '../../player/prices';
import { DIAMONDS } from '../../rules/dialogs/fly-skill-box-alert-dialog';
import { RATE } from '../../rules/dialogs/guanka-win-dialog';
import { adMaxTimes, freeMaxTimes } from '../../rules/dialogs/zhuan-pan-dialog';
import { PlantType } from '../../shell/constant';
import type { Confings } from '../../tables/confings';
import type { allScenes } from './all-dialogs';

/**
 * Taken from a type-only import, so this module doesn't load the table of dialogs at run time. The
 * paths are still checked against it.
 */
type AllScenes = typeof allScenes;

/** What callers from outside also ask a dialog for. */
export const values: { readonly [Path in keyof AllScenes]?: (dialog: InstanceType<AllScenes[Path]>) => object } = {
  'dialog/FlySkillBox.scene': ({ awardCount, awardName, prize }) => ({
    count: awardCount,
    cfgName: awardName,
    // A function, because callers ask it as a question. The prize is the one the dialog had when
    // these values were gathered.
    isDaimond: () => prize === DIAMONDS,
  }),
  'dialog/FreeGold.scene': ({ gold }) => ({ bestCost: gold.div(1.5) }),
  'dialog/GuankaWin.scene': () => ({ rate: RATE }),
  'dialog/LuckyHecheng.scene': ({ given: [cfg, luckyCfg, handler] }) => ({ cfg, luckyCfg, handler }),
  'dialog/LuckyPlantBox.scene': ({ given: [index] }) => ({ index }),
  'dialog/ShareFail.scene': ({ given }) => given,
  'dialog/Shop.scene': ({ game: { confings, gameData }, rows }) => ({
    _singleData: confings.getPlantsByType(PlantType.Single),
    _buffData: confings.getPlantsByType(PlantType.Buff),
    _rangeData: confings.getPlantsByType(PlantType.Range),
    _listData: rows,
    // indexOf gives -1 for a plant that isn't among the rows, also when no plant was found for the
    // type. Math.max turns that into 0, the first row, so callers get a usable index as long as
    // there are rows.
    getMoveToIndex: (type: number) => Math.max(0, rows.indexOf(getBuyPlantByType(gameData, type)!)),
  }),
  'dialog/UnlockPlant.scene': ({ cfg }) => ({ gold: cfg.newTurret }),
  'dialog/ZhuanPan.scene': () => ({ freeMaxTimes, adMaxTimes, startRotation: 0 }),
};

/** Ways out of a dialog about one thing. */
const offer = { guangImg: 'light', closeBtn: 'getBtn' } as const;

/** Parts of a dialog's looks that callers from outside know by further names. */
export const parts: { readonly [Path in keyof AllScenes]?: Readonly<Record<string, string>> } = {
  'dialog/AddProgramAlertDialog.scene': { btnClose: 'closeBtn' },
  'dialog/Award.scene': { getMoreBtn: 'shareBtn' },
  'dialog/FlySkillBox.scene': { ...offer, btnGet: 'shareBtn' },
  'dialog/FreeGold.scene': { btn_get: 'shareBtn', btn_close: 'getBtn' },
  'dialog/GuankaFail.scene': { ...offer, closeBtn_bg: 'mainBtn' },
  'dialog/GuankaWin.scene': { guangImg: 'light', getBtn_bg: 'mainBtn' },
  'dialog/LuckyHecheng.scene': {
    plantImg0: 'source0/plant',
    plantImg1: 'source1/plant',
    plantImg2: 'lucky/plant',
    lvBg0: 'source0/badge',
    lvBg1: 'source1/badge',
    lvBg2: 'lucky/badge',
    lvClip0: 'source0/level',
    lvClip1: 'source1/level',
    lvClip2: 'lucky/level',
    luckyBtn: 'shareBtn',
    normalBtn: 'getBtn',
  },
  'dialog/LuckyPlantBox.scene': { btn_close: 'getBtn', btn_get: 'shareBtn', btn_free: 'mainBtn' },
  'dialog/PlantBianyi.scene': { bianyiBtn: 'mainBtn' },
  'dialog/ShareFail.scene': { btn_close: 'closeBtn', btn_share: 'okBtn', txt_tips: 'text' },
  'dialog/SubscribeSkillActivity.scene': { btn_close: 'closeBtn', btn_get: 'okBtn' },
  'dialog/TianFuAlert.scene': { typeTxt: 'text', valueTxt: 'text' },
  'dialog/UnlockMonster.scene': { ...offer, pic: 'figure', closeBtn: 'mainBtn' },
  'dialog/UnlockPlant.scene': { icon: 'new/plant' },
  'dialog/UnlockZhaLan.scene': { ...offer, backBtn: 'getBtn', useBtn: 'mainBtn' },
};

/** What a dialog's looks are about for as long as nobody says so. */
export function examples({ getPlantById, tuJianCfg, zhalanCfg }: Confings): {
  readonly [Path in keyof AllScenes]?: object;
} {
  // One plant stands in wherever a dialog needs any plant at all.
  const plant = getPlantById(10101);
  // `given` goes to the dialog's constructor, and a caller's own `given` replaces it. Afterwards
  // the whole entry is assigned onto the finished dialog, which is how `cfg` gets into the lucky
  // plant box.
  return {
    'dialog/AddProgramAlertDialog.scene': { given: {} },
    'dialog/Award.scene': { given: [0] },
    'dialog/GuankaWin.scene': { given: [0] },
    'dialog/LuckyHecheng.scene': { given: [plant, getPlantById(10103)] },
    'dialog/LuckyPlantBox.scene': { given: [0], cfg: plant },
    'dialog/PlantBianyi.scene': { given: [0, 1] },
    'dialog/ShareFail.scene': { given: { failMsg: '' } },
    'dialog/UnlockMonster.scene': { given: tuJianCfg[0] },
    'dialog/UnlockPlant.scene': { given: [plant] },
    'dialog/UnlockZhaLan.scene': { given: zhalanCfg[0] },
  };
}
