import type { GemReason } from './report-def';

/** A plant of the board, as windows and listeners see it. */
export interface PlantOnBoard {
  readonly level: number;
  /** Its plot; none once it has gone. */
  readonly mapData: { readonly index: number } | null;
  /** It is on its way into another one. */
  readonly isMerge: boolean;
}

export interface RewardWindowParam {
  readonly type: 'gold' | 'diamond' | 'diamond_pocket';
  readonly count: number;
  readonly winType?: WindowName;
  readonly eventID?: GemReason | -1;
  /** Pays at once, without a button. */
  readonly playShow?: boolean;
}

/** The game's own windows by the names of their classes, with what each is told when it opens. */
export interface OwnWindows {
  // The battle.
  winFinishTurn: { readonly index?: 0 | 1 };
  winFinishBoss: { readonly success: boolean; readonly amount: number; readonly multi?: number };
  WinShowBoss: undefined;
  WinShowTreasure: undefined;
  WinChallengeBoss: undefined;
  /** Type 1: as a lesson. */
  WinBuff: { readonly type: 1 } | undefined;

  // Rewards.
  WinGetReward: RewardWindowParam;
  WinGetDoubleReword: {
    readonly type: 'gold' | 'diamond';
    readonly count: number;
    readonly winType?: WindowName;
    readonly taskType?: number;
  };
  /** Type 0: reached for the first time, 1: received, 2: won on the wheel. */
  WinGetNewPlant: {
    readonly level: number;
    readonly type: 0 | 1 | 2;
    readonly isFloral?: boolean;
  };
  WinSuperLevelUp: { readonly fromPlant: PlantOnBoard; readonly toLevel: number; readonly configId: number };
  WinTimeReward: { readonly amount?: number; readonly time?: number };
  WinHamsetReward: { readonly amount: number };
  /** The box was tapped: the window says which plant comes out of it. */
  WinLuckyBox: PlantOnBoard & { inBox: number };
  winAirDrop: undefined;
  WinGetLuckyCoins: undefined;
  WinExchangeGold: undefined;
  WinSpinTable: undefined;

  // Progress.
  WinShop: undefined;
  WinMission: undefined;
  WinHandbook: undefined;
  WinSign: undefined;
  WinNotice: undefined;
  WinFunctionUnlock: undefined;

  // Red packets and welfare.
  WinRed: undefined;
  /** Owed: it comes again at the next start, unless the player opens or closes it. */
  WinRedOpen: { readonly count?: number; readonly isOwed?: boolean };
  WinRedPacket: number;
  WinExtractRed: undefined;
  WinRedDividend: undefined;
  WinFallRed: undefined;
  WinLevelReward: undefined;
  WinWelfare: undefined;
  WinWelfareTip: undefined;
  WinLottery: undefined;
  WinWelfareGet: number;
  WinWelfareTips: number;

  // Friends.
  WinCollect: undefined;
}

/** All windows. The classes of these come with the rooms behind the battle. */
export interface Windows extends OwnWindows {
  WinMystery: undefined;
  WinInvestment: undefined;
  WinRecommendMax: undefined;
  /** For developers. */
  winGM: undefined;
}

export type WindowName = keyof Windows;

/** What opens by itself and can wait, the most important first. */
export const calmWindows = [
  'WinFunctionUnlock',
  'WinNotice',
  'WinGetNewPlant',
  'WinRedOpen',
  'WinSign',
  'WinTimeReward',
  'WinSuperLevelUp',
  'WinRedPacket',
] as const satisfies readonly WindowName[];
export type CalmWindow = (typeof calmWindows)[number];

/** Opens windows. Callers know their names, not their looks. */
export interface WindowOpener {
  /** A window lies over the scene. Announcements of the battle don't count. */
  readonly isCovered: boolean;
  /** Whether a class stands behind the name. Controls that lead to none stay hidden. */
  knows(name: WindowName): boolean;
  showWindow<N extends WindowName>(name: N, ...param: Param<N>): void;
  /** One after the other, each when the one before it has closed. */
  showWindowByQueue<N extends WindowName>(name: N, ...param: Param<N>): void;
  /** What opens by itself: after some seconds of play, unless pointless by then. What is owed can't depend on it. */
  showWhenCalm<N extends CalmWindow>(name: N, param: Windows[N], isDue?: () => boolean): void;
}

export type Param<N extends WindowName> = undefined extends Windows[N] ? [param?: Windows[N]] : [param: Windows[N]];
