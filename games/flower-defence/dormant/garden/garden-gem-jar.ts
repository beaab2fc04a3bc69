import { GameDef } from '../shell/game-def';
import { GardenDecorat } from './garden-decorat';
import type { Carried } from './garden-item';

/** The jar in which gems gather. It shows how full it is, and opens the bank. */
export class GardenGemJar extends GardenDecorat {
  override get icon(): string {
    const gems = this.rooms.garden.getBankDiamondCount();
    if (gems <= 0) return 'pingzi0';
    return gems < GameDef.Garden_Bank_MaxDiamondCount ? 'pingzi2' : 'pingzi3';
  }

  override click(): void {
    this.rooms.game.windows.showWindow('WinGardenBank');
  }

  /** It is no matter for the storehouse, which stays away. */
  override startDrag(): Carried {
    return this.lift();
  }

  override stopDrag(): void {
    this.putDown();
  }
}
