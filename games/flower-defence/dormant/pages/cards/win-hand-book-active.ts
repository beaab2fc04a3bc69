/*
 * Celebrates one claimed set: its cards, what it improves, and a button that shares it for gems.
 * `Show` looks up the set, makes a new `ShareInfo` for it and fills the two rows of cards. The
 * share button hands that object to `share`, and its `pay` announces the gems and closes the
 * window. Each showing has its own `ShareInfo`, which is how a late payment is told from the
 * present one.
 */
import { glow } from '#kit/moments/glow';
import type { ShareInfo } from '../../../platform/zk-common';
import type { CardBuffType } from '../../../player/buffs';
import { fui_render_handbook_alert, fui_wingardenhandbookactive } from '../../components/garden-cards';
import { ReportDef } from '../../shell/report-def';
import type { PlantsBookRow } from '../../tables/rows';
import { type Around, RoomWindow } from '../room-window';
import { showCard } from './win-card';

const IN_ROW = 3;

/** A set that was just claimed. Friends may hear of it, for some gems. */
export class WinHandBookActive extends RoomWindow<number, typeof fui_wingardenhandbookactive> {
  /**
   * Unset until the first `Show`; the share button reads it at the tap, so it gets the set on
   * display.
   */
  private celebration!: ShareInfo;

  constructor(around: Around) {
    super(around, fui_wingardenhandbookactive);
    const { btn_active, btn_share } = this.parts.gardenActive;
    btn_active.onTap(() => this.Hide());
    btn_share.onTap(() => this.game.share.forceShare(this.celebration));
  }

  override Show(id: number): void {
    const book = this.rooms.cardBooks.getBookCfg(id);
    if (!book) {
      // An unknown set leaves before `super.Show`, so the fields below are not filled for it.
      this.leave();
      return;
    }
    super.Show(id);
    this.celebration = this.celebrate(book);
    const { Buff, Gem, Multiple, Name, PlantsLevel } = book;
    const { btn_share, c1, label_attrs, label_name, list_card1, list_card2 } = this.parts.gardenActive;
    const { n40: rays, n41: sparks } = this.parts.gardenActive;
    c1.page = Number(PlantsLevel.length > IN_ROW);
    label_name.text = Name;
    label_attrs.text = this.rooms.garden.getBuffText({ key: Buff as CardBuffType, value: Multiple });
    btn_share.label_gem.text = `+${Gem}`;
    this.fill(list_card1, PlantsLevel.slice(0, IN_ROW));
    // Five cards are split into 3 and 2; with three or fewer the second list has no rows.
    this.fill(list_card2, PlantsLevel.slice(IN_ROW));
    glow(this, rays, sparks);
  }

  private fill(list: fui_wingardenhandbookactive['gardenActive']['list_card1'], levels: readonly number[]): void {
    list.show(fui_render_handbook_alert, levels.length, ({ parts }, index) =>
      showCard(this.engine, this.rooms, parts.plant_parent, levels[index]!, { hasStars: false }),
    );
  }

  /** Pays once for each set. */
  private celebrate({ Gem: amount }: PlantsBookRow): ShareInfo {
    // Belongs to this one celebration, so showing another set doesn't make an old payment due
    // again.
    let isDue = true;
    const celebration: ShareInfo = {
      shareid: ReportDef.SHARE_WINHANDBOOKACTIVESHARE,
      pay: () => {
        if (!isDue) return;
        // Cleared before the event goes out, so a second call, even from within a listener, pays
        // nothing.
        isDue = false;
        // The handbook may have been closed by now, and then the event has no parent.
        const parent = this.view.isWindowShow('WinGardenHandbook')
          ? this.view.getWindow('WinGardenHandbook')!.root
          : undefined;
        this.game.events.event('GET_MANY_GEM_INGARDEN', { amount, parent });
        // Payment may come after the window shows another set; the comparison keeps it from
        // closing that one.
        if (this.isOpen && this.celebration === celebration) this.Hide();
      },
    };
    return celebration;
  }
}
