import type { WindowTypes } from '../view-mgr';
import { WinWelfareGet, WinWelfareTip, WinWelfareTips } from './plain-windows';
import { WinChallengeBoss } from './win-challenge-boss';
import { WinCollect } from './win-collect';
import { WinExtractRed } from './win-extract-red';
import { WinFallRed } from './win-fall-red';
import { WinLevelReward } from './win-level-reward';
import { WinLottery } from './win-lottery';
import { WinRed } from './win-red';
import { WinRedDividend } from './win-red-dividend';
import { WinRedOpen } from './win-red-open';
import { WinRedPacket } from './win-red-packet';
import { WinSign } from './win-sign';
import { WinSpinTable } from './win-spin-table';
import { WinWelfare } from './win-welfare';

/** The small festivals, and the play money. */
export const welfareWindows = {
  WinChallengeBoss,
  WinCollect,
  WinExtractRed,
  WinFallRed,
  WinLevelReward,
  WinLottery,
  WinRed,
  WinRedDividend,
  WinRedOpen,
  WinRedPacket,
  WinSign,
  WinSpinTable,
  WinWelfare,
  WinWelfareGet,
  WinWelfareTip,
  WinWelfareTips,
} satisfies WindowTypes;
