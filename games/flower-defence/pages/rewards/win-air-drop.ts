/*
 * Offers four plants for a video, or for gems and a video together. Show() makes two fresh
 * requests, one for either button, and a paid request delivers the plants whether or not the
 * window is still open. When the window closes, HIDEAIR tells the rest of the game whether the
 * offer was taken.
 */
import { glow } from '#kit/moments/glow';
import type { VideoRequest } from '#kit/videos/videos';
import { AIRDROP_GEMS } from '../../player/air-drop';
import { GameDef } from '../../shell/game-def';
import { picturedPlant } from '../../view/plant-figure';
import { fui_winAirDrop } from '../components/rewards';
import { type Around, WindowBase } from '../window-base';

/** The honeybee sells four plants. */
export class winAirDrop extends WindowBase<undefined, typeof fui_winAirDrop> {
  private free: VideoRequest | undefined;
  private forGems: VideoRequest | undefined;

  constructor(around: Around) {
    super(around, fui_winAirDrop);
    const { game } = this;
    const { btnClose, btn_getByAD, btn_getByGem, t_Amount } = this.parts;
    t_Amount.text = `x${GameDef.AIRDROP_COUNT}`;
    btn_getByGem.film.visible = true;
    btn_getByGem.label_gem.text = `${AIRDROP_GEMS}`;
    btn_getByAD.onTap(() => this.bonusFor(this.free!));
    btn_getByGem.onTap(() => {
      // Checked before the video, so that nobody watches one without the gems it needs. They are
      // not taken here.
      if (game.airDrop.canPay()) game.share.ask(this.forGems!);
    });
    btnClose.onTap(() => this.Hide());
  }

  override Show(): void {
    super.Show(undefined);
    this.free = this.request(false);
    this.forGems = this.request(true);
    const { light_parent, n25: sparks, plant_0, plant_1, plant_2, plant_3 } = this.parts;
    const level = this.game.deliveries.getDroneLevel();
    for (const slot of [plant_0, plant_1, plant_2, plant_3]) slot.figure = picturedPlant(this.engine, level);
    glow(this, light_parent, sparks);
  }

  override closed(): void {
    super.closed();
    this.game.events.event('HIDEAIR', this.isTaken);
    // Reset after the event has carried it out, so the next opening starts as not taken.
    this.isTaken = false;
  }

  private isTaken = false;

  private request(forGems: boolean): VideoRequest {
    const request: VideoRequest = {
      pay: () => {
        this.game.airDrop.deliver(forGems);
        // A video from an earlier opening may end late. It still delivers, but its request is no
        // longer one of the current two, so the window now open stays.
        if (!this.isOpen || (request !== this.free && request !== this.forGems)) return;
        this.isTaken = true;
        this.Hide();
      },
    };
    return request;
  }
}
