import { Container, type PointData, Rectangle, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Clockwork } from '#engine/time/clockwork';
import { letThrough } from '#engine/touch/touch';
import { carry } from '#kit/field/carry';
import { Nodes } from '#kit/field/nodes';
import type { GBattle } from '../rules/g-battle';
import type { GBullet } from '../rules/g-bullet';
import type { GRewardBox } from '../rules/g-reward-box';
import type { GTails } from '../rules/g-tails';
import type { GTank } from '../rules/g-tank';
import type { GZombie } from '../rules/g-zombie';
import { FIELD, FIRING, places } from '../tables/places';
import { BoxNode } from './box-node';
import { GROUND_BELOW, MOONLIGHT, type Place, Scenery } from './scenery';
import { Sparks } from './sparks';
import { type Badge, TankNode } from './tank-node';
import { ZombieNode } from './zombie-node';

const ALERT_HIGH = 420;
const BLINK_MS = 500;

/** Where a shot or its streak is. */
const follow = (node: Sprite, { used, x, y, rotation }: GBullet | GTails): void => {
  node.visible = used;
  node.position.set(x, y);
  node.angle = rotation;
};

/** A battlefield as it is seen. What moves with the battle hangs on a clock of its own. */
export class FieldView {
  /** Everything below the display, from back to front. */
  readonly root = new Container({ label: 'field' });
  /** Plants, what flashes up and, on the main field, shots: they lie over the display. */
  readonly front = new Container({ label: 'front' });
  private readonly clock: Clockwork;
  private readonly scenery: Scenery;
  private readonly alert: Sprite;
  private readonly aim: Sprite;
  /** Places and plants, whose corner is that of the deck. */
  private readonly towers = new Container({ label: 'gTowersView' });
  /** By their places: each comes up where a plant could be merged. */
  private readonly lights: readonly Sprite[];
  private readonly zombies: Nodes<GZombie, ZombieNode>;
  private readonly tanks: Nodes<GTank, TankNode>;
  private readonly bullets: Nodes<GBullet, Sprite>;
  private readonly tails: Nodes<GTails, Sprite>;
  private readonly boxes = new Map<GRewardBox, BoxNode>();
  private readonly boxLayer = new Container({ label: 'gBoxView' });
  private readonly sparks: Sparks;
  private alarm = 0;
  private blink = 0;

  constructor(
    private readonly engine: Engine,
    readonly battle: GBattle,
    place: Place = 'meadow',
  ) {
    const { files } = engine;
    const clock = new Clockwork(engine);
    this.clock = clock;
    this.scenery = new Scenery(engine, engine.stage.height, place);
    this.alert = letThrough(
      new Sprite({ texture: files.picture('field/alert'), anchor: { x: 0.5, y: 1 }, x: FIELD.width / 2, alpha: 0 }),
    );
    this.aim = letThrough(new Sprite({ texture: files.picture('field/aim'), anchor: 0.5, visible: false }));
    const tint = place === 'pond' ? MOONLIGHT : '#ffffff';
    const plates = (look: '' | '-lit'): Sprite[] =>
      places.map(({ x, y }, slot) => {
        const texture = files.picture(`place/${slot < FIRING ? 'pot' : 'bench'}${look}`);
        return new Sprite({ texture, x: x + 60, y: y + 60, anchor: 0.5, eventMode: 'none', tint });
      });
    this.lights = plates('-lit');
    // Pools keep all that they have ever made, so most things keep their nodes.
    this.zombies = new Nodes(
      (zombie) => new ZombieNode(engine, clock, zombie),
      (node) => node.update(),
    );
    this.tanks = new Nodes(
      (tank) => new TankNode(engine, clock, tank),
      (node, tank) => {
        const slot = battle.GetSlotIdxByTank(tank);
        node.update(slot >= 0 && slot < FIRING, battle.inHand.has(tank), this.badgeOf(tank));
      },
      new Container({ sortableChildren: true }),
    );
    this.bullets = new Nodes<GBullet, Sprite>((bullet) => this.shot(bullet), follow);
    this.tails = new Nodes(
      () => this.tail(),
      (node, tails) => {
        follow(node, tails);
        // Without a length it isn't at its shot yet.
        node.visible &&= tails.height > 0;
        node.height = tails.height;
      },
    );
    const flashes = letThrough(new Container({ label: 'gFlyIconsTop' }));
    const numbers = letThrough(new Container({ label: 'numbers' }));
    const unions = letThrough(new Container({ label: 'unions' }));
    this.sparks = new Sparks(engine, clock, flashes, numbers, unions);
    this.towers.addChild(...plates(''), ...this.lights, this.boxLayer, this.tanks.layer, unions);
    const { ground, deck, clouds } = this.scenery;
    this.root.addChild(ground, this.alert, this.zombies.layer, deck, clouds, this.sky(), numbers, this.aim);
    // In a boss fight none crosses the way back.
    (battle.isMain ? this.front : this.root).addChild(this.tails.layer, this.bullets.layer);
    this.front.addChild(this.towers, flashes);
    for (const layer of [this.zombies.layer, this.bullets.layer, this.tails.layer]) letThrough(layer);
    // Something comes or goes there in nearly every step: the many parts of plants and zombies needn't be sorted anew.
    for (const layer of [this.bullets.layer, this.tails.layer, numbers, flashes, unions]) layer.enableRenderGroup();
    this.listen();
    engine.stage.resized.on(this, () => this.fit());
    this.fit();
  }

