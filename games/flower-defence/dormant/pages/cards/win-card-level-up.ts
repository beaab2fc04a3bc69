/*
 * Shows one card with its present star, the next one and the price, and sells that next star. All
 * drawing goes through _updateWin, which runs on opening, after card or gem events while the
 * window is open, and at the end of the pause after a purchase. During that pause isRising keeps
 * the button off, whatever the player could afford. A second page of the panel leads to the wheel.
 */
import { paper } from '../../../pages/pieces';
import { AnimMgr } from '../../../view/anim-mgr';
import { putOnShow } from '../../../view/on-show';
import { fui_winplantcard } from '../../components/garden-cards';
import { GameDef } from '../../shell/game-def';
import { type Around, RoomWindow } from '../room-window';
import { introduce, starText } from './card-texts';
import { showCard, signOf } from './win-card';

/** A new star is admired for so long: two fast taps buy one. */
const STAR_MS = 600;
const SHORT = '#e02020';
const LARGE = 1.7;

/** One card: its stars, and what the next one costs. */
export class WinCardLevelUp extends RoomWindow<number, typeof fui_winplantcard> {
  /**
   * The plant's level, which names the card. The card's own level is its number of stars.
   */
  private level = 0;
  private isRising = false;
  private readonly effects: AnimMgr;

  constructor(around: Around) {
    super(around, fui_winplantcard);
    this.effects = new AnimMgr(around.engine);
    const { btn_close, btn_levelup, c2, label_getcard, label_turn1, n33: ground } = this.parts;
    ground.onTap(() => this._checkHide());
    btn_close.onTap(() => this.Hide());
    btn_levelup.onTap(() => this.levelUp());
    label_getcard.onTap(() => {
      c2.page = 1;
    });
    label_turn1.onTap(() => this.goToWheel());
    for (const event of ['ON_CARD_UPDATE', 'UPDATE_DIAMOND'] as const) {
      // The listeners stay on while the window is closed, so they have to check that it is open.
      this.game.events.on(event, this, () => this.isOpen && this._updateWin());
    }
  }

  override Show(level: number): void {
    this.level = level;
    // The button starts off and stays off if the card or its row can't be found, since _updateWin
    // then returns early.
    this.isRising = this.parts.btn_levelup.enabled = false;
    this.parts.c2.page = 0;
    super.Show(level);
    this._updateWin();
  }

  /** Beside the panel: back to the card, then out. */
  private _checkHide(): void {
    const { c2 } = this.parts;
    // From the second page this only turns back; a further tap on the ground closes the window.
    if (c2.page === 0) this.Hide();
    c2.page = 0;
  }

  private _updateWin(): void {
    const { engine, parts, rooms } = this;
    const card = rooms.cards.getCard(this.level);
    const row = rooms.cards.getCardConfig(this.level);
    if (!card || !row) return;
    const star = card.level;
    showCard(engine, rooms, parts.plant_parent, this.level);
    putOnShow(engine, parts.plant_icon, `plant-${this.level}`, [0, 0, LARGE], { isKnown: true });
    parts.type_icon1.src = parts.type_icon2.src = signOf(row.IconName);
    parts.label_cur.text = `${starText(rooms, row, star)}（当前）`;
    introduce(parts, row);
    const isTop = star >= GameDef.CardMax;
    parts.c1.page = Number(isTop);
    // Needs both: no pause running, and a card that the rooms report as ready for its next star.
    // With enough copies but too few gems it stays off.
    parts.btn_levelup.enabled = !this.isRising && rooms.cards.hasRedPoint([card]);
    // The top star has no successor, so the price and the next star's text must not be looked up.
    if (isTop) return;
    // Prices are stored under the star they start from: a card with star 1 reads index 0 for the
    // price of star 2, while starText is asked for star 2 itself.
    const copies = row.StarNumber[star - 1]!;
    const gems = row.Diamond[star - 1]!;
    parts.label_next.text = `${starText(rooms, row, star + 1)}（升级后）`;
    parts.label_count.text = `${card.count}`;
    parts.label_max.text = `/${copies}）`;
    parts.label_gem.text = `x${gems}`;
    parts.label_count.fill = card.count < copies ? SHORT : paper.fill;
    parts.label_gem.fill = this.game.player.Gem < gems ? SHORT : paper.fill;
  }

  private levelUp(): void {
    const { cards } = this.rooms;
    const { motion, timers } = this.engine;
    // Set before the purchase, so that an update event fired by it finds the button already
    // locked.
    this.isRising = true;
    cards.levelUp(this.level);
    const { plant_parent } = this.parts;
    const { star_0, star_1, star_2, star_3, star_4 } = plant_parent;
    // Read after the purchase, so it picks the star just won: a new level of 2 gives star_1.
    // Beyond five stars there is none, and the animation is skipped.
    const star = [star_0, star_1, star_2, star_3, star_4][cards.getCard(this.level)!.level - 1];
    if (star) motion.play('born', { thing: star });
    this.effects.play('born', plant_parent, { x: plant_parent.wide / 2, y: plant_parent.high / 2, scale: 1.3 });
    this.game.policy.playSound('OPEN');
    // The lock is lifted before the redraw, because _updateWin reads it to decide whether the
    // button comes back on.
    timers.after(this, STAR_MS, () => {
      this.isRising = false;
      this._updateWin();
    });
  }

  /**
   * Closes this window and leaves the garden, if there is one, before the wheel opens.
   */
  private goToWheel(): void {
    this.Hide();
    this.view.rooms?.garden?.goBack();
    this.view.showWindow('WinSpinTable');
  }
}
