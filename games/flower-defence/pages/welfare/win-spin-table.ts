/*
 * Turns a wheel of six slots, for gems or for a video, and pays each spin when the wheel lands.
 * `turn` adds a spin to `spins`; the first one starts `run`, and `land` pays it and starts the
 * next, so spins that come meanwhile wait in order. The buttons are off as long as that list holds
 * anything. Closing the window stops the disc and pays all that is left in the list.
 */
import { glow } from '#kit/moments/glow';
import { turnWheel } from '#kit/moments/turn-wheel';
import type { Spin, SpinSlot } from '../../player/welfare/wheel';
import { PLANTS_WON } from '../../player/welfare/wheel';
import { GameDef } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';
import { picturedPlant } from '../../view/plant-figure';
import { breathe } from '../breathe';
import { type fui_spin_item, fui_spintable } from '../components/spin-table';
import { type Around, WindowBase } from '../window-base';

const SLOTS = 6;
/**
 * Full turns of the first leg; the second leg adds one more and the way to the prize.
 */
const TURNS = 4;
/**
 * The first leg takes 4 * 800 = 3200 ms and the second 1600 ms, 4.8 seconds in all.
 */
const TURN_MS = 800;
const LAMPS = 11;
const LAMP_MS = 420;
const LAMP_FAST_MS = 110;

/**
 * For each rarity the picture of the prize and the small icon beside it; `ui/none` leaves that
 * icon out.
 */
const coins = {
  S: ['daxiang1', 'gold_2'],
  A: ['zhongdai1', 'gold_1'],
  B: ['img_gold', 'ui/none'],
  C: ['img_big_golds', 'ui/none'],
} as const;

/** Six prizes on a flower. What a spin brings is the player's before it turns. */
export class WinSpinTable extends WindowBase<undefined, typeof fui_spintable> {
  /** Those that still turn, the first one now. */
  private readonly spins: Spin[] = [];
  /**
   * Either 0 or 1: whether the even or the odd lamps are on.
   */
  private lit = 0;
  private readonly video = { pay: () => this.turn(this.game.welfare.wheel.spinByVideo(), ReportDef.EVENT_SPIN_VIDEO) };

  constructor(around: Around) {
    super(around, fui_spintable);
    const { engine, game } = this;
    const { btnClose, spin_ui } = this.parts;
    btnClose.onTap(() => this.Hide());
    spin_ui.btnGetByGem.onTap(() => {
      this.report(ReportDef.EVENT_SPIN_GEM, 'start');
      // No spin comes back when it cannot be had, and the button shows a refusal instead.
      const spin = game.welfare.wheel.spinByGem();
      if (spin) this.turn(spin);
      else engine.motion.play('refuse', { button: spin_ui.btnGetByGem });
    });
    spin_ui.btnGetByAD.onTap(() => this.bonusFor(this.video));
  }

  override opened(): void {
    super.opened();
    glow(this, this.parts.spin_ui.n28);
    this.show();
    this.chase(LAMP_MS);
    // Every second, so that the time until new tickets counts down and a fresh price or ticket
    // shows without a tap.
    this.engine.timers.every(this, 1000, () => this.showButtons());
  }

  /** Closing it in the middle of a spin pays the prize. */
  override closed(): void {
    super.closed();
    // Stopped first, so that the disc does not land later on a list that is already empty.
    this.engine.tweens.clear(this.parts.spin_ui.boxTurn);
    // `splice(0)` empties the list and hands over what was in it, so no spin can be paid twice.
    for (const spin of this.spins.splice(0)) spin.give();
  }

  private turn(spin: Spin, reported?: number): void {
    if (reported) this.report(reported, 'end');
    if (!this.isOpen) {
      spin.give();
      return;
    }
    this.spins.push(spin);
    // More than one means that the wheel is turning already, and `land` will come to this spin in
    // its turn.
    if (this.spins.length === 1) this.run();
  }

  private run(): void {
    // The spin stays in the list while it turns. That is what keeps the buttons off and lets
    // `closed` pay it.
    const { slots, index } = this.spins[0]!;
    const { boxTurn, img_Pointer } = this.parts.spin_ui;
    this.showButtons();
    // The slots this spin was made with, which need not be those the wheel offers by now.
    this.draw(slots);
    this.chase(LAMP_FAST_MS);
    // For slot 2 the first leg ends at 1440 degrees and the second at 1440 + 360 + 60 * (6 - 2) =
    // 2040. That is 240 past a full turn, short of the next one by just the 120 degrees of two
    // slots.
    const whole = 360 * TURNS;
    turnWheel(this.engine, {
      disc: boxTurn,
      pointer: img_Pointer,
      sectors: SLOTS,
      legs: [
        { to: { angle: whole }, ms: TURNS * TURN_MS, ease: 'cubicIn' },
        { to: { angle: whole + 360 + (360 / SLOTS) * (SLOTS - index) }, ms: 2 * TURN_MS, ease: 'cubicOut' },
      ],
      tick: () => this.game.policy.playSound('CLICK2'),
      done: () => this.land(),
    });
  }

