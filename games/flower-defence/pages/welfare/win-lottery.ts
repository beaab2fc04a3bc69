/*
 * Runs a page with two offers, a lottery whose light circles eight cells and a row of daily
 * sign-in rewards, both behind a booked video. A finished draw goes to `roll`, which keeps it in
 * `draw` while the light runs; `give` then pays it and empties the field, whether the run ends or
 * the window closes first. `show` repaints the whole page from the game's lottery state, while
 * `count` and `hint` repaint one part each.
 */
import { ease } from '#engine/time/tweens';
import { type Draw, getLotteryDiscribe, getLotteryType, TYPE_PHONE, TYPE_RED } from '../../player/welfare/lottery';
import { GameDef } from '../../shell/game-def';
import { fui_winWelfareLottery } from '../components/welfare';
import { type Around, WindowBase } from '../window-base';
import { booked } from './booked';

/**
 * The ring is `item0` to `item7`. Both `light` and the modulo in `roll` rely on this number.
 */
const CELLS = 8;
/** Full turns before the light stops. */
const ROLL_MIN = 3;
/**
 * The run lasts this long however far it goes: 24 steps come every 125 ms on average, 31 steps
 * about every 97 ms.
 */
const LOTTERY_TIME = 3000;

/** A thumb that pushes the page up, and comes again. */
const push = [
  ['thumb', 'alpha', 0, 1, 0, 160, ease.linear],
  ['thumb', 'y', 0, -120, 200, 800, ease.sineInOut],
  ['thumb', 'alpha', 1, 0, 1000, 200, ease.linear],
  ['thumb', 'alpha', 0, 0, 1200, 600, ease.linear],
] as const;

/** A draw for each boss, seven days of pieces, and what was collected. */
export class WinLottery extends WindowBase<undefined, typeof fui_winWelfareLottery> {
  /** The cell with the light. It stays where the last prize was. */
  private focus = 0;
  /**
   * Set from `roll` until `give`; undefined means that no prize is waiting to be paid.
   */
  private draw: Draw | undefined;
  /**
   * Each opening puts the real stop function here. The empty one lets it be called without a
   * check.
   */
  private stopThumb: () => void = () => {};
  private readonly drawVideo = booked(
    () => this.game.welfare.lottery.draw(),
    (draw) => this.roll(draw),
  );
  private readonly signVideo = booked(
    () => this.game.welfare.lottery.sign(),
    (give) => {
      // `give` can be missing, hence the optional call. The reward is paid even if the window has
      // closed meanwhile; only the repaint needs it open.
      give?.();
      if (this.isOpen) this.show();
    },
  );

  constructor(around: Around) {
    super(around, fui_winWelfareLottery);
    const { btn_close, page } = this.parts;
    const { lottery } = this.game.welfare;
    const aboutPhone = (): void => lottery.showTips(TYPE_PHONE);
    btn_close.onTap(() => this.Hide());
    page.btn_lottery.onTap(() => this.start());
    page.btn_sign.onTap(() => this.sign());
    page.btn_red_get.onTap(() => lottery.showTips(TYPE_RED));
    page.btn_phone.onTap(aboutPhone);
    page.btn_adress.onTap(aboutPhone);
    page.sheet.moved = () => this.hint();
    for (const [index, code] of lottery.lotteries.entries()) {
      // The cast only satisfies the type checker. At run time the index picks the cell, so there
      // must be no more lotteries than cells.
      const cell = page[`item${index}` as 'item0'];
      cell.c1.page = getLotteryType(code);
      cell.label_txt.text = getLotteryDiscribe(code);
    }
    for (const [index, pieces] of lottery.phonePieces.entries()) {
      const cell = page[`phone${index}` as 'phone0'];
      cell.label_day.text = `第${index + 1}天`;
      cell.label_txt.text = `碎片*${pieces}`;
      cell.onTap(() => this.sign());
    }
    // A boss may fall while it is open.
    this.game.events.on('MAIN_PHONE_UPDATE', this, () => this.count());
  }

  override opened(): void {
    super.opened();
    const { n50: thumb, sheet } = this.parts.page;
    // Back to the top before `show`, because `hint` reads this offset.
    sheet.offset = 0;
    this.stopThumb = this.engine.motion.run(push, { thumb }, { loop: true });
    this.show();
  }

  /** Closing it while the light runs pays the prize. */
  override closed(): void {
    super.closed();
    this.stopThumb();
    // After a finished run `draw` is already empty, and this does nothing.
    this.give();
  }

