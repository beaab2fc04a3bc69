/*
 * Answers questions about the garden from the save, draws drops from the sheet and turns buffs
 * into text. The function returns one object whose queries read the save at the time of the call,
 * so they follow changes to it. On creation it also adds itself to the battle's sources of buffs.
 * Between calls it keeps a count of zombies, which decides when a kill may bring a drop.
 * GetDropByType and OnGardenLevelUp go through this, so they have to be called on the object and
 * not pulled out of it.
 */
import type { CardBuffType } from '../../player/buffs';
import type { BlockDataVO, GardenDataVO, GardenItemDataVO, PotDataVO } from '../../player/garden-data';
import { CreateOrginData } from '../../player/garden-data';
import type { Battle } from '../../rules/battle';
import { Getweight } from '../../shell/math-utils';
import { DressConfigConfig } from '../../tables/records';
import type { DressRow } from '../../tables/rows';
import type { PlantCards } from '../cards/plant-cards';
import type { PotDropStruct } from '../shell/events';
import { numbered } from '../tables/numbered';
import { GardenDropConfig, GardenLevelConfig, PlantsCardBuffConfig } from '../tables/records';
import type { GardenDropRow } from '../tables/rows';
import { addUp, type BuffEntry, shareOf } from './buff-entry';
import { EnumPlantGardenState } from './garden-plant';
import { plantSayList1, plantSayList2 } from './garden-sayings';
import { EPotDropType } from './pot-drop';
import type { Sunshine } from './sunshine';

/** What may bring something for the garden. */
export const EnumGardenDropEventType = {
  LevelUp: 1,
  KillZombie: 2,
  Exciting: 3,
  SunShine: 4,
  Rain: 5,
  Insecticidal: 6,
  HamsteDie: 7,
  TreasureStun: 8,
  TreasureDie: 9,
} as const;
export type EnumGardenDropEventType = (typeof EnumGardenDropEventType)[keyof typeof EnumGardenDropEventType];

export const EGardenItemType = { Decorat: 1, GardenBG: 2, GemJar: 3 } as const;
type EGardenItemType = (typeof EGardenItemType)[keyof typeof EGardenItemType];

/** The one seed and the one decoration that are ever drawn. */
const DRAWN: { readonly [T in EPotDropType]?: number } = { 1: 10001, 2: 20001 };

/** A drop of coins is worth this part of the best plant in the shop. */
const GOLD_PART = 7;

/** A plot with its plant. */
interface Plot {
  readonly Plant: { readonly level: number } | null;
  readonly PlantState: EnumPlantGardenState;
  readonly data: BlockDataVO;
}

/**
 * Only game is read when the manager is made. The cards, the sunshine and the land are looked up
 * inside the methods, so they may be set later; the land even needs the manager for its own
 * constructor.
 */
interface Around {
  readonly game: Battle;
  readonly cards: PlantCards;
  readonly sunshine: Sunshine;
  readonly land: { readonly BlockList: readonly Plot[] };
  readonly isGardenShown: boolean;
}

/**
 * Answers everything that is asked about the garden. Its writers take whatever they are told and keep nothing: how a
 * garden grows has yet to be decided, and until then every garden stays as it was planted.
 */
