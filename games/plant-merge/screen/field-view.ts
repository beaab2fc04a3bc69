/*
 * Builds the picture of the playing field and keeps it in step with the game's lists. On each
 * update the monsters, plants, bullets and playing effects are handed to Nodes collections, which
 * pair game objects with display nodes. Rarer changes come by signal or message: a placed plant, a
 * blow to the fence, a warned lane, a new map or another fence. The order in which the layers are
 * added to the root decides what covers what.
 */
import { Container, Graphics, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Effect } from '../battle/effect-view';
import { MaxPath } from '../data/plant-slot-vo';
import { GameConfig, groundRect, laneX, monsterLayer, pathWidth } from '../places';
import type { PlantMerge } from '../plant-merge';
import { BulletNode } from './bullet-node';
import { GridView } from './grid-view';
import { MonsterNode, showFrame } from './monster-node';
import { Nodes } from './nodes';
import { groundFile } from './pictures';
import { PlantNode, wear } from './plant-node';
import { Throws } from './throws';

/** Roads are drawn wider than the stage, for windows that show more. */
const ROAD_WIDE = 900;

/** Where decorations stand, beside the lanes. */
const roadside = { x: 620, y: 530 } as const;

/** Everything between the counters and the buy buttons: the road, the fence, the garden, and all who move there. */
export class FieldView {
  readonly root = new Container({ label: 'gameBox', isRenderGroup: true });
  readonly grid: GridView;
  private readonly road = new Sprite({ anchor: { x: 0.5, y: 1 } });
  private readonly land = new Sprite({ anchor: { x: 0.5, y: 0 } });
  private readonly decorations = new Container({ label: 'decorationCon' });
  private readonly fence = new Container({ label: 'ground' });
  private readonly fencePicture = new Sprite();
  private readonly warnings: readonly Graphics[];
  private readonly monsters: Nodes<MonsterNode['monster'], MonsterNode>;
  private readonly plants: Nodes<PlantNode['plant'], PlantNode>;
  private readonly bullets: Nodes<BulletNode['bullet'], BulletNode>;
  private readonly below: Nodes<Effect, Sprite>;
  private readonly above: Nodes<Effect, Sprite>;
  /**
   * Time given to the latest update. The monsters' updater reads it from here, so it must be set
   * before they are synced.
   */
  private ms = 0;

  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
  ) {
    this.monsters = new Nodes(
      (monster) => new MonsterNode(engine, monster),
      (node) => node.update(this.ms),
    );
    this.plants = new Nodes(
      (plant) => new PlantNode(engine, plant),
      (node) => node.update(),
    );
    this.bullets = new Nodes(
      (bullet) => new BulletNode(engine, bullet),
      (node) => node.update(),
    );
    this.below = this.effects();
    this.above = this.effects();
    this.grid = new GridView(engine, game);
    // One strip per lane, made once and hidden between warnings; the index is the lane number.
    this.warnings = Array.from({ length: MaxPath }, (_, lane) => this.warning(lane));
    // Monsters and plants are drawn by their zIndex; the other layers keep the order in which
    // their children were added.
    this.monsters.layer.sortableChildren = true;
    this.plants.layer.sortableChildren = true;
    this.placeGround();
    // Later children cover earlier ones: effects marked below lie under the monsters, and the rest
    // over plants and bullets.
    this.root.addChild(
      this.road,
      this.land,
      this.decorations,
      ...this.warnings,
      this.below.layer,
      this.monsters.layer,
      this.fence,
      this.grid.root,
      this.plants.layer,
      this.bullets.layer,
      this.above.layer,
    );
    // Fingers go through everything but the grid.
    for (const layer of this.root.children) if (layer !== this.grid.root) layer.eventMode = 'none';

    new Throws(engine, game, this.root);
    game.grid.placed.on(this, (plant) => {
      // The new plant may not have a node before the next update, so the list is synced first;
      // otherwise there might be nothing to play the arrival on.
      this.plants.sync(game.gameControl.plantList);
      this.plants.get(plant)?.arrive();
    });
    game.ground.shaken.on(this, () => this.shake());
    game.hints.warned.on(this, (lane) => this.warn(lane));
    game.messages.addListener('guanka_update', this.updateMap, this);
    game.messages.addListener('zhalan_use_update', this.updateFence, this);
    // The messages only tell of changes, so the first map and fence are fetched by hand.
    this.updateMap();
    this.updateFence();
  }

  update(ms: number): void {
    const { effects, gameControl } = this.game;
    this.ms = ms;
    this.monsters.sync(gameControl.monsterList);
    this.plants.sync(gameControl.plantList);
    this.bullets.sync(gameControl.bulletList);
    // Copied into an array because it is filtered twice. Each effect lands in exactly one of the
    // two layers.
    const playing = [...effects.playing];
    this.below.sync(playing.filter(({ below }) => below));
    this.above.sync(playing.filter(({ below }) => !below));
    this.grid.update();
  }

  private effects(): Nodes<Effect, Sprite> {
    return new Nodes(
      ({ x, y, scale, angle }) => new Sprite({ x, y, scale, angle, visible: false }),
      (sprite, { player }) => showFrame(this.engine, sprite, player),
    );
  }

  private placeGround(): void {
    const middle = GameConfig.width / 2;
    // The road hangs from its lower edge at +30 and the land starts at +20, so they overlap by 10
    // and leave no gap.
    this.road.position.set(middle, groundRect.y + 30);
    this.land.position.set(middle, groundRect.y + 20);
    const posts = this.fencePicture;
    posts.anchor.set(0.5, 1);
    this.fence.position.set(middle, groundRect.y + groundRect.height);
    this.fence.addChild(posts);
  }

  private updateMap(): void {
    const map = this.game.confings.getMapById();
    // Without a map row the present pictures stay.
    if (!map) return;
    const { files } = this.engine;
    this.road.texture = files.picture(groundFile(map.road_pic));
    this.land.texture = files.picture(groundFile(map.land_pic));
    this.grid.mapUpdate(map.enclosure_pic);
    this.decorate(map.decorate);
  }

  /** Things beside the road, by their names. */
  private decorate(names: string): void {
    // Old decorations are destroyed, not just taken out. Their textures survive, as destroy leaves
    // them alone unless told otherwise.
    for (const old of this.decorations.removeChildren()) old.destroy();
    // Empty pieces are dropped: "a,,b" gives two decorations.
    for (const name of names.split(',').filter(Boolean)) {
      wear(this.decorations.addChild(new Sprite(roadside)), this.engine, `main/${name}`);
    }
  }

  private updateFence(): void {
    const { cfg } = this.game.ground;
    const posts = this.fencePicture;
    posts.texture = this.engine.files.picture(`main/${cfg?.pic}`);
    // Any fence picture is stretched to the same 900 by 62.
    posts.setSize(ROAD_WIDE, 62);
  }

  private warning(lane: number): Graphics {
    const strip = new Graphics({ label: `pathImg${lane}`, visible: false });
    return strip
      .rect(laneX(lane) - pathWidth / 2, monsterLayer.y - 200, pathWidth, groundRect.y + 200)
      .fill('#ff3a2a55');
  }

  private warn(lane: number): void {
    // The lane must be from 0 to MaxPath - 1, as there is no strip for others.
    const strip = this.warnings[lane]!;
    const { tweens } = this.engine;
    // A second warning for the same lane starts afresh instead of leaving two sets of tweens on
    // one alpha.
    tweens.clear(strip);
    strip.visible = true;
    strip.alpha = 0;
    const flashes = Array.from({ length: 6 }, () => [
      { to: { alpha: 1 }, ms: 400 },
      { to: { alpha: 0 }, ms: 400 },
    ]).flat();
    // After 400 ms come six flashes of 800 ms, so the strip is hidden again after 5200.
    tweens.line(strip, flashes, {
      delay: 400,
      done: () => {
        strip.visible = false;
      },
    });
  }

  private shake(): void {
    this.fencePicture.tint = '#ff9a80';
    this.engine.timers.after(this, 200, () => (this.fencePicture.tint = '#ffffff'), { name: 'red' });
    // The quake moves the container while the tint sits on the picture inside it, so the two
    // effects do not meet.
    this.engine.motion.play('quake', { scene: this.fence });
  }
}