  /** After each step of the game. */
  update(ms: number, isMoving: boolean): void {
    const { battle } = this;
    const { pools } = battle;
    this.zombies.sync(this.present());
    this.tanks.sync(pools.tanks.all());
    this.bullets.sync(pools.bullets.all());
    this.tails.sync(pools.tails.objs);
    this.showBoxes();
    this.showPlaces(ms);
    this.aim.visible = battle.aim !== undefined;
    if (battle.aim) this.aim.position.copyFrom(battle.aim);
    if (!isMoving) return;
    this.glow(ms);
    // Last of all: what the rules did in this step is seen in it.
    this.clock.step(ms);
  }

  /** A zombie is drawn by dozens of parts: one that hasn't come back for a while gives them up. */
  private *present(): Iterable<GZombie> {
    for (const zombie of this.battle.pools.zombies.all()) {
      if (zombie.used || this.zombies.get(zombie)?.isFresh) yield zombie;
    }
  }

  /** The battle is over for good. */
  destroy(): void {
    this.engine.forget(this);
    for (const node of [this.root, this.front]) node.destroy({ children: true });
  }

  /** The best plant and those to merge are seen at a glance. */
  private badgeOf({ lv }: GTank): Badge {
    const { battle } = this;
    if (lv === battle.GetTankMaxLV()) return 'best';
    const count = battle.tanks.reduce((sum, tank) => sum + (tank?.lv === lv ? 1 : 0), 0);
    return battle.isMain && count > 1 ? 'pair' : 'usual';
  }

  private fit(): void {
    const { battle, engine, towers } = this;
    battle.fit(engine.stage.height);
    this.scenery.fit(engine.stage.height);
    // At once: fast displays draw before the next step.
    towers.y = battle.deckY;
    this.alert.setSize(FIELD.width, ALERT_HIGH);
    this.alert.y = battle.deckY + GROUND_BELOW;
  }

  private listen(): void {
    const { battle, sparks } = this;
    battle.hurt.on(this, (zombie, damage) => {
      this.zombies.get(zombie)?.hurt();
      sparks.number(zombie.x, zombie.y - 90 * zombie.scale, damage, damage / zombie.hpMax);
    });
    battle.bounced.on(this, (bullet) => sparks.hit(bullet));
    battle.died.on(this, (zombie) => this.zombies.get(zombie)?.die());
    battle.merged.on(this, (place) => sparks.union(place));
    battle.planted.on(this, (tank) => {
      this.tanks.sync(battle.pools.tanks.all());
      this.tanks.get(tank)?.pop();
    });
  }

  /** The field above the deck: a finger there shows all plants where to shoot. */
  private sky(): Container {
    const { battle } = this;
    const sky = new Container({ label: 'gTouchAnim' });
    sky.hitArea = { contains: (x, y) => new Rectangle(0, 0, FIELD.width, battle.deckY).contains(x, y) };
    const show = ({ x, y }: PointData): void => {
      battle.aim = { x, y };
    };
    const end = (): void => {
      battle.aim = undefined;
    };
    carry(sky, {
      take: (touch) => {
        show(touch);
        return true;
      },
      move: show,
      drop: end,
      cancel: end,
    });
    return sky;
  }

  private shot({ bulletId }: GBullet): Sprite {
    const { files, between } = this.engine;
    const sprite = new Sprite({ texture: files.picture(`shot/${bulletId}`), anchor: 0.5 });
    between.add(sprite);
    return sprite;
  }

  private tail(): Sprite {
    const { files } = this.engine;
    return new Sprite({ texture: files.picture('field/tail'), anchor: { x: 0.5, y: 0 } });
  }

  private showBoxes(): void {
    const { boxList } = this.battle.boxes;
    for (const box of boxList.values()) {
      const known = this.boxes.get(box);
      const node = known ?? this.boxLayer.addChild(new BoxNode(this.engine, box));
      if (!known) this.boxes.set(box, node);
      node.update();
    }
    for (const [box, node] of this.boxes) {
      if (boxList.get(box.slotIdx) === box) continue;
      this.boxes.delete(box);
      node.destroy({ children: true });
    }
  }

  /** Places are lit whose plants could be merged; a hint fades and comes back. */
  private showPlaces(ms: number): void {
    const { battle, lights } = this;
    const { matching } = battle;
    const hinted = battle.inHand.size > 0 ? undefined : battle.hint.pair;
    this.blink = hinted ? (this.blink + ms) % (2 * BLINK_MS) : 0;
    const hint = Math.abs(1 - this.blink / BLINK_MS);
    for (const [slot, light] of lights.entries()) {
      light.alpha = matching.includes(slot) ? 1 : hinted?.includes(slot) ? hint : 0;
    }
  }

  /** The edge of the deck glows while a zombie is near it. */
  private glow(ms: number): void {
    const { alert, battle } = this;
    if (battle.waves.inDanger) {
      this.alarm += ms / 100;
      alert.alpha = ((Math.sin(this.alarm) + 1) / 4 + 0.5) * Math.min(1, this.alarm);
    } else alert.alpha = Math.max(0, alert.alpha - ms / 500);
  }
}
