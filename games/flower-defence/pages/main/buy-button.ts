/*
 * Draws the next plant and its price on the buy button, and buys on a tap. Level and price live in
 * BuyPlant; offer() copies them to the button at the start, after GET_PLANTS and after
 * UNLOCK_NEW_PLANT. touched() must be called from outside, which MainScene does.
 */
import type { Engine } from '#engine/engine';
import type { BuyPlant } from '../../player/buy-plant';
import type { EventMgr } from '../../shell/event-mgr';
import { changeCompanyNumber } from '../../shell/math-utils';
import { picturedPlant } from '../../view/plant-figure';
import { breathe } from '../breathe';
import type { fui_btn_buyplant } from '../components/main-scene';

/** The loud button breathes after some seconds without a touch. */
const IDLE_MS = 1500;

/** Sells the next plant. */
export class BuyButton {
  constructor(
    private readonly engine: Engine,
    private readonly buying: BuyPlant,
    events: EventMgr,
    private readonly button: fui_btn_buyplant,
  ) {
    button.onTap(() => {
      if (!buying.buy()) engine.motion.play('refuse', { button });
    });
    events.on('GET_PLANTS', this, this.offer);
    events.on('UNLOCK_NEW_PLANT', this, () => {
      // offer() reads level and price from here, so update() comes first.
      buying.update();
      this.offer();
    });
    this.offer();
  }

  /** Called at each touch. */
  touched(): void {
    const { button, engine } = this;
    const turn = (isOn: boolean): void => breathe(engine, button, isOn, 1.05, 600);
    turn(false);
    engine.timers.after(this, IDLE_MS, () => turn(true), { name: 'idle' });
  }

  /** What it sells, and for how much. */
  private offer(): void {
    const { box_plant, label_gold } = this.button;
    const { level, price } = this.buying;
    // The label remembers the figure's level: a new figure is made only when there is none yet or
    // the level changed.
    if (box_plant.figure?.label !== `${level}`) {
      box_plant.figure = picturedPlant(this.engine, level);
      box_plant.figure.label = `${level}`;
    }
    label_gold.text = changeCompanyNumber(price);
  }
}