export function gardenMgr(rooms: Around) {
  const { buffs, config, engine, gameMgr, player, prices } = rooms.game;
  // A function and not a constant, so that gardenData is taken from the save anew each time, even
  // if the save has been replaced.
  const data = (): GardenDataVO => gameMgr.data.gardenData;
  const getconfig = (id: number): DressRow | undefined => config.GetData(DressConfigConfig, id);
  // Several items can share a configid, so this is a list, and an empty one if there are none.
  const getItemListByID = (id: number): GardenItemDataVO[] => data().itemList.filter(({ configid }) => configid === id);
  const getGardenBlockByIndex = (index: number): Plot | undefined => rooms.land.BlockList[index];
  /** What the garden's level gives to the battle. */
  const _level_BuffList: readonly BuffEntry[] = [];

  // What falls.

  const getDropByConfig = (row: GardenDropRow): PotDropStruct[] => {
    let hits = 0;
    // True with the row's probability: for 0.25 the draw has to lie above 0.75. Each die adds one
    // hit at most.
    for (let dice = 0; dice < row.DiceTime; dice++) hits += Number(engine.random() > 1 - row.Probability);
    const weights = numbered(row, 'Weight');
    // LeastDrop is a floor and not an extra: one hit with a LeastDrop of 2 gives two drops, three
    // hits give three. Each of them draws its own type.
    return Array.from({ length: Math.max(hits, row.LeastDrop) }, () => {
      const type = Getweight(engine.random, weights) as EPotDropType;
      // Coins follow the prices at the moment of the drop and aren't rounded: a best price of 700
      // gives 100. Other types read the column that carries their number, such as value1 for type
      // 1.
      const cnt = type === EPotDropType.Gold ? prices.GetMaxADPlantPrice() / GOLD_PART : row[`value${type}`]!;
      // Types without an entry in DRAWN spread undefined, which adds nothing, so a drop of coins
      // has no id at all.
      return { type, cnt, ...(DRAWN[type] && { id: DRAWN[type] }) };
    });
  };

  // What its level gives.

  /** Of this level and all below it together. */
  const getGardenLevelBuffByLevel = (level: number): BuffEntry[] => {
    // Level 3 takes in the rows of levels 1, 2 and 3; the order of the sheet doesn't matter.
    const rows = config.GetDataList(GardenLevelConfig).filter(({ Level }) => Level <= level);
    const found: BuffEntry[] = [];
    for (const row of rows) {
      const rates = numbered(row, 'Rate');
      for (const [index, buff] of numbered(row, 'Buff').entries()) {
        // A zero ends the list of this row, and columns behind it aren't read. Buff and rate
        // belong together by their index.
        if (buff === 0) break;
        found.push({ key: buff as CardBuffType, value: rates[index]! });
      }
    }
    return addUp(found);
  };
  // The value is a share and is written as per cent: 0.05 puts 5% in the place of %s. An unknown
  // buff is logged and gives an empty text, so a list of texts can still be built.
  const getBuffText = ({ key, value }: BuffEntry): string => {
    const text = config.GetData(PlantsCardBuffConfig, key)?.Describe;
    if (text === undefined) engine.log.error(`no buff type-->${key}`);
    return text?.replace('%s', percent(value)) ?? '';
  };
  // One line for each entry. An unknown buff leaves its line empty.
  const textOf = (all: readonly BuffEntry[]): string => all.map(getBuffText).join('\n');
  // Zero as long as the garden is locked, whatever the list holds.
  const getLevelBuffValueByType = (type: CardBuffType): number =>
    gameMgr.isUnlockGarden ? shareOf(_level_BuffList, type) : 0;
  // Done once for each manager, so a second one on the same battle would be a second source there.
  buffs.sources.push(getLevelBuffValueByType);

  return {
    plantSayList1,
    plantSayList2,
    CreateOrginData,
    _level_BuffList,
    get GardenLevel(): number {
      return data().level;
    },

    // What there is.

    getconfig,
    // Found by position in the list, not by the record's own index, for pots, plots and items
    // alike. The two agree only while the lists keep their order.
    getPotByIndex: (index: number): PotDataVO | undefined => data().potList[index],
    getBlockByIndex: (index: number): BlockDataVO | undefined => data().blockList[index],
    getItemByIndex: (index: number): GardenItemDataVO | undefined => data().itemList[index],
    getItemListByID,
    // Only null means unused; a 0 would count as used.
    getItemListByID_UnUse: (id: number) => getItemListByID(id).filter(({ usedid }) => usedid === null),
    getItemListByID_Used: (id: number) => getItemListByID(id).filter(({ usedid }) => usedid !== null),
    // An item knows just its configid, so the type comes from the sheet. Items whose id has no row
    // there are left out.
    getItemListByType: (type: EGardenItemType) =>
      data().itemList.filter(({ configid }) => getconfig(configid)?.type === type),
    // Looks through the whole sheet, whether the player owns the thing or not.
    getOrnamentListByType: (type: EGardenItemType) =>
      config.GetDataList(DressConfigConfig).filter((row) => row.type === type),
    // Undefined when all pots are taken, as with the plots below.
    getEmptyPot: () => data().potList.find(({ itemindex }) => itemindex === null),
    getEmptyBlock: () => data().blockList.find(({ itemindex }) => itemindex === null),
    getGardenBlockByIndex,
    // Asks the plants that stand on the land, not the item list, and gives the record of the first
    // plot that fits. Plots without a plant never match a level.
    getBlockByPlantID: (level: number) => rooms.land.BlockList.find(({ Plant }) => Plant?.level === level)?.data,
    // The record tells whether something is planted, but only the plot on the land knows whether
    // it sleeps. If the land has no such plot, the record alone decides.
    canRemovePlant: ({ itemindex, index }: BlockDataVO): boolean =>
      itemindex !== null && getGardenBlockByIndex(index)?.PlantState !== EnumPlantGardenState.Sleep,

    // Counts and times.

    getLevelTime: () => data().lastLeaveGardenTime,
    getBankDiamondCount: () => data().bankDiamondCount,
    getDailyExcitingCountStr: () => player.GetDailyStorageCount(data().dailyExcitingCountStr),
    getDailyFreeSunshineCountStr: () => player.GetDailyStorageCount(data().dailyFreeSunshineCountStr),
    getDailyAddExp: () => player.GetDailyStorageCount(data().dailyAddExpStr),
    // A getter, so the answer is that of the moment and not that of the manager's creation.
    get isSunShine(): boolean {
      return rooms.sunshine.isOn;
    },
    get sunShineCloseTime(): number {
      return rooms.sunshine.closeTime;
    },

    // What falls, and what its level gives.

    /** Zombies since the last drop. */
    killZombieCount: 0,
    GetDropByType(type: EnumGardenDropEventType): PotDropStruct[] {
      const row = config.GetData(GardenDropConfig, type);
      // Comes before the count, so kills below the unlock level don't add to it.
      if (!row || row.UnlockLevel > gameMgr.level) return [];
      if (type === EnumGardenDropEventType.KillZombie) {
        // With a KillCount of 3 the first two kills give nothing, and the third sets the count
        // back to 0 and draws. Without a KillCount each kill draws.
        this.killZombieCount += 1;
        if (this.killZombieCount < (row.KillCount ?? 0)) return [];
        this.killZombieCount = 0;
      }
      return getDropByConfig(row);
    },
    getDropByConfig,
    getGardenLevelBuffByLevel,
    getLevelBuffValueByType,
    getBuffText,
    getGardenBuffText: () => textOf(_level_BuffList),
    getPlantBuffText: () => textOf(rooms.cards.getActiveCardAttrs()),
    // The window appears only if the player is in the garden, but updateLevelBuff is called in
    // either case.
    OnGardenLevelUp(): void {
      this.updateLevelBuff();
      if (!rooms.isGardenShown) return;
      rooms.game.windows.showWindow('WinGardenLevelUp', { toLevel: this.GardenLevel });
    },

    // Writers that keep nothing.

    Init(): void {},
    _addEvent(): void {},
    addExp(_amount: number, _isDrop: boolean): void {},
    addItem(_id: number): void {},
    putDown(_item: GardenItemDataVO): void {},
    putDownPlant(_level: number): void {},
    putDownDecorat(_row: DressRow): void {},
    putDownDecoratBG(_row: DressRow): void {},
    putDownSeed(_item: GardenItemDataVO): void {},
    returnPlant(_block: BlockDataVO): void {},
    returnDecorat(_index: number): void {},
    potDrop(_pot: PotDataVO): void {},
    blockDrop(_block: BlockDataVO): void {},
    saveDrop(_drop: PotDropStruct): void {},
    saveDropList(_drops: readonly PotDropStruct[]): void {},
    updateLevelTime(): void {},
    addDailyExcitingCountStr(): void {},
    setBankDiamondCount(_gems: number): void {},
    addDailyFreeSunshineCountStr(): void {},
    addDailyAddExp(_amount: number): void {},
    updateLevelBuff(): void {},
    _getGemByOnline(): void {},
  };
}
/**
 * Taken from the function itself, so members added to the object belong to the type at once.
 */
export type GardenMgr = ReturnType<typeof gardenMgr>;

/** With one digit after the point at most: 12.3%. */
export const percent = (share: number): string => `${Math.round(1000 * share) / 10}%`;
