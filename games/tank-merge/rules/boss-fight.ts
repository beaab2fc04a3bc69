import type { GBattle } from './g-battle';
import type { GZombie } from './g-zombie';
import type { World } from './world';

const PAUSE_S = 2;

/** A boss fight on a field of its own: won when the last boss falls, lost when anybody reaches the deck. */
export class BossFight {
  readonly bossList: readonly GZombie[];
  /** Set once the fight is over. */
  result: 'won' | 'lost' | undefined;
  private isFirst = false;
  private isTold = false;

  constructor(
    readonly battle: GBattle,
    private readonly world: World,
    /** Back to the main field. */
    private readonly leave: () => void,
  ) {
    const { bossIds, bossSizes, bossX, bossY, rank } = battle.dungeonSD!;
    const speed = world.data.allSeeds.playerRanks[rank]!.enemyMoveSpd;
    this.bossList = bossIds.map((id, index) =>
      battle.waves.RefreshZombie(id, rank, bossX[index]!, bossY[index]! * speed, bossSizes[index]),
    );
    battle.waves.bosses = this.bossList;
    battle.delays.RunDelay(PAUSE_S, this.announce, this);
    battle.died.on(this, () => {
      if (!this.result && this.bossList.every(({ hp }) => hp <= 0)) this.DungeonWin();
    });
    battle.breached.on(this, () => {
      if (!this.result) this.lose();
    });
  }

  /** The reward, once: two seconds after the win, or as the player goes. */
  tellResult(): void {
    if (this.result !== 'won' || this.isTold) return;
    this.isTold = true;
    this.battle.pause = true;
    this.world.audio.PlaySoundByName('winmusic.m4a', 1);
    this.world.ui.UIDungeonReward.Show(this.battle.dungeonSD!.lvId, this.isFirst);
  }

  private announce(): void {
    this.world.ui.UIPopTips.ShowTips('Boss来袭!');
    this.world.audio.PlaySoundByName('bigwave.m4a', 1);
  }

  /** It counts at once, whatever the player does next. */
  private DungeonWin(): void {
    const { battle, world } = this;
    const { role } = world.data;
    const { lvId } = battle.dungeonSD!;
    this.result = 'won';
    this.isFirst = lvId === Math.max(1, role.currentDungeonId);
    if (this.isFirst) role.currentDungeonId = lvId + 1;
    world.data.SaveGame();
    battle.waves.sweep();
    battle.delays.RunDelay(PAUSE_S, this.tellResult, this);
  }

  private lose(): void {
    const { battle, world } = this;
    this.result = 'lost';
    battle.pause = true;
    world.audio.PlaySoundByName('losemusic.m4a', 1);
    world.ui.UIPopDialog.ShowOKOnly('挑战失败!', 'fail_png', this.leave);
    world.data.SaveGame();
  }
}
