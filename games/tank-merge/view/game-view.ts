import type { Engine } from '#engine/engine';
import { Screens } from '#engine/screens/screens';
import { GGuide } from '../pages/guide/g-guide';
import { pageOpeners } from '../pages/page-openers';
import { UIBuffAction } from '../pages/ui-buff-action';
import type { TankMerge } from '../tank-merge';
import { BlackMark } from './black-mark';
import { BuffIcons } from './buff-icons';
import { DungeonView } from './dungeon-view';
import { FieldView } from './field-view';
import { FlightIcons } from './flight-icons';
import { FlyBoxNode } from './fly-box-node';
import { HintHand } from './hint-hand';
import { dungeonPictures } from './pictures';
import { UIPause } from './side-menu';
import { UIBattle } from './ui-battle';

/** The middle of the topmost icon. */
const BUFFS = [694, 478] as const;

/** All that the player sees: the field, its display, and pages over them. */
export class GameView {
  readonly screens: Screens;
  readonly battle: UIBattle;
  readonly guide: GGuide;
  private readonly field: FieldView;
  private readonly hand: HintHand;
  private readonly buffs: BuffIcons;
  private readonly flyBox: FlyBoxNode;
  private readonly menu: UIPause;
  /** In its place while there is a boss fight. */
  private dungeon: DungeonView | undefined;

  constructor(
    private readonly engine: Engine,
    private readonly game: TankMerge,
  ) {
    this.screens = new Screens(engine);
    const { view, top } = this.screens.layers;
    const pages = { engine, game, screens: this.screens };
    Object.assign(game.ui, pageOpeners(pages), { BlackMark: new BlackMark(engine, dungeonPictures) });
    game.dungeons.changed.on(this, () => this.change());
    this.field = new FieldView(engine, game.field);
    this.battle = new UIBattle(engine, game);
    view.addChild(this.field.root);
    this.screens.show(this.battle, 'view');
    this.buffs = new BuffIcons(
      engine,
      game.data,
      (buff) => new UIBuffAction(pages, buff).AddUI(),
      () => this.screens.in('popup').length === 0,
    );
    this.buffs.position.set(...BUFFS);
    this.flyBox = new FlyBoxNode(engine, game.flyBox);
    view.addChild(this.field.front, this.buffs, this.flyBox);
    this.guide = new GGuide(pages, this.battle);
    // Over the hand that points at the buy button.
    this.menu = new UIPause(engine, game);
    this.screens.show(this.menu, 'view');
    const { parts } = this.battle;
    const targets = { money: parts.imgMoney, money2: parts.btnPig, star: parts.imgStar };
    this.hand = new HintHand(engine, game, parts.btnBuy, top, () => this.guide.isFree && !this.menu.isOut);
    // Beneath all windows: none of their titles is crossed.
    new FlightIcons(engine, view, game.flights, (kind) => targets[kind]);
  }

  /** After each step of the game. */
  update(ms: number): void {
    const { gbattle, time } = this.game;
    const isMoving = !time._pause && !gbattle.pause;
    if (this.dungeon) {
      this.dungeon.update(ms, isMoving);
      return;
    }
    this.field.update(ms, isMoving);
    this.battle.UpdateUI();
    this.hand.update(ms);
    this.menu.update();
    this.flyBox.update();
    // A banner waits until the page that brought the bonus has closed.
    if (isMoving) this.buffs.update();
  }

  /** A boss fight begins or has ended. All pages that led there close. */
  private change(): void {
    const { engine, game, screens } = this;
    const { dungeons } = game;
    this.dungeon?.close();
    this.dungeon = undefined;
    for (const page of screens.in('dialog')) {
      // All is dark, and it is gone when the light comes back.
      page.root.visible = false;
      screens.drop(page);
    }
    for (const node of screens.layers.view.children) node.visible = !dungeons.fight;
    if (dungeons.fight) this.dungeon = new DungeonView(engine, screens, dungeons.fight, () => dungeons.leave());
  }
}
