/*
 * Mirrors the state of a battle in sprites. On each update it hands the lists of monsters, plants,
 * shots and effects to their Nodes, each of which has one function to make a node and one to
 * refresh it. Single events, such as a placed plant, a merge, a lane warning or a new map, arrive
 * through listeners set up in the constructor and start animations on the nodes concerned. The
 * time of the step and the flag for the end of the battle are kept between calls: the refresh
 * functions read the one, and the other lets the closing effects start only once.
 */
import { Container, Graphics, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { unpacked } from '#engine/files/packed-picture';
import { Nodes } from '#kit/field/nodes';
import type { Battle } from '../rules/battle/battle';
import type { Fence } from '../rules/battle/fence';
import type { GameControl } from '../rules/battle/game-control';
import type { Effect } from '../rules/battle/happenings';
import type { Hints } from '../rules/flow/hints';
import type { Levels } from '../rules/flow/levels';
import type { Grid } from '../rules/grid/grid';
import type { PlantBoxManager } from '../rules/grid/plant-box-manager';
import { GameConfig, groundRect, laneX, MaxPath, monsterLayer, pathWidth, slotPlace } from '../shell/places';
import type { MapCfg } from '../tables/rows';
import { BulletNode } from './bullet-node';
import { Butterflies } from './butterflies';
import { FenceView } from './fence-view';
import { GridView } from './grid-view';
import { showFrame } from './marks';
import { MonsterNode } from './monster-node';
import { groundFile } from './pictures';
import { PlantNode, wear } from './plant-node';
import { Scraps } from './scraps';
import { Throws } from './throws';

/** From one plant to the next when all jump for joy. */
const CHEER_EVERY_MS = 45;

const MIDDLE = GameConfig.width / 2;

/** Where decorations stand, beside the lanes. */
const roadside = { x: 612, y: 592 } as const;

/** What can be seen there. */
interface Scene extends Battle {
  readonly gameControl: GameControl;
  readonly grid: Grid;
  readonly ground: Fence;
  readonly hints: Hints;
  readonly levels: Levels;
  readonly pots: PlantBoxManager;
}

/** Everything between the counters and the buy buttons: the road, the fence, the garden, and all that moves there. */
export class FieldView {
  /**
   * As a render group it is moved as a whole by the GPU, so a quake of the root needn't work out
   * the transforms of all the nodes inside again.
   */
  readonly root = new Container({ label: 'gameBox', isRenderGroup: true });
  readonly grid: GridView;
  /** Holds the plant that is carried: it lies over everything, also over the bin. */
  readonly hand = new Container({ label: 'hand', eventMode: 'none' });
  /**
   * Anchored at its lower edge, the road reaches up from groundRect.y + 30, while the land reaches
   * down from groundRect.y + 20. They overlap by 10, and the land, added later, covers the seam.
   */
  private readonly road = new Sprite({ anchor: { x: 0.5, y: 1 }, x: MIDDLE, y: groundRect.y + 30 });
  private readonly land = new Sprite({ anchor: { x: 0.5, y: 0 }, x: MIDDLE, y: groundRect.y + 20 });
  private readonly decorations = new Container({ label: 'decorationCon' });
  private readonly fence: FenceView;
  /**
   * One strip for each lane, with the lane's number as its index: warn() relies on that.
   */
  private readonly warnings: readonly Graphics[];
  private readonly monsters: Nodes<MonsterNode['monster'], MonsterNode>;
  private readonly plants: Nodes<PlantNode['plant'], PlantNode>;
  private readonly bullets: Nodes<BulletNode['bullet'], BulletNode>;
  private readonly flash = new Sprite({ label: 'hechengAni', alpha: 0 });
  private readonly below: Nodes<Effect, Sprite>;
  private readonly above: Nodes<Effect, Sprite>;
  private readonly scraps: Scraps;
  private readonly butterflies: Butterflies;
  /**
   * Set at the start of update(), since the refresh functions of monsters and plants take no
   * argument for it and read it from here.
   */
  private ms = 0;
  private over = false;

  constructor(
    private readonly engine: Engine,
    private readonly game: Scene,
  ) {
    this.monsters = new Nodes(
      (monster) => {
        // The scraps are assigned further down in the constructor. That works because this
        // function runs only when a monster is synced, not when the Nodes are made.
        this.scraps.burst('dust', monster);
        if (monster.isBoss) engine.motion.play('quake', { scene: this.root });
        return new MonsterNode(engine, monster);
      },
      (node) => node.update(this.ms),
    );
    this.plants = new Nodes(
      (plant) => new PlantNode(engine, plant, game.grid),
      (node) => node.update(this.ms),
    );
    this.bullets = new Nodes(
      (bullet) => new BulletNode(engine, bullet),
      (node) => node.update(),
    );
    this.below = this.effects();
    this.above = this.effects();
    this.grid = new GridView(engine, game.grid, game.pots);
    this.scraps = new Scraps(engine);
    this.butterflies = new Butterflies(engine);
    // Needs the scraps to exist already, as it takes them as an argument. It gets the root as the
    // scene that trembles when the fence is hit or falls.
    this.fence = new FenceView(engine, game.ground, game.gameControl, this.root, this.scraps);
    this.warnings = Array.from({ length: MaxPath }, (_, lane) => this.warning(lane));
    // Pixi then draws the nodes in these two layers by their zIndex, and not by the order in which
    // they were added.
    this.monsters.layer.sortableChildren = true;
    this.plants.layer.sortableChildren = true;
    // The order here is the order of drawing, from back to front: monsters walk behind the fence,
    // and effects marked as below lie under them. The hand is left out, as it has to lie over
    // things outside this root too.
    this.root.addChild(
      this.road,
      this.land,
      this.decorations,
      ...this.warnings,
      this.below.layer,
      this.monsters.layer,
      this.fence.root,
      this.grid.root,
      // Shots pass behind the plants: these keep their faces.
      this.bullets.layer,
      this.butterflies.layer,
      this.plants.layer,
      this.flash,
      this.above.layer,
      this.scraps.layer,
    );
    // Fingers go through everything but the grid.
    for (const layer of this.root.children) if (layer !== this.grid.root) layer.eventMode = 'none';

    new Throws(engine, game, this.root);
    game.grid.placed.on(this, (plant) => this.place(plant));
    game.grid.merging.on(this, (slot) => this.merge(slot));
    game.hints.warned.on(this, (lane) => this.warn(lane));
    game.messages.addListener('guanka_update', this.updateMap, this);
    // The first map is shown at once, without the wait in updateMap(), so the ground has its
    // textures when the constructor ends.
    this.showMap(game.confings.getMapById()!);
  }

  update(ms: number): void {
    const { effects, gameControl, grid, ground, levels } = this.game;
    this.ms = ms;
    this.monsters.sync(gameControl.monsterList);
    this.plants.sync(gameControl.plantList);
    // Has to follow the sync of the plants, because it looks up the node of the carried plant
    // among them.
    this.hold(grid.carried?.plant);
    this.bullets.sync(gameControl.bulletList);
    // Copied into an array once, so that both layers split the same list and each effect lands in
    // exactly one of them.
    const playing = [...effects.playing];
    this.below.sync(playing.filter(({ below }) => below));
    this.above.sync(playing.filter(({ below }) => !below));
    this.grid.update();
    this.fence.update();
    this.scraps.update(ms);
    this.butterflies.update(ms);
    // The turn counter runs past the last wave: with a maxTurn of 5, the battle is won when
    // currTurn is 6.
    const won = levels.currTurn > levels.maxTurn;
    const over = won || ground.isGameOver;
    // Both calls compare with the flag of the step before, so they run only in the step in which
    // the battle ends. If the fence falls first, a win right after it brings no cheer. The flag
    // drops again as soon as neither condition holds, which readies it for the next battle.
    if (over && !this.over) this.clearAir();
    if (won && !this.over) this.cheer();
    this.over = over;
  }

  /**
   * Moves the node itself between the two containers, as addChild takes it away from its former
   * parent. The hand holds one node at most: when another plant is taken, the old one goes back to
   * the plants first. With nothing carried and nothing held both sides are undefined, and it
   * returns early.
   */
  private hold(plant: PlantNode['plant'] | undefined): void {
    const node = plant && this.plants.get(plant);
    const [held] = this.hand.children;
    if (held === node) return;
    if (held) this.plants.layer.addChild(held);
    if (node) this.hand.addChild(node);
  }

  /** A new plant comes out of the ground, one that has grown bursts out of a light, all others are put down. */
  private place(plant: PlantNode['plant']): void {
    const { gameControl, grid, sounds } = this.game;
    // The id that the node has shown so far tells the three cases apart: none means that the plant
    // is new, the same id that it was only put down, and another id that it has grown. It must be
    // read before the sync below, which can make the node.
    const before = this.plants.get(plant)?.id;
    // One that is there moves on with the step, and not twice.
    if (before === undefined) this.plants.sync(gameControl.plantList);
    const node = this.plants.get(plant)!;
    const foot = { x: plant.x, y: plant.y + 14 };
    if (before === undefined) {
      node.arrive();
      this.scraps.burst('earth', foot);
      sounds.playName('plant');
    } else if (before === plant.data.id) {
      node.land();
      sounds.playName('plant');
    } else {
      this.scraps.burst('leaves', plant);
      this.scraps.burst('sparks', { x: plant.x, y: plant.y - 30 });
      const beside = (step: number): PlantNode | undefined => {
        const other = grid.plantAt(plant.index + step);
        // Slots with neighbouring numbers can lie in different rows, at opposite ends of the
        // garden. The distance in x sorts these out, and an empty slot gives undefined as well.
        return other && Math.abs(other.x - plant.x) < 2 * pathWidth ? this.plants.get(other) : undefined;
      };
      node.grow(beside(-1), beside(1));
    }
  }

  /** A spark between the two becomes a light just before they meet. */
  private merge(slot: number): void {
    // If the plant in this slot has no node, only the light is shown.
    this.plants.get(this.game.grid.plantAt(slot)!)?.merge();
    wear(this.flash, this.engine, 'main/flash');
    const { x, y } = slotPlace(slot);
    this.flash.position.set(x, y - 30);
    this.engine.motion.play('merge', { flash: this.flash });
  }

  /** The battle stands still from now on. Shots, explosions and warnings would be there until the next one. */
  private clearAir(): void {
    const { above, below, bullets, engine, warnings } = this;
    const flying = [bullets, below, above].flatMap(({ layer }) => layer.children);
    for (const thing of [...flying, ...warnings]) {
      // A warning may still be flashing. Its running tweens would raise the alpha again during the
      // fade, so they are stopped first.
      engine.tweens.clear(thing);
      engine.tweens.to(thing, { alpha: 0 }, 300);
    }
  }

  /** The last monster has fallen: joy runs through the garden. */
  private cheer(): void {
    // Sorted as a copy, because sort() works in place and the list belongs to the rules. The joy
    // runs from left to right: with 15 plants, the last one starts after 14 * 45 = 630 ms.
    const plants = [...this.game.gameControl.plantList].sort((a, b) => a.x - b.x);
    plants.forEach((plant, index) => {
      // The node is looked up only when its turn comes, so a plant that has gone by then is passed
      // over.
      this.engine.timers.after(this, index * CHEER_EVERY_MS, () => this.plants.get(plant)?.cheer());
    });
  }

  private effects(): Nodes<Effect, Sprite> {
    // Place, scale and angle are read once, when the sprite is made. It stays invisible until
    // showFrame() has dealt with it.
    return new Nodes(
      ({ x, y, scale, angle }) => new Sprite({ x, y, scale, angle, visible: false }),
      (sprite, { player }) => showFrame(this.engine, sprite, player),
    );
  }

  /** The ground before stays in sight until the new one can be shown: behind it lies only the dark. */
  private async updateMap(): Promise<void> {
    const { confings } = this.game;
    const { files } = this.engine;
    const map = confings.getMapById()!;
    const ground = [map.road_pic, map.land_pic].map(groundFile);
    const { missing } = await files.load(ground);
    // If a picture couldn't be loaded, the old ground simply stays.
    if (missing.length > 0) return;
    // Waits for both pictures to be unpacked. With allSettled, a failure here doesn't keep the new
    // map from being shown.
    await Promise.allSettled(ground.map((file) => unpacked(files.picture(file).source)));
    // The level may have changed again during the waits. A call that began for an earlier map then
    // finds another one here and leaves the ground to the later call.
    if (map === confings.getMapById()) this.showMap(map);
  }

  private showMap(map: MapCfg): void {
    const { files } = this.engine;
    this.road.texture = files.picture(groundFile(map.road_pic));
    this.land.texture = files.picture(groundFile(map.land_pic));
    this.grid.mapUpdate(map.enclosure_pic);
    this.decorate(map.decorate);
  }

  private decorate(names: string): void {
    // Without options, destroy() frees the sprite but not its texture, which comes from the shared
    // files.
    for (const old of this.decorations.removeChildren()) old.destroy();
    // The names are separated by commas, and empty ones are dropped: "a,,b" gives two sprites. All
    // of them are put at the same roadside point.
    for (const name of names.split(',').filter(Boolean)) {
      this.decorations.addChild(new Sprite({ ...roadside, texture: this.engine.files.picture(`main/${name}`) }));
    }
  }

  private warning(lane: number): Graphics {
    const strip = new Graphics({ label: `pathImg${lane}`, visible: false });
    // The last two digits of the colour are its own opacity, 0x55 of 0xff or about a third. The
    // alpha that warn() animates is multiplied by that, so the road shows through even at full
    // flash.
    return strip
      .rect(laneX(lane) - pathWidth / 2, monsterLayer.y - 200, pathWidth, groundRect.y + 200)
      .fill('#ff3a2a55');
  }

  private warn(lane: number): void {
    const strip = this.warnings[lane]!;
    const { tweens } = this.engine;
    // A second warning for the same lane starts from the beginning, and doesn't mix with the
    // flashes of the first.
    tweens.clear(strip);
    strip.visible = true;
    strip.alpha = 0;
    // The targets alternate 1, 0, 1, 0 and so on. Twelve legs make six flashes in 4800 ms, and as
    // the number is even, the strip ends transparent before it is hidden.
    const flashes = Array.from({ length: 12 }, (_, index) => ({ to: { alpha: (index + 1) % 2 }, ms: 400 }));
    tweens.line(strip, flashes, {
      delay: 400,
      done: () => {
        strip.visible = false;
      },
    });
  }
}
