/*
 * Draws what rooms.land and rooms.drops hold, and passes touches on to them. Touches go through
 * carry to land's press, move, drop and cancel; nothing is drawn at that moment, as the next
 * update reads the changed state. That update brings the blocks, the things and the drops in line
 * first, and then the copy of what is carried. Stored things are the exception: their pictures fly
 * on a tween of their own.
 */
import { Container, type PointData } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { carry } from '#kit/field/carry';
import { Nodes } from '#kit/field/nodes';
import type { Point } from '../../../shell/game-def';
import { AnimMgr } from '../../../view/anim-mgr';
import { DropNode, tidyAmounts } from '../../../view/drop-node';
import { picturedPlant } from '../../../view/plant-figure';
import { type fui_Garden, fui_garden_plantcontainer, fui_gardenblock } from '../../components/garden-scene';
import type { GardenDecorat } from '../../garden/garden-decorat';
import type { GardenDrop, GardenDropData } from '../../garden/garden-drop';
import type { Carried } from '../../garden/garden-item';
import { ground, thing } from '../../garden/ground';
import type { Rooms } from '../../rooms';
import { BlockView } from './block-view';

const pictures: Readonly<Record<GardenDropData['type'], string>> = {
  goldInGarden: 'gold',
  diamondInGarden: 'diamond',
  ExpInGarden: 'experience',
};

/** What was found flies into the storehouse: it bursts out, and goes after a moment. */
const STORED = { far: 150, waits: 300, ms: 400 } as const;

/** The ground with all that stands, lies and is carried there. */
export class LandView {
  /**
   * Fixed for the life of the view; things and drops come and go through Nodes instead.
   */
  private readonly blocks: readonly BlockView[];
  private readonly things: Nodes<GardenDecorat, Picture>;
  private readonly drops: Nodes<GardenDrop, DropNode>;
  /**
   * It takes no touches, so the copy under the finger cannot catch those meant for the ground.
   */
  private readonly held = new Container({ eventMode: 'none' });
  /** Where the carried thing stood: tells one drag from the next. */
  private home: Point | null = null;

  constructor(
    private readonly engine: Engine,
    private readonly rooms: Rooms,
    private readonly parts: fui_Garden,
    /** Whether the storehouse is below a finger. */
    isOverStorehouse: (point: PointData) => boolean,
  ) {
    const { gardenland, dropComp } = parts;
    const { land } = rooms;
    const { block_0, block_1, block_2, block_3, block_4, block_5 } = gardenland;
    const effects = new AnimMgr(engine);
    // Node and block are paired by index: block_3 shows BlockList[3]. The list must hold six
    // blocks, in this order, before the view is built.
    this.blocks = [block_0, block_1, block_2, block_3, block_4, block_5].map(
      (node, index) => new BlockView(engine, land.BlockList[index]!, node, effects),
    );
    // Needed for the zIndex that place gives each thing; without it they would be drawn in the
    // order they were added.
    gardenland.sortableChildren = true;
    // The hand of the last lesson points at plants from above.
    gardenland.guide_finger.parent!.zIndex = 2 * ground.height;
    this.things = new Nodes(
      (item) => this.put(item),
      (node, item) => this.place(node, item),
      gardenland,
    );
    this.drops = new Nodes(
      (drop) => this.fall(drop),
      (node) => node.update(),
      dropComp,
    );
    dropComp.addChild(this.held);
    land.stored.on(this, (icon, from) => this.store(icon, from));
    // The drops ask the view for their goal, because the counters' places are known only here.
    rooms.drops.goalOf = (type) => this.goalOf(type);
    // Every point counts as a hit, so a touch on bare ground between the blocks reaches carry as
    // well.
    gardenland.hitArea = { contains: () => true };
    // Press and move get the point in the coordinates of gardenland. The drop passes only whether
    // the storehouse is below the finger.
    carry(gardenland, {
      take: (touch) => land.press(touch.in(gardenland)),
      move: (touch) => land.move(touch.in(gardenland)),
      drop: (touch) => land.drop(isOverStorehouse(touch)),
      cancel: () => land.cancel(),
    });
  }

