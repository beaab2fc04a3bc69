import type { Engine } from '#engine/engine';
import type { EventMgr } from '../shell/event-mgr';
import type { Notice } from '../shell/notice';
import type { TimeMgr } from '../shell/time-mgr';
import type { WindowOpener } from '../shell/windows';
import type { ConfigMgr } from '../tables/config-mgr';
import type { PlatformEngine, ZkCommon } from './zk-common';
import type { ZKCommonMgr } from './zk-common-mgr';

/** What the rules take of the engine: chance, clocks, storage and sound, but nothing that is drawn. */
export type RulesEngine = PlatformEngine & Pick<Engine, 'tweens' | 'forget'> & Partial<Pick<Engine, 'touches'>>;

/** What all rules stand on. It knows neither the player nor the battle. */
export interface Ground {
  readonly engine: RulesEngine;
  /** Carries events from part to part. */
  readonly events: EventMgr;
  /** The game's own timers. */
  readonly timer: TimeMgr;
  /** All figures. */
  readonly config: ConfigMgr;
  /** The platform's clock. */
  readonly now: number;
  /** The host around the page. */
  readonly common: ZkCommon;
  /** When which advert and which sound comes. */
  readonly policy: ZKCommonMgr;
  /** Short messages. */
  readonly notice: Notice;
  /** Opens windows. */
  readonly windows: WindowOpener;
}
