/*
 * Gives callers a lookup from class names to the game's plant, bullet, monster and buff classes,
 * together with factories that create and remove them. Several names may lead to one class, so a
 * name can't be recovered from an instance. Bullet and monster classes with behaviour of their own
 * come from the tables of the battle rules. Removal goes through gameControl, as does the creation
 * of monsters, while plants are constructed directly.
 */
import type { PlantMerge } from '../plant-merge';
import { BaseBullet } from '../rules/battle/bullets/base-bullet';
import { bulletKind } from '../rules/battle/bullets/bullet-kinds';
import { BaseMonster } from '../rules/battle/monsters/base-monster';
import { monsterKinds } from '../rules/battle/monsters/monster-kinds';
import { BasePlant } from '../rules/battle/plants/base-plant';
import { BulletType, MonsterType, plantTypes } from '../shell/constant';
import type { ShuZhiCfg } from '../tables/rows';
import { buffsByName } from './buff-names';
import { blankBullet } from './bullet-names';

/** Plants, bullets and monsters by kind. Kinds that differ only in looks share a class. */
const kinds = {
  BasePlant,
  SingleAttPlant: BasePlant,
  RangeAttPlant: BasePlant,
  BuffAttPlant: BasePlant,
  BaseBullet,
  NormalBullet: BaseBullet,
  JianSuBullet: bulletKind(BulletType.Bullet1),
  JiTuiBullet: bulletKind(BulletType.Bullet2),
  JiaSuBullet: bulletKind(BulletType.Bullet3),
  CircularBullet: bulletKind(BulletType.Bullet4),
  JiGuangBullet: bulletKind(BulletType.Bullet5),
  BaseMonster,
  NormalMonster: BaseMonster,
  GhostMonster: monsterKinds[MonsterType.Monster2],
  FlashMonster: monsterKinds[MonsterType.Monster3],
  FissionMonster: monsterKinds[MonsterType.Monster4],
  GuardMonster: monsterKinds[MonsterType.Monster5],
  SmokeMonster: monsterKinds[MonsterType.Monster6],
  ShieldMonster: monsterKinds[MonsterType.Monster7],
  JianSuMonster: monsterKinds[MonsterType.Monster8],
};

/** The same, and what makes them and takes them off the field. A type that is unknown makes nothing. */
export const kindsByName = (game: PlantMerge) => ({
  ...kinds,
  ...buffsByName(game),
  PlantFactory: {
    // The type only decides whether a plant is made. It isn't handed to the new plant, so the
    // caller has to supply the plant's data.
    create: (type: number) => (plantTypes.some((each) => each === type) ? new BasePlant(game) : undefined),
    destory: (_type: number, plant: BasePlant) => game.gameControl.removePlant(plant),
  },
  BulletFactory: {
    create: (type: number) => blankBullet(game, type),
    destory: (_type: number, bullet: BaseBullet) => game.gameControl.removeBullet(bullet),
  },
  MonsterFactory: {
    // The row is copied with the asked type put over its own, so a cfg of type 1 created as type 4
    // makes a monster of type 4 and leaves the table's row unchanged.
    create: (type: number, cfg: ShuZhiCfg, lane: number) => game.gameControl.createMonster({ ...cfg, type }, lane),
    destory: (_type: number, monster: BaseMonster) => game.gameControl.removeMonster(monster),
  },
});
