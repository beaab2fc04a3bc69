import type { GameData } from '../../player/game-data';
import { randomSpan } from '../../shell/chance';
import { MaxPath } from '../../shell/places';
import { numbers } from '../../tables/numbers';
import type { GuankaCfg } from '../../tables/rows';
import type { Field } from './battle';

interface Kind {
  readonly id: number;
  count: number;
}

/** The lanes that monsters come down, the middle one first and then from both sides of it. */
export function entranceLanes(entrance: number): number[] {
  const first = Math.floor((MaxPath - entrance) / 2);
  const left = Array.from({ length: entrance }, (_, index) => first + index);
  const lanes: number[] = [];
  while (left.length > 0) lanes.push(...left.splice(Math.floor(left.length / 2), 1));
  return lanes;
}

/** Releases the monsters of one wave: in batches, each lane after a wait of its own. */
export class MonsterManager {
  private wave: GuankaCfg | undefined;
  private monsterVos: Kind[] = [];
  private batchTime = 0;
  private waiting: { readonly lane: number; ms: number }[] = [];
  /** Releases planned so far. */
  private planned = 0;

  constructor(
    private readonly data: GameData,
    private readonly field: Field,
  ) {}

  init(wave: GuankaCfg): void {
    const counts = numbers(wave.monstrCount);
    this.wave = wave;
    this.monsterVos = numbers(wave.monsterId).map((id, index) => ({ id, count: counts[index] ?? 0 }));
    this.batchTime = 0;
    this.waiting = [];
    this.planned = 0;
  }

  /** No more monsters come: the field was cleared. */
  stop(): void {
    this.wave = undefined;
    this.waiting = [];
  }

  updateLogic(dt: number): void {
    if (!this.wave) return;
    this.batchTime -= dt;
    if (this.planned < this.wave.allCount && this.batchTime < 0) this.planBatch(this.wave);
    for (const release of this.waiting) release.ms -= dt;
    const due = this.waiting.filter(({ ms }) => ms < 0);
    this.waiting = this.waiting.filter(({ ms }) => ms >= 0);
    for (const { lane } of due) this.createMonster(lane);
  }

  private planBatch({ allCount, allRate, entrance, rate }: GuankaCfg): void {
    const { random } = this.data.game.engine;
    this.batchTime = 1000 * randomSpan(random, numbers(allRate));
    for (const lane of entranceLanes(entrance)) {
      if (this.planned === allCount) return;
      // The first of all comes at once.
      const ms = this.planned === 0 ? 0 : 1000 * randomSpan(random, numbers(rate));
      this.waiting.push({ lane, ms });
      this.planned += 1;
    }
  }

  /** One of any kind that is left. A monster that can't come counts as dead, or the wave would never end. */
  private createMonster(lane: number): void {
    const { confings, engine, messages } = this.data.game;
    const kind = this.monsterVos[Math.floor(engine.random() * this.monsterVos.length)];
    const row = kind && confings.getShuZhiById(kind.id);
    if (kind && !row) engine.log.error(`[怪物配置错误]:id=>${kind.id}`);
    if (kind) kind.count -= 1;
    this.monsterVos = this.monsterVos.filter(({ count }) => count > 0);
    if (!this.field.createMonster(row, lane)) messages.dispatch('monster_dead_update');
  }
}
