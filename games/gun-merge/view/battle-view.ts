/*
 * Builds the ground and the hero once, and keeps lists of nodes for enemies, pets, bullets and
 * bombs, which come and go. After each engine step the ground and hero are updated first, then
 * every list is synced with the matching array of the rules. State flows from the rules to the
 * nodes; the one answer given back is `isDrawn`.
 */
import type { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Nodes } from '#kit/field/nodes';
import type { Enemy } from '../rules/enemies/enemy';
import type { EnemyBullet } from '../rules/enemy-bullets/enemy-bullet';
import type { GameManager } from '../rules/game-manager';
import { SKY_ZORDER } from '../rules/ground/depths';
import type { SkillBomb } from '../rules/hero/bombs';
import type { HeroBullet } from '../rules/hero/hero-bullet';
import { FLAME } from '../rules/hero/hero-gun';
import type { Pet } from '../rules/pet/pet';
import type { PetBullet } from '../rules/pet/pet-bullet';
import { BodyNode } from './body-node';
import { BombNode } from './bomb-node';
import { EnemyBulletNode } from './enemy-bullet-node';
import { EnemyNode } from './enemy-node';
import { GroundView } from './ground-view';
import { HeroNode } from './hero-node';
import { Scene } from './scene';

/** Shows a fight. The rules know nothing of it: after each step it looks at what has become of them. */
export class BattleView {
  readonly scene: Scene;
  readonly ground: GroundView;
  readonly hero: HeroNode;

  constructor(engine: Engine, game: GameManager) {
    const scene = new Scene(engine, game);
    // Set before the first `update`, which already asks it about the pet.
    game.isDrawn = (figure) => !engine.files.isComing(figure);
    this.scene = scene;
    this.ground = new GroundView(scene);
    this.hero = new HeroNode(scene);
    const shown = <Actor, N extends Container & { update(): void }>(make: (actor: Actor) => N): Nodes<Actor, N> =>
      new Nodes(make, (node) => node.update(), scene.map);
    const enemies = shown((enemy: Enemy) => new EnemyNode(scene, enemy));
    const enemyBullets = shown((bullet: EnemyBullet) => new EnemyBulletNode(scene, bullet));
    const bombs = shown((bomb: SkillBomb) => new BombNode(scene, bomb));
    const pets = shown((pet: Pet) => new BodyNode(scene, scene.figure(pet.config.res), pet.s));
    const petBullets = shown(({ s, res }: PetBullet) => {
      const node = new BodyNode(scene, scene.look(res), s);
      node.shadow.scale.set(0.6);
      return node;
    });
    // These bullets only need their position copied; angle and size are set once, when the node is
    // made.
    const heroBullets = new Nodes(
      (bullet: HeroBullet) => this.heroBullet(bullet),
      (node, { blt }) => node.position.copyFrom(blt),
      scene.map,
    );
    const update = (dt: number): void => {
      this.ground.update();
      this.hero.update(dt);
      enemies.sync(game.enemies.enemyArr);
      enemyBullets.sync(game.enemyBullets.bltArr);
      bombs.sync(game.skills.bombs.skill3BombList);
      // A list of one or none. While the pet's figure is still loading the list stays empty, so
      // its node is made only when there is something to show.
      pets.sync(game.pet && game.isDrawn(game.pet.config.res) ? [game.pet] : []);
      petBullets.sync(game.pet?.bltArr ?? []);
      heroBullets.sync(game.bullets.bltArray);
    };
    // A stopped fight still updates its nodes, but with no time passing for the hero.
    engine.onStep((ms) => update(game.stopUpdate ? 0 : ms / 1000));
    // Shows the opening state without waiting for a step.
    update(0);
  }

  private heroBullet({ gunConfig, blt: { x, y }, angle }: HeroBullet): Sprite {
    const node = this.scene.picture(gunConfig.bltRes, x, y, SKY_ZORDER);
    node.angle = angle;
    node.scale.set(0.1 * gunConfig.size);
    // A flame's bullet gets a node like the others, but an invisible one, so the list still
    // matches the rules' array.
    node.visible = gunConfig.type !== FLAME;
    this.scene.engine.between.add(node);
    return node;
  }
}
