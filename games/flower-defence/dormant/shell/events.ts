import type { BlockDataVO, GardenItemDataVO, PotDataVO } from '../../player/garden-data';

/** Something for the garden that was drawn. */
export interface PotDropStruct {
  /** A seed, a decoration, experience, coins or gems. */
  readonly type: 1 | 2 | 3 | 4 | 5;
  readonly cnt: number;
  /** Which seed or decoration it is. */
  readonly id?: number;
}

/** What the rooms behind the battle tell each other. */
declare module '../../shell/events' {
  interface Events {
    RES_GARDENOVER: [];
    UI_WINFAILRESTART: [];
    LUCK_NUMCHANGE: [];
    ON_CARD_UPDATE: [card: { readonly id: number }];
    ON_CARD_SHOP_UPDATE: [];
    ON_CARD_BOOK_UPDATE: [];
    UPDATA_INVESTLIST: [];
    UPDATA_TRYPLAYLIST: [];
    GUIDE_LOAD_COMPLETE: [];
    GARDEN_LEVEL: [];
    GARDEN_EXP: [];
    GARDEN_ADDITEM: [item: GardenItemDataVO];
    GARDEN_RETURNPLANT: [block: BlockDataVO, item: GardenItemDataVO];
    GARDEN_POTDROP: [pot: PotDataVO, drop: PotDropStruct];
    GARDEN_BLOCKDROP: [block: BlockDataVO, drops: readonly PotDropStruct[]];
    GARDEN_PUTDOWN_SEED: [pot: PotDataVO];
    GARDEN_PUTDOWN_PLANT: [block: BlockDataVO];
    GARDEN_PUTDOWN_DECORAT: [item: GardenItemDataVO];
    GARDEN_PUTDOWN_BG: [item: GardenItemDataVO];
    GARDEN_PUTUP_BG: [item: GardenItemDataVO];
    GARDEN_RETURN_DECORAT: [item: GardenItemDataVO];
    GARDEN_STOREHOUSE_STATE: [isOpen: boolean];
    PLANT_SETKILLANI: [{ readonly isShow: boolean }];
    PLANT_SUNSHINE_INGARDEN: [isOn: boolean];
    PLANT_AllPlant_EXCITING_BYOFFTIME: [];
    PLANT_HAPPYCOMPLETE_INGARDEN: [];
    NET_DATAOK: [];
    ENV_BADFRAME: [];
  }
}
