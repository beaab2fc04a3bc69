/*
 * Offers to replace a plant on the board by one of a higher level. Show checks that the plant can
 * still be replaced, keeps the offer and pictures both levels side by side. The button passes grow
 * to bonus as a callback, so the board may have changed by the time it runs; that is why grow
 * looks for the plot again.
 */
import { glow } from '#kit/moments/glow';
import type { Plant } from '../../rules/plant';
import { ReportDef } from '../../shell/report-def';
import type { Windows } from '../../shell/windows';
import { picturedPlant } from '../../view/plant-figure';
import { fui_winSuperLevelUp } from '../components/rewards';
import { type Around, WindowBase } from '../window-base';

type Param = Windows['WinSuperLevelUp'];

/** The plant that was just merged may grow by some more levels, on its own plot. */
export class WinSuperLevelUp extends WindowBase<Param, typeof fui_winSuperLevelUp> {
  private offer: Param | undefined;

  constructor(around: Around) {
    super(around, fui_winSuperLevelUp);
    const { btn_getByAD, btn_x } = this.parts;
    btn_getByAD.onTap(() => {
      // Taken out of the field at the tap: if the window is shown with another plant before the
      // bonus is paid, this one still counts.
      const { offer } = this;
      this.bonus(() => this.grow(offer!));
    });
    btn_x.btn_x.onTap(() => {
      this.report(ReportDef.WINSUPERLEVELUP_CLICKCLOSE);
      this.Hide();
    });
  }

  override Show(param: Param): void {
    const { fromPlant, toLevel } = param;
    // It waited for other windows, and its plant may have gone on since.
    if (!fromPlant.mapData || fromPlant.isMerge) {
      this.leave();
      return;
    }
    super.Show(param);
    this.offer = param;
    const { fromComp, light_parent, toComp } = this.parts;
    this.fill(fromComp, fromPlant.level);
    this.fill(toComp, toLevel);
    toComp.state.page = 1;
    glow(this, light_parent);
    this.engine.motion.play('popupIn', { prize: toComp });
  }

  private fill(side: fui_winSuperLevelUp['fromComp'], level: number): void {
    side.plantContainer.figure = picturedPlant(this.engine, level);
    side.t_PlantDesc.text = `${this.nameOf(level)}Lv.${level}`;
  }

  private nameOf(level: number): Plant['config']['Name'] {
    return this.game.config.GetPlantConfigByLevel(level)?.Name ?? '';
  }

  private grow({ fromPlant, toLevel, configId }: Param): void {
    const { board, plants, player } = this.game;
    // Read before the plant is removed, since the new one must go to the same plot.
    const plot = fromPlant.mapData?.index;
    if (this.isOpen) this.Hide();
    // Compared with undefined because plot 0 is a valid index. Without a plot the board and the
    // daily count stay as they are.
    if (plot === undefined) return;
    // The old plant goes first, so that its plot is free for the new one.
    board.RemovePlant(fromPlant);
    const grown = plants.CreatePlantInViewByLevel(toLevel);
    board.AddPlant(grown, plot);
    board.born.send(grown);
    player.setDailySuperLevelUpCountByID(configId);
  }
}
