import { Sprite } from 'pixi.js';
import { Nodes } from '#kit/field/nodes';
import type { GameManager } from '../rules/game-manager';
import { SKY_ZORDER } from '../rules/ground/depths';
import type { HeroBullet } from '../rules/hero/hero-bullets';
import { BombNode } from './bomb-node';
import { EnemyBulletNode } from './enemy-bullet-node';
import { EnemyNode } from './enemy-node';
import { PetBulletNode } from './pet-bullet-node';
import { PetNode } from './pet-node';

/** Guns of this type blow a flame in place of bullets. */
const FLAME = 1;

/** Shows a fight. The rules know nothing of it: after each step it looks at what has become of them. */
export class BattleView {
  constructor(game: GameManager) {
    const { engine, ground, enemies, bullets, enemyBullets, skills } = game;
    const { map } = ground;
    const update = (node: { update(): void }): void => node.update();
    const enemyNodes = new Nodes((enemy: EnemyNode['enemy']) => new EnemyNode(enemy), update, map);
    const heroBullets = new Nodes(
      (bullet: HeroBullet) => heroBullet(game, bullet),
      (node, { blt }) => node.position.copyFrom(blt),
      map,
    );
    const thrown = new Nodes((bullet: EnemyBulletNode['bullet']) => new EnemyBulletNode(bullet), update, map);
    const bombs = new Nodes((bomb: BombNode['bomb']) => new BombNode(game, bomb), update, map);
    const pets = new Nodes((pet: PetNode['pet']) => new PetNode(pet), update, map);
    const petBullets = new Nodes(
      (bullet: PetBulletNode['bullet']) => new PetBulletNode(game.pet!, bullet),
      update,
      map,
    );
    engine.onStep(() => {
      const { pet } = game;
      enemyNodes.sync(enemies.enemyArr);
      heroBullets.sync(bullets.bltArray);
      thrown.sync(enemyBullets.bltArr);
      bombs.sync(skills.bombs.skill3BombList);
      pets.sync(pet ? [pet] : []);
      petBullets.sync(pet?.bltArr ?? []);
    });
  }
}

function heroBullet({ engine }: GameManager, { gunConfig, blt: { x, y }, angle }: HeroBullet): Sprite {
  const texture = engine.files.picture(gunConfig.bltRes);
  const node = new Sprite({ texture, anchor: 0.5, x, y, angle, zIndex: SKY_ZORDER, scale: 0.1 * gunConfig.size });
  node.visible = gunConfig.type !== FLAME;
  engine.between.add(node);
  return node;
}
