import { glow } from '#kit/moments/glow';
import type { ShareInfo } from '../../platform/zk-common';
import { EnumPot } from '../../rules/pot';
import { ReportDef } from '../../shell/report-def';
import type { Windows } from '../../shell/windows';
import { picturedPlant } from '../../view/plant-figure';
import { fui_winLuckyBox } from '../components/offers';
import { type Around, WindowBase } from '../window-base';

type Box = Windows['WinLuckyBox'];

/** A treasure box on the board. A video opens it. */
export class WinLuckyBox extends WindowBase<Box, typeof fui_winLuckyBox> {
  private box: Box | undefined;
  private video: ShareInfo | undefined;

  constructor(around: Around) {
    super(around, fui_winLuckyBox);
    const { game } = this;
    const { btn_continue, btn_free } = this.parts;
    btn_free.onTap(() => game.share.forceVideo(this.video!));
    btn_continue.onTap(() => {
      game.events.event('REMOVE_LUCKYBOX', this.box!);
      this.Hide();
    });
  }

  override Show(plant: Box): void {
    super.Show(plant);
    const { deliveries, owed } = this.game;
    const level = deliveries.getBoxLevel();
    this.box = plant;
    plant.inBox = level;
    this.video = {
      shareid: ReportDef.WINLUCKYBOX_VIDEO,
      pay: () => this.open(plant, level),
      owes: () => owed.owe('plant', { level, pot: EnumPot.DRONE }),
    };
    const { box, label_level, n0: rays, n2: sparks } = this.parts;
    box.figure = picturedPlant(this.engine, level);
    label_level.text = `等级${level}`;
    glow(this, rays, sparks);
    this.engine.motion.play('popupIn', { prize: box });
  }

  override closed(): void {
    super.closed();
    // Left closed it still stands there, and can be opened again.
    this.game.deliveries.hasBox = Boolean(this.box?.mapData);
  }

  /** A box that was given up meanwhile has no plot any more: its plant waits for another one. */
  private open(plant: Box, level: number): void {
    if (plant.mapData) this.game.events.event('GET_LUCKYBOX', plant);
    else this.game.deliveries.restore(level, EnumPot.DRONE);
    if (this.isOpen && this.box === plant) this.Hide();
  }
}
