/*
 * Draws the moving side of the battle from the state of the rules. On each update, keyed sets of
 * nodes are matched against the lists of enemies, bullets and drops, while the batteries and the
 * hamster keep one node each for good. What happens at one moment, such as a blow, a word or a
 * death, comes by signals and events instead, and starts an effect that removes itself. In the
 * other direction, a touch is tested here against the thief and the hamster before the board looks
 * for a plant.
 */
import { Container, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import { Nodes } from '#kit/field/nodes';
import type { Battery } from '../rules/battery';
import type { Battle } from '../rules/battle';
import type { Bullet } from '../rules/bullet';
import type { Enemy, Word } from '../rules/enemy';
import { Enemy_Treasure } from '../rules/enemy-treasure';
import type { Enemy_Hamste } from '../rules/hamster';
import type { DropItem } from '../rules/loot/drop-item';
import { hamsterPlace, ZOMBIE_SCALE } from '../rules/measures';
import type { EnemyDieInfo } from '../shell/events';
import { defs, type Point } from '../shell/game-def';
import { changeCompanyNumber } from '../shell/math-utils';
import type { AnimMgr } from './anim-mgr';
import { BatteryNode } from './battery-node';
import { BulletNode } from './bullet-node';
import { DropNode, tidyAmounts } from './drop-node';
import { HamsterNode } from './hamster-node';
import { TreasureHint } from './treasure-hint';
import { ZombieNode } from './zombie-node';

const words: Readonly<Record<Word, string>> = {
  减速: 'word/slow',
  冰冻: 'word/ice',
  眩晕: 'word/stun',
  暴击: 'word/crit',
};
/**
 * Both effects climb by `rise` pixels in `ms` and fade to `alpha`, not to nothing; they vanish
 * when the tween ends.
 */
const WORD = { rise: 100, ms: 1200, alpha: 0.4 } as const;
const COINS = { rise: 50, ms: 1000, alpha: 0.5 } as const;

/** The battle, with what stands beside its path. */
export interface Seen extends Battle {
  readonly hamster: Enemy_Hamste;
  readonly hydrant: Battery;
  readonly popcorn: Battery;
  readonly hints: { readonly hint: object | null };
}

interface Layers {
  /** Plants and zombies, by their depth. */
  readonly crowd: Container;
  readonly bullets: Container;
  readonly batteries: Container;
  /** Over everything, in pixels of the stage. */
  readonly loot: Container;
}

/** Zombies, shots, batteries, the hamster, and what falls. */
export class BattleView {
  private readonly zombies: Nodes<Enemy, ZombieNode>;
  private readonly bullets: Nodes<Bullet, BulletNode>;
  private readonly drops: Nodes<DropItem, DropNode>;
  private readonly hint: TreasureHint;
  private readonly fixed: readonly (BatteryNode | HamsterNode)[];

  constructor(
    private readonly engine: Engine,
    private readonly game: Seen,
    private readonly anims: AnimMgr,
    private readonly layers: Layers,
  ) {
    const { enemies, events, gameMgr, hamster, hints, hydrant, popcorn } = game;
    this.zombies = new Nodes(
      (enemy: Enemy) => new ZombieNode(engine, anims, enemy),
      (node) => node.update(),
      layers.crowd,
    );
    this.bullets = new Nodes(
      (bullet: Bullet) => new BulletNode(engine, bullet),
      (node) => node.update(),
      layers.bullets,
    );
    this.drops = new Nodes(
      (item: DropItem) => new DropNode(engine, item),
      (node) => node.update(),
      layers.loot,
    );
    // The hamster's node gets a function, not a value, so that it can ask for the hint and the
    // treasure as they are at that moment.
    this.fixed = [
      new BatteryNode(engine, anims, layers.bullets, hydrant),
      new BatteryNode(engine, anims, layers.bullets, popcorn),
      new HamsterNode(engine, hamster, () => hints.hint !== null || gameMgr.isTreasure),
    ];
    this.hint = layers.loot.addChild(new TreasureHint(engine));
    layers.batteries.addChild(...this.fixed);
    // Nodes are made in `update`, so an enemy struck before its first update has none yet, and the
    // blow is then not shown.
    enemies.struck.on(this, (enemy, blow) => this.zombies.get(enemy)?.strike(blow));
    enemies.calmed.on(this, (enemy) => this.zombies.get(enemy)?.calm());
    enemies.said.on(this, (enemy, word) => this.say(enemy, word));
    enemies.died.on(this, (enemy) => this.fall(enemy));
    events.on('ENEMY_DIE', this, this.pay);
  }

  update(): void {
    const { bullets, drops, entities } = this.game;
    const thieves = entities.of(defs.Enemy_Treasure) as Enemy_Treasure[];
    // Thieves are entities of their own kind but share the zombies' nodes. Both must go into one
    // call, since the nodes are matched against a single list.
    this.zombies.sync([...(entities.of(defs.Enemy) as Enemy[]), ...thieves]);
    this.hint.follow(thieves[0], this.game.board);
    this.bullets.sync(bullets.BulletListInView);
    this.drops.sync(drops.items);
    // Has to follow the sync of the drops, which gives each item the node that is looked up here.
    tidyAmounts(drops.items.map((item) => this.drops.get(item)!));
    for (const node of this.fixed) node.update();
  }

  /** Whether a finger here hits the thief or the hamster. */
  tap(point: Point): boolean {
    const { enemies, hamster } = this.game;
    const [thief] = enemies.EnemyList;
    if (thief instanceof Enemy_Treasure && isOn(thief, point)) {
      thief.onClick();
      return true;
    }
    // The box reaches 76 to each side, and from 112 above the hamster's place to 40 below it,
    // because its middle lies 36 higher.
    const isHamster = Math.abs(point.x - hamsterPlace.x) < 76 && Math.abs(point.y - hamsterPlace.y + 36) < 76;
    if (isHamster) hamster.onClick();
    return isHamster;
  }

  private say({ x, y }: Enemy, word: Word): void {
    const sprite = new Sprite({ texture: this.engine.files.picture(words[word]), anchor: 0.5, scale: 0.56 });
    this.layers.bullets.addChild(sprite);
    sprite.position.set(x - 20, y - 60);
    this.rise(sprite, WORD);
  }

  /** The amount is read whole, also where a zombie falls at the rim. */
  private pay({ x, y, coin }: EnemyDieInfo): void {
    const text = new Digits({ size: 34, align: 'left', fill: '#ffe37a' }, `+${changeCompanyNumber(coin)}`);
    text.fit(0, 0);
    text.x = 24;
    const { wide } = text.extent;
    // Centred on the zombie, but kept inside the stage. With a stage 720 wide and a text of 100, a
    // zombie at x = 700 gives min(650, 588) = 588, so the text runs from 612 to 712; one at x = 30
    // gives -20, which becomes 24 below.
    const left = Math.min(x - wide / 2, this.engine.stage.width - 32 - wide);
    const label = new Container({ x: Math.max(24, left), y: Math.max(y, 60) });
    label.addChild(new Sprite({ texture: this.engine.files.picture('icon/coin'), anchor: 0.5, scale: 0.6 }), text);
    this.layers.bullets.addChild(label);
    this.rise(label, COINS);
  }

  private rise(node: Container, { rise, ms, alpha }: typeof WORD | typeof COINS): void {
    const done = (): void => node.destroy({ children: true });
    this.engine.tweens.to(node, { y: node.y - rise }, ms, { ease: 'cubicOut' });
    // Both tweens last equally long, and only this one ends the node, so it is destroyed once,
    // together with its children.
    this.engine.tweens.to(node, { alpha }, ms, { ease: 'cubicIn', done });
  }

  private fall(enemy: Enemy): void {
    const { x, y, height, Config } = enemy;
    // The crowd is sorted by depth, so y + 1 puts the effect just in front of a figure that stands
    // at y.
    const place = { x, y: y - (height / 2) * ZOMBIE_SCALE, zIndex: y + 1 };
    this.anims.play('dead', this.layers.crowd, { ...place, scale: 0.8 * Config.Scale });
    // A thief can also be reported here with health left; the blast is only for one that was
    // beaten.
    if (enemy instanceof Enemy_Treasure && enemy.CurHp <= 0) {
      this.anims.play('Treasure_blast', this.layers.bullets, { ...place, scale: 1.6 });
    }
  }
}

/**
 * A point (x, y) at the enemy's foot, with its scaled size above it. The box is widened by 20 at
 * each side and by 16 above and below, to be kinder to fingers.
 */
const isOn = ({ x, y, width, height }: Enemy, point: Point): boolean =>
  Math.abs(point.x - x) < (width * ZOMBIE_SCALE) / 2 + 20 &&
  point.y < y + 16 &&
  point.y > y - height * ZOMBIE_SCALE - 16;
