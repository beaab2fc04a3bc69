import { LevelConfigConfig, PlantsConfigConfig, ZombieConfigConfig } from '../tables/records';
import type { Household } from './household';
import type { Unlocked } from './player-data';

const unknown: Unlocked = { state: 0, value: 0, share: 0 };

/** Which plants and zombies the player has met, and which of their gifts were taken. */
export class HandbookMgr {
  constructor(private readonly parts: Household) {}

  init(): void {
    this.refreshZombieUnlock();
    this.parts.events.on('ZOMBIEUNLOCK', this, this.zombieUnlock);
  }

  /** All zombies up to this level. */
  zombieUnlock(level: number): void {
    const { zombieUnlock } = this.parts.own;
    for (const id of this.met(level)) {
      if (!this.isZombieUnlock(id)) zombieUnlock.push({ id, ...unknown, state: 1 });
    }
    this.parts.events.event('REFRESHZOMBIE', this.IsTipsRed());
  }

  /** Both lists as they should be. What was taken stays taken. */
  refreshZombieUnlock(): void {
    const { config, gameMgr, player } = this.parts;
    const best = player.GetMaxUnlockPlantLevel();
    const plants = config.GetDataList(PlantsConfigConfig).filter(({ Level }) => Level <= best);
    this.parts.own.plantUnlock = plants.map(({ Level }) => ({ level: Level, ...this.getPlantUnlock(Level), state: 1 }));
    this.parts.own.zombieUnlock = this.met(gameMgr.level).map((id) => ({ id, ...this.getZombieUnlock(id), state: 1 }));
  }

  getPlantUnlock(level: number): Unlocked {
    return this.parts.own.plantUnlock.find((entry) => entry.level === level) ?? unknown;
  }

  getZombieUnlock(id: number): Unlocked {
    return this.parts.own.zombieUnlock.find((entry) => entry.id === id) ?? unknown;
  }

  isPlantUnlock(level: number): boolean {
    return this.parts.own.plantUnlock.some((entry) => entry.level === level);
  }

  isZombieUnlock(id: number): boolean {
    return this.parts.own.zombieUnlock.some((entry) => entry.id === id);
  }

  /** Some gift still waits. */
  IsTipsRed(): boolean {
    return this.parts.own.zombieUnlock.some(({ value }) => value === 0);
  }

  /** False when it was taken before. The caller hands the gift over in the same step. */
  take(id: number): boolean {
    const entry = this.parts.own.zombieUnlock.find((zombie) => zombie.id === id);
    if (!entry || entry.value === 1) return false;
    entry.value = 1;
    this.parts.gameMgr.SaveData();
    return true;
  }

  /** The same for the first share of a plant. */
  takeShare(level: number): boolean {
    const entry = this.parts.own.plantUnlock.find((plant) => plant.level === level);
    if (!entry || entry.share === 1) return false;
    entry.share = 1;
    this.parts.gameMgr.SaveData();
    return true;
  }

  /** The first of each wave, up to this level. */
  private met(level: number): number[] {
    const { config } = this.parts;
    const seen = config.GetDataList(LevelConfigConfig).flatMap(({ Level, Enemy1 }) => (Level <= level ? [Enemy1] : []));
    return [...new Set(seen)].filter((id) => config.GetData(ZombieConfigConfig, id)?.ShowType === 1);
  }
}
