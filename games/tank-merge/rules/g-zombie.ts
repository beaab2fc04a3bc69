import { ROW } from '../tables/places';
import type { SD_Zombie } from '../tables/sd-rows';
import type { GBattle } from './g-battle';
import type { GBullet } from './g-bullet';
import { GPoolItem } from './g-pool';
import type { World } from './world';

export const PAYS_DIAMONDS = 2;
const X5 = 5;
/** Seconds that a body lies. */
const BODY_S = 1;

/** A zombie on its way down. Its strength is that of the rank for which it came. */
export class GZombie extends GPoolItem {
  /** Between its feet. */
  x = 0;
  y = 0;
  readonly width = ROW;
  readonly height = ROW;
  scale = 1;
  hp = 0;
  hpMax = 0;
  isDead = false;
  /** Seconds into its walk: a row doesn't march in step. */
  phase = 0;
  private rewardMoneyRate = 0;

  constructor(
    private readonly battle: GBattle,
    private readonly world: Pick<World, 'data' | 'util' | 'audio' | 'flights'>,
    readonly sd: SD_Zombie,
  ) {
    super();
  }

  override NewFromPool(): void {
    this.isDead = false;
    this.scale = 1;
    this.phase = this.world.util.RandomRangeFloat(0, 5);
  }

  SetZombieRank(rank: number): void {
    const { enemyHpRate, rewardMoneyRate } = this.world.data.allSeeds.playerRanks[rank]!;
    this.hpMax = this.sd.hp * enemyHpRate;
    this.hp = this.hpMax;
    this.rewardMoneyRate = rewardMoneyRate;
  }

  BeHurt(bullet: GBullet): void {
    const damage = bullet.GetDamage();
    this.hp -= damage;
    this.world.audio.PlaySoundByName('cornshot_m4a', 1);
    this.battle.hurt.send(this, damage);
    if (this.hp <= 0) this.Die(false);
  }

  /** `cleared`: it wasn't shot, but swept away with all others. */
  Die(cleared: boolean): void {
    const { battle, world } = this;
    world.data.AddRefreshDataValue('Task_5', 1);
    if (battle.isMain) this.BattleReward(cleared);
    this.isDead = true;
    battle.waves.RemoveEnemy(this);
    battle.delays.RunDelay(BODY_S, this.Release2Pool, this);
    battle.died.send(this, cleared);
  }

  private BattleReward(cleared: boolean): void {
    const { sd, world } = this;
    const { data, flights } = world;
    const { role } = data;
    // From its chest, not from its feet.
    const from = { x: this.x + 30, y: this.y - 15 };
    if (sd.rewardType === PAYS_DIAMONDS) {
      if (!cleared) flights.FlyIcon('star', from, sd.rewardNumber, 10, 10);
    } else {
      const money = sd.rewardNumber * this.rewardMoneyRate * (data.GetX5MoneyDuration() > 0 ? X5 : 1);
      flights.FlyIcon(cleared ? 'money2' : 'money', from, money, 10, 10);
    }
    if (!cleared) role.exp = Math.min(role.exp + sd.exp, data.allSeeds.playerRanks[role.lv]!.nextExp);
  }
}
