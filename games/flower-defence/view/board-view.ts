import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { Signal } from '#engine/signal';
import { carry } from '#kit/field/carry';
import { Nodes } from '#kit/field/nodes';
import { fui_UnLockSign } from '../pages/components/board';
import type { MapData, Plant } from '../rules/plant';
import { fmt } from '../shell/fmt';
import { GameDef, type Point } from '../shell/game-def';
import { AnimMgr } from './anim-mgr';
import { BattleView, type Seen } from './battle-view';
import { PlantNode } from './plant-node';

/** The board's picture in pixels of its own; the scenery goes on above and below. */
const picture = { width: 720, height: 1360, above: 160 } as const;

/** A finger means the plant whose middle is nearest to it, but none that is farther away than this. */
const REACH = 64;
const MIDDLE = 36;

/** The board with all that stands on it. Its layers count in pixels of its picture. */
export class BoardView {
  readonly root = new Container({ label: 'GameRoot', isRenderGroup: true });
  /** Plants and zombies, with the house in front of those at its door. */
  readonly plants: Nodes<Plant, PlantNode>;
  readonly bullets = new Container({ label: 'bullets', eventMode: 'none' });
  readonly batteries = new Container({ label: 'batteries', eventMode: 'none' });
  /** The plant in the player's hand. It lies over the controls, too: the page puts it there. */
  readonly hand = new Container({ label: 'carried', eventMode: 'none' });
  /** What falls and flies to the counters, in pixels of the stage. */
  readonly loot = new Container({ label: 'loot', eventMode: 'none' });
  private readonly anims: AnimMgr;
  private readonly battle: BattleView;
  private readonly signs: Nodes<MapData, fui_UnLockSign>;
  /** A plant is carried, and the finger is here on the stage. */
  readonly carried = new Signal<[pointer: Point]>();
  private ms = 0;

  constructor(
    private readonly engine: Engine,
    private readonly game: Seen,
  ) {
    const { board } = game;
    this.anims = new AnimMgr(engine);
    this.plants = new Nodes(
      (plant) => this.add(plant),
      (node) => node.update(board.DraggingPlant, this.ms),
    );
    this.signs = new Nodes(
      (plot) => this.sign(plot),
      () => {},
    );
    this.plants.layer.sortableChildren = true;
    this.plants.layer.eventMode = this.signs.layer.eventMode = 'none';
    this.plants.layer.addChild(this.image('house@1.5x.webp', GameDef.MASK_LAYER_INDEX));
    this.root.addChild(
      this.image('board@1.5x.webp'),
      this.signs.layer,
      this.plants.layer,
      this.bullets,
      this.batteries,
    );
    this.battle = new BattleView(engine, game, this.anims, {
      crowd: this.plants.layer,
      bullets: this.bullets,
      batteries: this.batteries,
      loot: this.loot,
    });
    board.placed.on(this, (plant) => {
      const isThere = this.plants.get(plant) !== undefined;
      const node = this.node(plant);
      if (isThere) node.land();
    });
    board.born.on(this, (plant) => this.node(plant).appear());
    engine.stage.resized.on(this, () => this.fit());
    this.fit();
    this.hearTouches();
  }

  update(ms: number): void {
    const { board, plants } = this.game;
    this.ms = ms;
    this.plants.sync(plants.PlantListInView);
    this.signs.sync(board.plantMap.filter(({ isLock }) => isLock));
    this.hold(board.DraggingPlant);
    this.battle.update();
  }

  /** The picture's middle is the stage's. */
  private fit(): void {
    const { width, height } = this.engine.stage;
    const { board } = this.game;
    board.move_x = (width - picture.width) / 2;
    board.move_y = (height - picture.height) / 2;
    for (const layer of [this.root, this.hand]) layer.position.set(board.move_x, board.move_y);
  }

  private node(plant: Plant): PlantNode {
    this.ms = 0;
    this.plants.sync(this.game.plants.PlantListInView);
    return this.plants.get(plant)!;
  }

  private add(plant: Plant): PlantNode {
    const node = new PlantNode(this.engine, this.anims, plant);
    this.plants.layer.addChild(node.level);
    node.arrive();
    return node;
  }

  private hold(plant: Plant | null): void {
    const node = plant ? this.plants.get(plant) : undefined;
    const [held] = this.hand.children;
    if (held === node) return;
    if (held) this.plants.layer.addChild(...this.hand.children);
    if (node) this.hand.addChild(node, node.level);
  }

  private sign({ index, pos, unLockLevel }: MapData): fui_UnLockSign {
    const sign = new fui_UnLockSign(this.engine);
    const level = { 12: GameDef.Batter_Special1_Level, 13: GameDef.Batter_Special2_Level }[index];
    sign.t_amount.text = level ? fmt('第%d关\n解锁', level) : fmt('%d级解锁', unLockLevel);
    sign.position.set(pos.x, pos.y - 20);
    return sign;
  }

  private image(name: string, zIndex = 0): Sprite {
    return new Sprite({ texture: this.engine.files.picture(name), y: -picture.above, zIndex, eventMode: 'none' });
  }

  private hearTouches(): void {
    const { board } = this.game;
    const { root } = this;
    /** How the finger holds the plant. */
    let grip: Point;
    root.hitArea = { contains: () => true };
    carry(root, {
      take: (touch) => {
        const point = touch.in(root);
        const plant = this.battle.tap(point) ? undefined : this.plantAt(point);
        if (!plant) return false;
        board.press(plant);
        grip = { x: plant.x - point.x, y: plant.y - point.y };
        return board.DraggingPlant === plant;
      },
      move: (touch) => {
        const { x, y } = touch.in(root);
        board.carry({ x: x + grip.x, y: y + grip.y });
        this.carried.send(touch);
      },
      drop: (touch) => board.drop(touch),
      cancel: () => board.cancel(),
    });
  }

  private plantAt({ x, y }: Point): Plant | undefined {
    const distance = (plant: Plant): number => Math.hypot(plant.x - x, plant.y - MIDDLE - y);
    return this.game.plants.PlantListInView.filter((plant) => plant.mapData && distance(plant) < REACH).sort(
      (a, b) => distance(a) - distance(b),
    )[0];
  }
}