  update(): void {
    const { land } = this.rooms;
    for (const block of this.blocks) block.update();
    // Decorations and jars share one Nodes, so they have to go in as one list.
    this.things.sync([...land.decorations, ...land.jars]);
    const { items } = this.rooms.drops;
    this.drops.sync(items);
    // Must follow the sync: each item is taken to have its node by now.
    tidyAmounts(items.map((item) => this.drops.get(item)!));
    // The mask shows while a plot or a thing is carried, but not for a plant.
    this.parts.gardendragmask.visible = land.carried !== null && land.carried.kind !== 'plant';
    this.hold(land.carried);
  }

  private put(item: GardenDecorat): Picture {
    const picture = new Picture(this.engine.files, `garden/${item.icon}`, { whole: 'foot' });
    picture.fit(thing.width, thing.height);
    // Touches pass through the picture to the ground, where land decides what was pressed.
    picture.eventMode = 'none';
    return picture;
  }

  /**
   * Reads everything anew from the item, so a moved or changed thing needs no message of its own.
   * While it is carried the picture is hidden, and the copy made by copyOf is seen in its place.
   */
  private place(node: Picture, item: GardenDecorat): void {
    node.position.set(item.x + node.rest.x, item.y + node.rest.y);
    node.zIndex = item.GardenZOrder;
    node.visible = !item.isCarried;
    node.src = `garden/${item.icon}`;
  }

  private fall(drop: GardenDrop): DropNode {
    const node = new DropNode(this.engine, drop, pictures[drop.ConfData.type as GardenDropData['type']]);
    onTouch(node, {
      press: (touch) => {
        touch.stop();
        drop.Move();
      },
    });
    return node;
  }

  /**
   * The home is compared as an object, not by its numbers. It has to stay the same object through
   * one drag: then the copy is built once and afterwards only moved. A new home, or none, destroys
   * the old copy.
   */
  private hold(carried: (Carried & Point) | null): void {
    const { held } = this;
    if (carried?.home !== this.home) {
      for (const node of held.removeChildren()) node.destroy({ children: true });
      if (carried) held.addChild(this.copyOf(carried));
      this.home = carried?.home ?? null;
    }
    if (carried) held.position.set(carried.x, carried.y);
  }

  /**
   * A thing is a single picture and returns early. A plot or a plant gets its whole component,
   * with the plant's figure put into the slot.
   */
  private copyOf({ kind, icon, level, width, height }: Carried): Container {
    const { engine } = this;
    if (kind === 'thing') {
      const picture = new Picture(engine.files, `garden/${icon}`, { whole: 'foot' });
      picture.fit(width, height);
      return picture;
    }
    const copy = kind === 'plot' ? new fui_gardenblock(engine) : new fui_garden_plantcontainer(engine);
    copy.fit(width, height);
    // The two components name their plant slot differently; the name that is present tells which
    // one this is.
    const slot = 'panel_plant' in copy ? copy.panel_plant : copy.plant;
    // A plot without a plant has no level, and its slot stays empty. The test is for undefined, so
    // level 0 would still get a figure.
    if (level !== undefined) slot.figure = picturedPlant(engine, level);
    return copy;
  }

  /** On the ground: the counter of what flies there. */
  private goalOf(type: string): Point {
    const { bar_diam, bar_gold, dropComp, levelinfo } = this.parts;
    // A type without a counter of its own goes to levelinfo, as ExpInGarden does.
    const to = { goldInGarden: bar_gold.png_gold, diamondInGarden: bar_diam.png_diamond }[type] ?? levelinfo;
    const { x, y } = to.middleIn(dropComp);
    return { x, y };
  }

  /**
   * The picture starts 150 from where the thing was, in a random direction: at angle 0 that is
   * from.x + 150 and the same y. It waits 300 ms and flies 400, so it is destroyed after about 700
   * ms.
   */
  private store(icon: string, from: Point): void {
    const { engine, parts } = this;
    const { btn_storehouse, dropComp } = parts;
    const angle = 2 * Math.PI * engine.random();
    const picture = new Picture(engine.files, `garden/${icon}`);
    picture.fit(thing.width, thing.height);
    picture.position.set(from.x + STORED.far * Math.cos(angle), from.y + STORED.far * Math.sin(angle));
    dropComp.addChild(picture);
    // The goal is the middle of the button's lower edge, worked out now; if the button slides
    // later, the flight does not follow it.
    const { x, y } = dropComp.toLocal({ x: btn_storehouse.wide / 2, y: btn_storehouse.high }, btn_storehouse);
    engine.tweens.to(picture, { x, y }, STORED.ms, { delay: STORED.waits, done: () => picture.destroy() });
  }
}
