/*
 * Fills a grid of places with heads while a bar climbs, then reports `MATCH_OVER`. The constructor
 * builds the heads hidden and gives each one a time. `opened` starts a loop that shows those whose
 * time has come and works out the bar from how many are visible. Once all are there, the loop
 * stops itself and the event follows half a second later. The dialog doesn't close itself.
 */
import type { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { build } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import { Screen } from '#engine/screens/screen';
import type { LatePictures } from '#kit/pictures/late-pictures';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import { MathUtil } from '../shell/math-util';
import { CYAN, fill, page, panel } from './pieces';

/** Opponents beside the player. Each is drawn from a block of its own, so that no head comes twice. */
const OPPONENTS = 11;
/**
 * The bounds are 1 and 9 for the first opponent and 91 and 99 for the eleventh, so two draws can't
 * meet.
 */
const BLOCK = 9;
const LONGEST_WAIT = 3000;

const MatchDialogUI = page([
  panel('匹配中', 1, { l: 22, r: 22, cy: 35, h: 600 }, [
    { k: 'num', id: 'tfProgress', size: 40, fill: CYAN, box: { t: 58, w: 200 } },
    {
      k: 'img',
      src: 'ui/bar',
      box: { cx: 0, t: 112, w: 550, h: 48 },
      kids: [{ k: 'bar', id: 'imgProgress', src: 'ui/fill-blue', box: { l: 8, r: 8, t: 8, b: 8 } }],
    },
    { k: 'grp', id: 'listPlayer', box: { cx: 0, t: 180, w: 548, h: 390 } },
  ]),
]);

const MatchItemUI = layout({
  size: [118, 118],
  root: [
    { k: 'img', src: 'night/card', box: fill },
    { k: 'img', id: 'imgHead', hidden: true, box: { cx: 0, cy: 0, w: 96, h: 96 } },
  ],
});

/** The moment before a run: the places fill with the player's ball and the box's own characters. */
export class MatchControl extends Screen<typeof MatchDialogUI> {
  private curTime = 0;
  /** The player first. Times are milliseconds after the opening. */
  private readonly players: readonly { readonly head: Picture; readonly matchTime: number }[];

  constructor(
    engine: Engine,
    private readonly hub: GameModule,
    private readonly latePictures: LatePictures,
    ball: number,
  ) {
    super(engine, MatchDialogUI);
    const dice = new MathUtil(engine.random);
    const opponents = Array.from({ length: OPPONENTS }, (_, i) => dice.randomInt(BLOCK * i + 1, BLOCK * (i + 1)));
    this.players = [
      { head: this.addHead(`index/skin${ball}`, 0), matchTime: 0 },
      ...opponents.map((face, i) => ({
        head: this.addHead(`res/avatar/${face}`, i + 1),
        matchTime: dice.randomInt(0, LONGEST_WAIT),
      })),
    ];
  }

  override opened(): void {
    void this.latePictures.need(['heads-0.json']);
    this.engine.timers.everySteps(this, 1, () => this.onLoop(), { name: 'fill' });
  }

  private addHead(icon: string, index: number): Picture {
    const { root, parts } = build(this.engine, MatchItemUI);
    const [w, h] = MatchItemUI.size;
    // Four heads to a row. Index 5 lies in column 1 of row 1, at l 143 and t 134. Twelve heads end
    // at 547 across and 386 down, just inside the list of 548 by 390.
    this.parts.listPlayer.lay(root, { l: (index % 4) * 143, t: Math.floor(index / 4) * 134, w, h });
    parts.imgHead.src = icon;
    return parts.imgHead;
  }

  private onLoop(): void {
    const { engine, parts, players } = this;
    this.curTime += engine.lastMs;
    for (const { head, matchTime } of players) {
      // Visibility also serves as the mark that a head has popped in, so the motion is played once
      // for each.
      if (head.visible || matchTime > this.curTime) continue;
      head.visible = true;
      engine.motion.play('popupIn', { prize: head });
    }
    // The player's time is 0, so one head of twelve is there from the first pass: 8.33 is shown as
    // 8%.
    const ratio = players.filter(({ head }) => head.visible).length / players.length;
    parts.imgProgress.value = ratio;
    parts.tfProgress.text = `${Math.floor(100 * ratio)}%`;
    if (ratio < 1) return;
    // Without this, the loop would arm another `MATCH_OVER` on each later step.
    engine.timers.clear(this, 'fill');
    engine.timers.after(this, 500, () => this.hub.event(GameEvent.MATCH_OVER));
  }
}
