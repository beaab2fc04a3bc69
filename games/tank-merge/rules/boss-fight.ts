import { Prize } from '../player/prize';
import type { GBattle } from './g-battle';
import type { GZombie } from './g-zombie';
import type { World } from './world';

const PAUSE_S = 2;
/** Diamonds for the first win of each level. */
const STARS = 15;

/** Set while a video's worth of fighting is left. */
export const ENTRY = 'owed_fight';

/** A boss fight on a field of its own: won when the last boss falls, lost when a zombie reaches the deck. */
export class BossFight {
  readonly bossList: readonly GZombie[];
  /** Set once the fight is over. */
  result: 'won' | 'lost' | undefined;
  /** It is for the next level, not for one that was won before. */
  private readonly isNext: boolean;
  private isTold = false;
  /** Diamonds are the player's from the win on, taken or not. */
  private settle = (): boolean => false;

  constructor(
    readonly battle: GBattle,
    private readonly world: World,
    /** Back to the main field. */
    private readonly leave: () => void,
  ) {
    const { allSeeds, role } = world.data;
    const { lvId, bossIds, bossSizes, bossX, bossY, rank } = battle.dungeonSD!;
    const speed = allSeeds.playerRanks[rank]!.enemyMoveSpd;
    this.isNext = lvId === Math.max(1, role.currentDungeonId);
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

  /** What all bosses have left, and what they came with. */
  get strength(): readonly [hp: number, hpMax: number] {
    const sum = (of: (boss: GZombie) => number): number => this.bossList.reduce((all, boss) => all + of(boss), 0);
    return [sum(({ hp }) => Math.max(0, hp)), sum(({ hpMax }) => hpMax)];
  }

  /** The reward, once: two seconds after a win, or as the player goes. False when there is nothing to tell. */
  tellResult(): boolean {
    const { battle, world } = this;
    if (this.result !== 'won' || this.isTold) return false;
    this.isTold = true;
    battle.pause = true;
    world.audio.PlaySoundByName('winmusic.m4a', 1);
    const stars = this.isNext ? STARS : 0;
    const prize = new Prize(this.settle, (_, times, from) => world.flights.FlyStars(from, stars * times));
    world.ui.UIDungeonReward.Show(stars, prize.offer(), this.leave);
    return true;
  }

  /** The player goes. */
  close(): void {
    this.battle.pause = true;
    if (!this.result) this.end();
  }

  private announce(): void {
    this.world.ui.UIPopTips.ShowTips('Boss来袭!');
    this.world.audio.PlaySoundByName('bigwave.m4a', 1);
    this.world.audio.tension = 1;
  }

  /** It counts at once, whatever the player does next. */
  private DungeonWin(): void {
    const { battle, world } = this;
    this.result = 'won';
    if (this.isNext) {
      world.data.role.currentDungeonId = battle.dungeonSD!.lvId + 1;
      this.settle = world.flights.owe('star', STARS);
    }
    this.end();
    battle.waves.sweep();
    battle.delays.RunDelay(PAUSE_S, this.tellResult, this);
  }

  private lose(): void {
    const { battle, world } = this;
    this.result = 'lost';
    battle.pause = true;
    this.end();
    world.audio.PlaySoundByName('losemusic.m4a', 1);
    world.ui.UIPopDialog.ShowOKOnly('挑战失败!', 'page/lost', this.leave);
  }

  private end(): void {
    // A strong player may have won before they were announced.
    this.battle.delays.ClearDelay(this.announce, this);
    this.world.audio.tension = 0;
    if (this.isNext) this.world.data.SetCustomData(ENTRY, 0);
    this.world.data.SaveGame();
  }
}
