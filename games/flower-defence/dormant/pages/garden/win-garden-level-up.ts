/*
 * Show fetches the buffs of two neighbouring levels and fills one row for the level and one for
 * each of three buffs. The rows get finished texts, and fill decides from these whether anything
 * has changed.
 */
import { glow } from '#kit/moments/glow';
import { CardBuffType } from '../../../player/buffs';
import type { Windows } from '../../../shell/windows';
import { type fui_levelupComponent, fui_winGardenLevelUp } from '../../components/garden-windows';
import { type BuffEntry, shareOf } from '../../garden/buff-entry';
import { percent } from '../../garden/garden-mgr';
import { type Around, RoomWindow } from '../room-window';

/** After petting a plant the player has time to see what has come. */
const LOOK_MS = 500;

/** What the garden's new level gives, beside what the one before gave. */
export class WinGardenLevelUp extends RoomWindow<Windows['WinGardenLevelUp'], typeof fui_winGardenLevelUp> {
  constructor(around: Around) {
    super(around, fui_winGardenLevelUp);
    const { buff1, buff2, buff3, level } = this.parts;
    level.img_title.src = 'icon/favourite';
    buff1.img_title.src = 'icon/attack';
    buff2.img_title.src = 'icon/speed';
    buff3.img_title.src = 'icon/coin';
  }

  override Show(param: Windows['WinGardenLevelUp']): void {
    const { toLevel } = param;
    // Without a level, or with 0, there is nothing to compare, so the window leaves before it is
    // shown.
    if (!toLevel) {
      this.leave();
      return;
    }
    super.Show(param);
    const { buff1, buff2, buff3, level, light_parent, n24: sparks, n54: ground } = this.parts;
    const { garden } = this.rooms;
    // For level 5 these are the buffs of 4 and 5; for level 1 it asks for level 0.
    const before = garden.getGardenLevelBuffByLevel(toLevel - 1);
    const now = garden.getGardenLevelBuffByLevel(toLevel);
    const compare = (row: fui_levelupComponent, type: CardBuffType): void =>
      this.fill(row, this.getValue(before, type), this.getValue(now, type));
    this.fill(level, `${toLevel - 1}`, `${toLevel}`);
    compare(buff1, CardBuffType.ATTACK);
    compare(buff2, CardBuffType.SPEED);
    compare(buff3, CardBuffType.GOLD);
    glow(this, light_parent, sparks);
    // The tap from an earlier opening would hide the window at once, so an empty one takes its
    // place until LOOK_MS has passed.
    ground.onTap(() => {});
    this.engine.timers.after(this, LOOK_MS, () => ground.onTap(() => this.Hide()));
  }

  getValue(buffs: readonly BuffEntry[], type: CardBuffType): string {
    return percent(shareOf(buffs, type));
  }

  private fill(row: fui_levelupComponent, before: string, now: string): void {
    row.t_form.text = before;
    row.t_to.text = now;
    // The texts are compared, not the shares: two that read alike give page 1.
    row.state.page = Number(before === now);
  }
}
