/*
 * Draws the garden's slots and turns touches on them into calls to the grid's rules. On each
 * update the view passes every slot node its data, together with the id of the plant in hand, and
 * the node decides from these what to show: bed, price, pot or the light for a merge. Touches go
 * the other way: carry() reports them, and the grid is told to press, move, release or cancel. No
 * plants are drawn here.
 */
import { Container, Rectangle, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import { ease } from '#engine/time/tweens';
import { carry } from '#kit/field/carry';
import type { GameData } from '../player/game-data';
import { type PlantSlotVo, POT } from '../player/plant-slot-vo';
import type { Grid } from '../rules/grid/grid';
import type { PlantBoxManager } from '../rules/grid/plant-box-manager';
import { Amount } from '../shell/amount';
import { priceFormat } from '../shell/decimal-format';
import { GameConfig, slotPlace } from '../shell/places';
import { wear } from './plant-node';

/** From these levels of a plant on its bed becomes finer and finer. */
const ranks = [5, 9, 13, 17, 25] as const;

/** A flower pot waits to be opened. The light behind it turns by so many degrees in each step. */
const BECKONS_EVERY_MS = 3000;
/**
 * Added once per update, so a full turn takes about 514 updates, however long each one lasts.
 */
const TURN = 0.7;

/** One slot: its bed, the price of a locked one, a flower pot, and the light that says "merge here". */
class SlotNode extends Container {
  private readonly light = new Sprite({ y: 14, visible: false });
  private readonly bed = new Sprite({ y: 14 });
  private readonly rank = new Sprite({ y: 14, visible: false });
  private readonly plate = new Container({ visible: false });
  private readonly coin = new Sprite({ y: 4, scale: 0.42 });
  private readonly price = new Digits({ size: 24 });
  private readonly shine = new Sprite({ y: -10, scale: 1.1, blendMode: 'add', visible: false });
  private readonly pot = new Sprite({ y: 16, visible: false });

  constructor(
    private readonly engine: Engine,
    private readonly data: GameData,
    private readonly slot: number,
  ) {
    super({ label: `pos_${slot}` });
    this.position.copyFrom(slotPlace(slot));
    wear(this.light, engine, 'main/twin');
    const lock = new Sprite({ texture: engine.files.picture('icon/lock'), y: -26, scale: 0.62 });
    wear(this.coin, engine, 'icon/coin');
    this.price.position.set(12, 4);
    this.price.fit(0, 0);
    this.plate.addChild(lock, this.coin, this.price);
    wear(this.shine, engine, 'ui/rays');
    wear(this.pot, engine, 'main/pot');
    this.beckon();
    // Drawn in this order: the light lies over the bed and its finer rank, the pot in front of its
    // shine.
    this.addChild(this.bed, this.rank, this.light, this.plate, this.shine, this.pot);
  }

  set enclosure(picture: string) {
    wear(this.bed, this.engine, `main/${picture}`);
  }

  update({ id, isShow, isUnlock }: PlantSlotVo, partner: number): void {
    this.visible = isShow;
    this.adorn(id);
    this.plate.visible = !isUnlock;
    this.pot.visible = this.shine.visible = id === POT;
    this.shine.angle += TURN;
    // Lit only if this slot's plant has the same id as the one in hand. The check for id > 0 keeps
    // empty slots and pots dark.
    this.light.visible = id > 0 && id === partner;
    // Only a slot that is shown and still locked has a price to work out, so the table needs a row
    // for such slots alone.
    if (isUnlock || !isShow) return;
    const cost = new Amount(this.data.game.confings.getUnlockCfgById(this.slot)!.cost);
    this.price.text = priceFormat(cost);
    // Has to come after the text is set, because the width follows from it: a price 60 wide puts
    // the coin at -30.
    this.coin.x = -this.price.width / 2;
    // Gold that equals the cost exactly is enough.
    this.plate.alpha = this.data.gold.gte(cost) ? 1 : 0.55;
  }

  /** An id ends in the plant's level. */
  private adorn(id: number): void {
    // Counts the thresholds that the level has reached: id 10112 has level 12, which passes 5 and
    // 9 and gives rank 2. Below level 5 the rank is 0, and the plain bed shows.
    const rank = id > 0 ? ranks.filter((level) => id % 100 >= level).length : 0;
    this.rank.visible = rank > 0;
    if (rank > 0) wear(this.rank, this.engine, `main/bed-${rank}`);
  }

  grow(): void {
    this.engine.motion.run([['pot', 'scale', 0, 1, 0, 300, ease.backOut]], { pot: this.pot });
    this.beckon();
  }

  /** Counted from the moment in which the pot appears, or its first beat could break into its growth. */
  private beckon(): void {
    const { motion, timers } = this.engine;
    // The timer goes on in slots without a pot too. The beat looks for itself whether there is one
    // to move.
    const beat = () => this.pot.visible && motion.play('count', { number: this.pot });
    timers.every(this, BECKONS_EVERY_MS, beat, { name: 'beckon' });
  }
}

/** The fifteen slots under the plants, and the finger that carries these. */
export class GridView {
  readonly root = new Container({ label: 'plantCon' });
  private readonly slots: readonly SlotNode[];

  constructor(
    engine: Engine,
    private readonly grid: Grid,
    pots: PlantBoxManager,
  ) {
    const { gameData } = grid.game;
    // Both update() and the listener for new pots use a slot's number or position as an index
    // here, so the slots in gameData must be in the order of their numbers, starting at 0.
    this.slots = gameData.slots.map(({ slot }) => new SlotNode(engine, gameData, slot));
    this.root.addChild(...this.slots);
    // Touches between the beds count too. Slot 14 is in the top row, and three rows of 106 reach
    // down from just above it.
    this.root.hitArea = new Rectangle(0, slotPlace(14).y - 54, GameConfig.width, 3 * 106);
    carry(this.root, {
      take: (touch) => {
        // The result tells carry() whether the press has put a plant in the hand.
        grid.press(touch, touch.isBlind);
        return grid.inHand;
      },
      move: (touch) => grid.move(touch),
      drop: (touch) => {
        // The last position is passed on first, so that release() judges by where the finger was
        // lifted.
        grid.move(touch);
        grid.release();
      },
      cancel: () => grid.cancel(),
    });
    pots.appeared.on(this, (slot) => this.slots[slot]!.grow());
  }

  mapUpdate(picture: string): void {
    for (const slot of this.slots) slot.enclosure = picture;
  }

  update(): void {
    const { grid } = this;
    // With an empty hand, -2 matches no plant, since the light asks for an id above 0.
    const partner = grid.inHand ? grid.carried!.plant.data.id : -2;
    grid.game.gameData.slots.forEach((slot, index) => {
      this.slots[index]!.update(slot, partner);
    });
  }
}
