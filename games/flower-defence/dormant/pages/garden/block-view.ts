/*
 * Draws one plot of the garden from its `GardenBlock`: place, plant, mood, speech and the bar
 * below. `update` copies the present state to the node and may be called again at any time. Two
 * fields remember what was drawn last, so a figure is not built anew and a bar not filled again
 * without a change. The block is read here and not written.
 */
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import type { AnimMgr } from '../../../view/anim-mgr';
import { picturedPlant } from '../../../view/plant-figure';
import type { fui_gardenblock } from '../../components/garden-scene';
import { EBlockViewState, type GardenBlock } from '../../garden/garden-block';
import type { GardenPlant } from '../../garden/garden-plant';
import { GameDef } from '../../shell/game-def';
import { getHHMMSS } from '../../shell/time-texts';

/** The bar of happiness fills in this time. */
const FILL_MS = 200;
/** A full one lights up so much later. */
const LIGHT_MS = 100;
/** Sleepers hardly breathe. */
const ASLEEP = 0.4;
/** A speech bubble left of the plant. */
const TURNED = -130;

/** Shows a plot with its plant. */
export class BlockView {
  private plant: GardenPlant | null = null;
  /**
   * Compared by identity, not by its numbers: the bar moves only when the block holds a new pair.
   */
  private happiness: GardenBlock['happiness'] | null = null;

  constructor(
    private readonly engine: Engine,
    readonly block: GardenBlock,
    private readonly node: fui_gardenblock,
    private readonly effects: AnimMgr,
  ) {
    node.n0.eventMode = 'none';
  }

  update(): void {
    const { block, node } = this;
    const { n4: mood } = node;
    const { Plant, carried, saying } = block;
    const place = node.parent!;
    place.position.set(block.x, block.y);
    place.zIndex = block.GardenZOrder;
    // A carried plot disappears whole; a carried plant leaves its plot behind and hides just the
    // figure, mood and spray.
    node.visible = carried !== 'plot';
    this.showPlant(Plant);
    node.panel_plant.visible = carried !== 'plant';
    mood.visible = Boolean(Plant?.mood) && carried === null;
    node.spray.visible = Boolean(Plant?.isSprayed) && carried === null;
    node.g_textSay.visible = saying !== null;
    if (saying !== null) node.t_Say.text = saying;
    // Counted from the place of rest, so that repeated updates don't push the bubble further each
    // time.
    node.g_textSay.x = node.g_textSay.rest.x + (block.isTurned ? TURNED : 0);
    // Its tip points at the plant from either side.
    node.bubble.scale.x = block.isTurned ? -1 : 1;
    node.c1.page = block.page;
    this.showBar();
  }

  private showPlant(plant: GardenPlant | null): void {
    const { engine, node } = this;
    if (plant !== this.plant) {
      // An empty plot gets null, which takes away the figure of the plant before.
      node.panel_plant.figure = plant && picturedPlant(engine, plant.level);
      this.plant = plant;
    }
    if (!plant) return;
    const figure = node.panel_plant.figure as Figure;
    const isAsleep = plant.way === 'sleep';
    // Any way other than idling or sleeping is shown with the attack.
    figure.play(plant.way === 'idle' || isAsleep ? 'idle' : 'attack');
    // The same figure stays when its plant wakes up, so the rate has to be set back to 1.
    figure.head.rate = isAsleep ? ASLEEP : 1;
    if (plant.mood) node.n4.src = `mood/${plant.mood}`;
  }

  private showBar(): void {
    const { block, engine, node } = this;
    const { prog, txt } = node.prog_time;
    if (block.page === EBlockViewState.Sleep) {
      const { left, share } = block.sleep;
      // The share is in percent and the bar goes from 0 to 1: 50 gives 0.5, and anything below 1
      // still shows 0.01.
      prog.bar.value = Math.max(1, share) / 100;
      txt.text = getHHMMSS(left);
    } else if (block.page === EBlockViewState.Happy && block.happiness !== this.happiness) {
      const [before, after] = block.happiness;
      const most = GameDef.Garden_Happy_Max;
      // Remembered before the bar moves, so an update during the filling doesn't start it over.
      this.happiness = block.happiness;
      prog.bar.value = before / most;
      engine.tweens.to(prog.bar, { value: after / most }, FILL_MS);
      // The text stops at the most: with 100 as the most, going from 95 to 105 reads 100/100.
      txt.text = `${Math.min(most, after)}/${most}`;
      engine.motion.play('squash', { thing: node.panel_plant });
      if (after >= most) engine.timers.after(this, LIGHT_MS, () => this.light());
    }
  }

  private light(): void {
    const { effects, engine, node } = this;
    const { aniContainer } = node.prog_time;
    engine.motion.play('count', { number: node.prog_time });
    effects.play('born', aniContainer, { x: aniContainer.wide / 2, y: aniContainer.high / 2, scale: 0.7 });
  }
}
