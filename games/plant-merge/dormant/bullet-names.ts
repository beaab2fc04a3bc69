import type { Engine } from '#engine/engine';
import type { PlantMerge } from '../plant-merge';
import { BaseBullet } from '../rules/battle/bullets/base-bullet';
import { bulletKind } from '../rules/battle/bullets/bullet-kinds';
import type { BulletCfg } from '../tables/rows';
import type { BulletNode } from '../view/bullet-node';

const { get: damage } = Object.getOwnPropertyDescriptor(BaseBullet.prototype, 'damage')!;

/** Callers from outside ask a bullet itself for what its row, its shot and the screen know of it, and may change it. */
export function nameBullets(screen?: Engine): void {
  const nodes = () => (screen?.stage.root.getChildrenByLabel('Bullet', true) ?? []) as BulletNode[];
  const names: PropertyDescriptorMap & ThisType<BaseBullet> = {
    type: { get: row('type') },
    push: { get: row('push') },
    effectHit: { get: row('effect_Hit') },
    index: {
      get() {
        return this.shot.index;
      },
    },
    damage: {
      get: damage,
      set(base: number) {
        Reflect.set(this, 'baseDamage', base);
      },
    },
    skinRoration: {
      set(degrees: number) {
        this.skinRotation = degrees;
      },
    },
    Owner: {
      get() {
        return nodes().find((node) => node.bullet === this);
      },
    },
  };
  for (const name of Object.values(names)) name.configurable = true;
  Object.defineProperties(BaseBullet.prototype, names);
}

function row(column: keyof BulletCfg) {
  return function (this: BaseBullet) {
    return this.cfg[column];
  };
}

/** A bullet that gets its row and its way only afterwards, and comes onto the field when it is added there. */
export function blankBullet(game: PlantMerge, type: number): BaseBullet {
  const Kind = bulletKind(type);
  const bullet = Object.create(Kind.prototype) as BaseBullet;
  return Object.assign(bullet, {
    x: 0,
    y: 0,
    pos: (x: number, y: number) => void Object.assign(bullet, { x, y }),
    initData(cfg: BulletCfg, rotation = 0, index = 0, laneOffset = 0, bianyiId = 0) {
      const { x, y } = bullet;
      Object.assign(bullet, new Kind(game, cfg, { rotation, index, laneOffset, bianyiId }, { x, y }));
    },
  });
}
