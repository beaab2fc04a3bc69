import { numbers } from '../../../tables/numbers';
import { type BaseBuff, KillBuff, MoveSpeedBuff, PoisoningBuff } from '../buffs';
import type { BaseBullet } from './base-bullet';

/** What the plant's mutation adds to this hit. Each effect has its own chance; the first one that comes is the only one. */
export function getBianyiBuff({ bianyi, game }: BaseBullet): BaseBuff | undefined {
  if (!bianyi) return undefined;
  const { random } = game.engine;
  if (bianyi.die && random() < bianyi.die) return new KillBuff();
  const [factor, seconds, chance] = numbers(bianyi.frozen);
  if (chance !== undefined && random() < chance) return new MoveSpeedBuff(factor!, seconds! * 1000);
  const [share, bossShare, long, interval, poison] = numbers(bianyi.poisoning);
  if (poison === undefined || random() >= poison) return undefined;
  return new PoisoningBuff(share!, bossShare!, long! * 1000, interval! * 1000);
}
