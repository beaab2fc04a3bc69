/*
 * Shows a week of daily rewards and lets the player take the one that is due. The constructor
 * reads the number of rewards taken so far, picks the week's rows by it and builds a cell for each
 * row, marked as taken, due or locked. Only the due cell gets a tap handler, which leads to the
 * booking of the day, the award and the closing of the dialog. The day count and the date are read
 * once, at construction, and the booking uses those same values.
 */
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { build } from '#engine/layout/build';
import { type Box, layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { CongratulationOpenParam } from '../player/congratulation-open-param';
import type { StorageData } from '../player/storage-data';
import { EnumAward } from '../shell/enums';
import { presentTime } from '../shell/number-texts';
import { type UICenter, UIID } from '../shell/uiid';
import { ResConfigData } from '../tables/res-config-data';
import type { SignRow } from '../tables/rewards';
import { awardLook, fill, page, panel } from './pieces';

const DAYS = ['第一天', '第二天', '第三天', '第四天', '第五天', '第六天', '第七天'] as const;
/**
 * Three columns fill the list exactly: 3 * 202 + 2 * 12 = 630, which is also the width of the last
 * cell. That cell starts at 2 * (224 + 12) = 472 and ends at 722, within the list's height of 740.
 */
const CELL = { w: 202, h: 224, gap: 12 };

const SignAwardUI = page([
  panel('签 到', 2, { l: 22, r: 22, cy: 20, h: 850 }, [
    { k: 'grp', id: 'listSign', box: { cx: 0, t: 78, w: 630, h: 740 } },
  ]),
]);

/** One day. The whole cell is the button. */
const cell = (w: number, h: number, picture: { w: number; h: number }, claim: Box) =>
  layout({
    size: [w, h],
    root: [
      {
        k: 'btn',
        id: 'btnDay',
        box: fill,
        kids: [
          { k: 'img', id: 'imgBg', src: 'night/card', box: fill },
          { k: 'txt', id: 'tfDay', size: 30, box: { t: 12, w: 180, h: 40 } },
          { k: 'img', id: 'imgAward', box: { cx: 0, cy: 2, ...picture } },
          { k: 'txt', id: 'tfNum', size: 34, face: 'number', box: { b: 14, w: 180, h: 42 } },
          {
            k: 'img',
            id: 'imgClaim',
            src: 'ui/button-green',
            hidden: true,
            box: claim,
            kids: [
              { k: 'txt', text: '点击领取', size: 32, box: { cx: 0, cy: -3, w: 160 } },
              {
                k: 'img',
                id: 'imgHand',
                src: 'ui/hand',
                ghost: true,
                alpha: 0,
                box: { cx: 104, cy: 64, w: 108, h: 126 },
              },
            ],
          },
          { k: 'img', id: 'imgLock', src: 'icon/lock', box: { r: 10, t: 8, w: 46, h: 46 } },
          // Beside the picture: what was taken is still seen.
          { k: 'img', id: 'imgGet', src: 'sign/img_isGet', box: { cx: 34, cy: 30, w: 116, h: 97 } },
        ],
      },
    ],
  });

const dayCell = cell(CELL.w, CELL.h, { w: 100, h: 100 }, { cx: 0, b: 12, w: 176, h: 60 });
/**
 * The seventh day has a row to itself, so its claim button fits in the right corner instead of
 * under the picture.
 */
const lastCell = cell(630, 250, { w: 310, h: 141 }, { r: 16, b: 16, w: 176, h: 60 });

/** One reward a day, along a week. Taking it is the only way out. */
export class SignControl extends Screen<typeof SignAwardUI> {
  /** Rewards taken so far, and the day that this dialog is about, however late it is answered. */
  private readonly day: number;
  private readonly toDay: string;

  constructor(
    engine: Engine,
    private readonly uiCenter: UICenter,
    private readonly record: StorageData,
    private readonly awards: CongratulationOpenParam,
  ) {
    super(engine, SignAwardUI);
    this.day = record.signCount;
    this.toDay = presentTime(engine.clock.now());
    // Counts 0 to 6 show the first week; from 7 on it is the second.
    const week = ResConfigData.getSignArrByWeek(this.day < 7 ? 1 : 2);
    for (const [index, row] of week.entries()) this.add(row, index);
  }

  private add(row: SignRow, index: number): void {
    const isLast = index === 6;
    const { root, parts } = build(this.engine, isLast ? lastCell : dayCell);
    const { w, h, gap } = CELL;
    // Index 4 falls in column 1 of row 1, at l 214 and t 236. Index 6 begins the third row at l 0.
    const place = { l: (index % 3) * (w + gap), t: Math.floor(index / 3) * (h + gap) };
    // Position of the due cell within the week. With 9 rewards taken it is 2: cells 0 and 1 are
    // ticked, cell 2 can be claimed and 3 to 6 are locked. With 7 it is 0, so a new week starts
    // without ticks.
    const taken = this.day % 7;
    // The hand of the present day reaches over those that follow.
    this.parts.listSign.lay(root, { ...place, w: root.wide, h: root.high }, index > taken ? taken : undefined);
    parts.btnDay.label = `item${index}`;
    const [picture, word] = awardLook(row.type, row.param);
    const isItem = row.type === EnumAward.Scene || row.type === EnumAward.Trail;
    parts['btnDay/imgAward'].src = picture;
    // The last cell's picture box is 310 by 141, a wide shape kept for scenes and trails. Other
    // awards get a square there.
    if (isLast && !isItem) parts.btnDay.move(parts['btnDay/imgAward'], { cx: 0, cy: 2, w: 130, h: 130 });
    parts['btnDay/tfNum'].text = word;
    parts['btnDay/tfDay'].text = DAYS[row.day - 1]!;
    parts['btnDay/imgLock'].visible = index > taken;
    parts['btnDay/imgGet'].visible = index < taken;
    parts['btnDay/imgBg'].src = index === taken ? 'night/card-gold' : 'night/card-off';
    parts['btnDay/imgAward'].alpha = index < taken ? 0.6 : 1;
    // The other days don't answer to a finger.
    parts.btnDay.enabled = index === taken;
    // What follows is for the due cell alone, so a dialog has one tap handler and one hint timer
    // at most.
    if (index !== taken) return;
    parts['btnDay/imgClaim'].visible = true;
    // In a small cell the claim button takes up the lowest 72 units, where the number would be. In
    // the last cell it stands to the right of the number, so nothing has to move.
    if (!isLast) {
      // The button below them takes their room.
      parts.btnDay.move(parts['btnDay/imgAward'], { cx: 0, t: 44, w: 76, h: 76 });
      parts.btnDay.move(parts['btnDay/tfNum'], { b: 68, w: 180, h: 40 });
    }
    parts.btnDay.onTap(() => this.take());
    this.invite(parts['btnDay/imgClaim/imgHand']);
  }

  /** After a while a hand shows what to press. */
  private invite(hand: Area): void {
    // The hand has alpha 0 in the layout, so it stays unseen until the hint plays. The timer
    // belongs to this screen.
    this.engine.timers.every(this, 2000, () => this.engine.motion.play('hint', { hand }));
  }

  private take(): void {
    // The table is asked by the running day, counted from 1 across the weeks and not by the place
    // in the week: after 9 rewards this is day 10.
    const { type, param } = ResConfigData.getSignDataByDay(this.day + 1);
    // The day is booked before the award is given, so whatever the award sets off already finds
    // the new count in the record.
    this.record.signLastTimes = this.toDay;
    this.record.signCount = this.day + 1;
    this.awards.give(type, param);
    this.uiCenter.closeUI(UIID.Sign);
  }
}
