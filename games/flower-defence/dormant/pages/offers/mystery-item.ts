/*
 * Draws one box of the three, first closed over a new prize and then springing open. `refreshItem`
 * has to come before `open`, which only uncovers what was drawn there. Nothing is paid here:
 * `prize` is kept for whoever needs it, and the `opened` callback says when the box is open.
 */
import type { Engine } from '#engine/engine';
import { glow } from '#kit/moments/glow';
import { changeCompanyNumber } from '../../../shell/math-utils';
import { AnimMgr } from '../../../view/anim-mgr';
import type { fui_mystery } from '../../components/offers';
import { type MysteryPrize, MysteryType } from '../../offers/mystery-mgr';
import type { Rooms } from '../../rooms';
import { showCard } from '../cards/win-card';

/** A box rattles for so long before it springs open. */
const RATTLE_MS = 300;

/** How one of the three boxes looks. */
export class MysteryItem {
  prize: MysteryPrize = { mysteryType: MysteryType.none, Reward: 0, isCard: false };
  private readonly effects: AnimMgr;

  constructor(
    private readonly window: { readonly engine: Engine },
    private readonly rooms: Pick<Rooms, 'cards' | 'game'>,
    readonly view: fui_mystery,
  ) {
    this.effects = new AnimMgr(window.engine);
  }

  /** Closed, with something new in it. */
  refreshItem(prize: MysteryPrize): void {
    const { bg, ordinary, plant_icon, reward_icon, reward_txt, state, strengthen } = this.view;
    const { isCard, mysteryType, Reward } = prize;
    this.prize = prize;
    state.page = 1;
    bg.visible = true;
    ordinary.visible = strengthen.visible = false;
    plant_icon.visible = isCard;
    reward_icon.visible = reward_txt.visible = !isCard;
    // For a card, `Reward` says which card it is and not how many; the icon and text below are
    // filled all the same but stay hidden.
    if (isCard) showCard(this.window.engine, this.rooms, plant_icon, Reward, { hasStars: false });
    reward_icon.src = mysteryType === MysteryType.diamond ? 'duozuanshi' : 'zhongdai1';
    reward_txt.text = `+${changeCompanyNumber(Reward)}`;
  }

  /** The chosen one opens with more noise than the others, and shines. */
  open(isChosen: boolean, opened: () => void = () => {}): void {
    const { motion, timers } = this.window.engine;
    const { bg, content, ordinary, state, strengthen } = this.view;
    motion.play('refuse', { button: bg });
    const spring = (): void => {
      bg.visible = false;
      state.page = 0;
      (isChosen ? strengthen : ordinary).visible = true;
      if (isChosen) glow(this.window, strengthen);
      const { wide, high } = content;
      // The burst sits 30 above the middle: in a content of 200 by 200 it is played at (100, 70).
      this.effects.play(isChosen ? 'Treasure_blast' : 'born', content, { x: wide / 2, y: high / 2 - 30, scale: 1.6 });
      motion.play('pop', { thing: content });
      opened();
    };
    // The timer belongs to the window and not to this box, so clearing the window's timers also
    // stops a box that still rattles.
    timers.after(this.window, RATTLE_MS, spring);
  }
}
