/*
 * Turns the end of a wave or a level into what surrounds it: the finish window, tip events,
 * sounds, reports and the permission to challenge the boss. `init` subscribes to the battle's
 * events. A won ordinary wave and a loss to ordinary zombies open the same window with a different
 * index, while a loss to a boss sends a chain of events instead. `canChallenge` is set by a loss
 * and cleared when a boss fight ends or on `ON_DOUBLE_ATK`.
 */
import type { Household } from '../player/household';
import type { EnemyReachEndInfo, WaveClearedInfo } from '../shell/events';
import { GameDef } from '../shell/game-def';
import { ReportDef } from '../shell/report-def';
import type { EnemyMgr } from './enemy-mgr';

/** What a won wave and a lost level bring besides the battle. */
export class LevelFlow {
  /** The player may go straight to the boss. */
  canChallenge = false;

  constructor(
    private readonly parts: Household,
    private readonly enemies: EnemyMgr,
  ) {}

  init(): void {
    const { events } = this.parts;
    events.on('ENEMY_CLEER_INMAP', this, this._gameSuccess);
    events.on('ENEMY_REACH_END', this, this._gameFail);
    const hide = (): void => {
      this.canChallenge = false;
    };
    events.on('ENEMY_BOSS_END', this, hide);
    events.on('ON_DOUBLE_ATK', this, hide);
  }

  private _gameSuccess(wave?: WaveClearedInfo): void {
    if (!wave || wave.IsBoss) return;
    const { gameMgr, player } = this.parts;
    if (this.enemies.CurWave === 2 && gameMgr.level === 1) player.reportOnce(ReportDef.EVENT_NEW_PLAYER_OVERWAVE);
    this.tell(0);
  }

  private _gameFail({ IsBoss, multi }: EnemyReachEndInfo): void {
    const { common, events, gameMgr, now, player, policy } = this.parts;
    const { level } = gameMgr;
    if (IsBoss) {
      events.event('ZOMBIEUNLOCK', level);
      events.event('GAME_TREASURE_TIPS', 2);
      events.event('ENEMY_BOSS_END');
      events.event('GAME_BOSSWIN_CLOSE');
    } else this.tell(1);
    policy.playSound(IsBoss ? 'FAILED2' : 'FAILED');
    if (now - gameMgr.lastSendServerDateTime > GameDef.SendServerData_Interval_ByFail) gameMgr.sendDataToServer();
    common.mpsdk.reportEvent(ReportDef.Event_GAMEFAIL, `${level}`, `${player.GetMaxUnlockPlantLevel()}`);
    if (!player.getIsFirstFailInLevel()) {
      // Rounded to two decimals: a `multi` of 0.337 gives 0.66. It is 1 for ordinary zombies, and
      // for a boss whose `multi` is 0 or absent.
      const left = IsBoss && multi ? Math.round(100 * (1 - multi)) / 100 : 1;
      const mark = `${level}_${gameMgr.isAddBuffInThisLevel ? 1 : 0}`;
      common.mpsdk.reportEvent(ReportDef.Event_LEVEL_FIRST_FAIL, `${left}`, mark);
      player.setIsFirstFailInLevel(true);
    }
    // Must come last: after a boss this method has itself sent `ENEMY_BOSS_END`, whose listener
    // clears the flag.
    this.canChallenge = true;
  }

  /** 0: the wave was won, 1: the level was lost. */
  private tell(index: 0 | 1): void {
    this.parts.events.event('GAME_TREASURE_TIPS', 2);
    this.parts.windows.showWindow('winFinishTurn', { index });
  }
}