  private land(): void {
    // Taken out before `show`, which otherwise would find the wheel busy and leave the buttons
    // off.
    const spin = this.spins.shift()!;
    this.chase(LAMP_MS);
    this.show();
    spin.give();
    if (this.spins.length > 0) this.run();
  }

  private show(): void {
    const { wheel } = this.game.welfare;
    wheel.refresh();
    this.draw(wheel.slots);
    this.showButtons();
  }

  /** Prices, tickets, and when new ones come. While it turns no button acts. */
  private showButtons(): void {
    const { wheel } = this.game.welfare;
    const { btnClose, spin_ui } = this.parts;
    const { btnGetByAD, btnGetByGem, n16: freeSign, t_AdDesc, t_AdTimes } = spin_ui;
    wheel.refresh();
    const isFree = wheel.price === 0;
    const isIdle = this.spins.length === 0;
    // In grey a cross would be an empty plate.
    btnClose.visible = btnGetByGem.enabled = isIdle;
    btnGetByAD.enabled = isIdle && wheel.tickets > 0;
    t_AdTimes.text = wheel.tickets > 0 ? `(${wheel.tickets}/${GameDef.TicketNum})` : `${wheel.untilTickets}后恢复`;
    // In grey the button shows no film beside its words.
    const l = btnGetByAD.enabled ? 130 : 14;
    t_AdDesc.moveTo({ l, r: 14, cy: -28 });
    t_AdTimes.moveTo({ l, r: 14, cy: 26 });
    btnGetByGem.label_gem.text = `${wheel.price}`;
    // The sign also remembers the last state. This runs every second, and without the check the
    // breathing would be started or stopped anew each time.
    if (isFree === freeSign.visible) return;
    freeSign.visible = isFree;
    breathe(this.engine, btnGetByGem, isFree, 1.06, 500, this);
  }

  private draw(slots: readonly SpinSlot[]): void {
    const { boxTurn } = this.parts.spin_ui;
    for (const [index, slot] of slots.entries()) {
      const cell = boxTurn[`item${index + 1}` as 'item1'];
      // Three looks in turn, 0, 1, 2, 0, 1, 2, so opposite slots look alike.
      cell.c2.page = index % 3;
      this.fill(cell, slot);
    }
  }

  private fill(cell: fui_spin_item, { config: { rarity = 'C', type }, value }: SpinSlot): void {
    const { imgAward, plant_parent, txt_icon, txtDesc0 } = cell;
    cell.c1.page = Number(type === 'plant');
    // Cells are filled again and again, and only coins set this icon; the one of an earlier coin
    // has to go.
    txt_icon.src = 'ui/none';
    if (type === 'plant') {
      txtDesc0.text = `x${PLANTS_WON}`;
      const name = `plant ${value}`;
      // The label tells which plant the cell holds. The same plant keeps its figure and none is
      // built anew.
      if (plant_parent.figure?.label === name) return;
      plant_parent.figure = picturedPlant(this.engine, value);
      plant_parent.figure.label = name;
    } else if (type === 'coin') {
      [imgAward.src, txt_icon.src] = coins[rarity];
      txtDesc0.text = '';
    } else if (type === 'card') {
      imgAward.src = 'page/cell';
      txtDesc0.text = `${value}级`;
    } else if (type === 'speedup') {
      imgAward.src = 'img_buff';
      txtDesc0.text = `${value}s`;
    } else {
      // Drones and all types not named above end here; the latter are shown as gems.
      imgAward.src = type === 'drone' ? 'img_drone' : 'img_big_gem';
      txtDesc0.text = type === 'drone' ? `x${GameDef.AIRDROP_COUNT}` : `x${value}`;
    }
  }

  /** The lamps take turns, faster while it spins. */
  private chase(ms: number): void {
    const { spin_ui } = this.parts;
    const step = (): void => {
      this.lit = 1 - this.lit;
      // With `lit` 0 the six even lamps are on, with 1 the five odd ones.
      for (let i = 0; i < LAMPS; i++) {
        spin_ui[`lightPoint${i as 0}`].src = i % 2 === this.lit ? 'page/lamp-on' : 'page/lamp';
      }
    };
    this.engine.timers.every(this, ms, step, { name: 'lamps' });
  }
}
