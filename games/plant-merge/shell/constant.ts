/** The numbers by which tables, record and battle name their kinds. */

export const PlantType = { Single: 1, Buff: 2, Range: 3 } as const;
export type PlantType = (typeof PlantType)[keyof typeof PlantType];

/** In the order of the buy buttons and of the shop's tabs. */
export const plantTypes = [PlantType.Single, PlantType.Buff, PlantType.Range] as const;

export const BulletType = {
  /** Flies and hits. */
  Bullet0: 0,
  /** Slows or freezes. */
  Bullet1: 1,
  /** Pushes back. */
  Bullet2: 2,
  /** Speeds up the plants beside the shooter. */
  Bullet3: 3,
  /** Stands and hits what is around it. */
  Bullet4: 4,
  /** Hits a whole lane. */
  Bullet5: 5,
} as const;

export const MonsterType = {
  Monster1: 1,
  /** A ghost: out of reach for a while. */
  Monster2: 2,
  /** Jumps to other lanes. */
  Monster3: 3,
  /** Splits when it dies. */
  Monster4: 4,
  /** A guard: stops the bullets of the lanes beside it. */
  Monster5: 5,
  /** Trails smoke. */
  Monster6: 6,
  /** Leaves shields to others. */
  Monster7: 7,
  /** Throws ice cream at the best plant. */
  Monster8: 8,
  /** A short figure. */
  Monster9: 9,
} as const;

export const BuffType = {
  AttackSpeed: 1,
  MoveSpeed: 2,
  Ice: 4,
  HitBack: 5,
  Defense: 6,
  Kill: 7,
  Poisoning: 8,
  YunShi: 9,
} as const;
export type BuffType = (typeof BuffType)[keyof typeof BuffType];

/** What a talent changes: the plants' damage, prices, or the gold of monsters. */
export const TianFuType = { type1: 1, type2: 2, type3: 3 } as const;
export type TianFuType = (typeof TianFuType)[keyof typeof TianFuType];

export const SkillType = { Ice: 0, YunShi: 1, AtkSpeedUp: 2 } as const;
export type SkillType = (typeof SkillType)[keyof typeof SkillType];
export const skillTypes = [SkillType.Ice, SkillType.YunShi, SkillType.AtkSpeedUp] as const;