  private show(): void {
    const { lottery } = this.game.welfare;
    const { page } = this.parts;
    this.light(this.focus);
    page.label_red_count.text = `${lottery.redCount}/${GameDef.Redpacket_Max}`;
    page.red_bar.value = lottery.redCount / GameDef.Redpacket_Max;
    page.label_phone_count.text = `${lottery.phoneCount}/${GameDef.Phone_Max}`;
    page.phone_bar.value = lottery.phoneCount / GameDef.Phone_Max;
    this.count();
    for (let index = 0; index < lottery.phonePieces.length; index++) {
      const cell = page[`phone${index}` as 'phone0'];
      // With `signCount` 2 and today not signed, cells 0 and 1 get page 2, cell 2 gets page 1 and
      // can be tapped, and the rest get page 0. Once today is signed no cell is enabled.
      const isToday = index === lottery.signCount && !lottery.hasSigned;
      cell.c1.page = index < lottery.signCount ? 2 : Number(isToday);
      cell.enabled = isToday;
    }
    this.hint();
  }

  /** Draws that are left. */
  private count(): void {
    this.parts.page.btn_lottery.label_count.text = `${this.game.welfare.lottery.lotteryCount}次`;
  }

  /** There is more below. */
  private hint(): void {
    const { page } = this.parts;
    page.c1.page = Number(page.sheet.offset <= 0);
  }

  private light(index: number): void {
    const { page } = this.parts;
    // Remembered at each step, so the next run starts where this one stopped.
    this.focus = index;
    for (let cell = 0; cell < CELLS; cell++) page[`item${cell}` as 'item0'].c2.page = Number(cell === index);
  }

  private sign(): void {
    const { notice, share, welfare } = this.game;
    const { lottery } = welfare;
    // Today's signature is checked first, so on the day of the last piece the player reads that he
    // has signed, not that all is collected.
    if (lottery.hasSigned) notice.show('您已签到');
    else if (lottery.signCount >= lottery.phonePieces.length) notice.show('您已领取全部奖励');
    else share.forceVideo(this.signVideo);
  }

  private start(): void {
    const { notice, share, welfare } = this.game;
    if (welfare.lottery.lotteryCount > 0) share.forceVideo(this.drawVideo);
    else notice.show('剩余次数不足');
  }

  /** The prize is the player's already: the light only shows it. */
  private roll(draw: Draw): void {
    this.draw = draw;
    // The video may end after the window was closed. Then there is no run, and the prize is paid
    // at once.
    if (!this.isOpen) {
      this.give();
      return;
    }
    const { page } = this.parts;
    const from = this.focus;
    // Three full rounds, then the way on to the prize. From cell 6 to cell 1 that is 24 + (1 + 8 -
    // 6) % 8 = 27 steps, and (6 + 27) % 8 = 1. Adding `CELLS` keeps the remainder from going
    // negative; a prize on the same cell takes exactly 24 steps.
    const steps = ROLL_MIN * CELLS + ((draw.cell + CELLS - from) % CELLS);
    let lit = 0;
    this.lock(true);
    page.sheet.offset = 0;
    this.engine.tweens.to({ way: 0 }, { way: 1 }, LOTTERY_TIME, {
      owner: this,
      each: (way) => {
        const step = Math.floor(way * steps);
        // Several frames can fall on one step. Without this the click would sound on each of them.
        if (step === lit) return;
        lit = step;
        this.light((from + step) % CELLS);
        this.game.policy.playSound('CLICK2');
      },
      done: () => {
        // Paid before the repaint, so that `show` reads the state after the prize.
        this.give();
        this.show();
      },
    });
  }

  private give(): void {
    const { draw } = this;
    if (!draw) return;
    // Emptied before the payout: the end of the run and the closing both come here, and the prize
    // must be given once.
    this.draw = undefined;
    this.lock(false);
    this.light(draw.cell);
    this.game.notice.show(`获得${getLotteryDiscribe(draw.code)}`);
    draw.give();
  }

  /** While the light runs nothing else can be asked for. */
  private lock(isLocked: boolean): void {
    const { btn_close, page } = this.parts;
    // `none` shuts out everything inside the page as well; `passive` lets its buttons be tapped
    // again.
    page.eventMode = isLocked ? 'none' : 'passive';
    // In grey a cross would be an empty plate.
    btn_close.visible = !isLocked;
    page.btn_lottery.enabled = page.btn_sign.enabled = !isLocked;
  }
}
