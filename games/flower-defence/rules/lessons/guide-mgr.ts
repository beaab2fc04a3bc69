import type { Household, Lessons } from '../../player/household';
import { type GuideStep, GuideType } from '../../shell/events';
import { GameDef, type Point } from '../../shell/game-def';
import { ReportDef } from '../../shell/report-def';
import { type Board, GetTwoCanMergePlant } from '../board/hints';
import type { Plant } from '../plant';

/** Hints that come until the player has done it once. The save holds these numbers. */
export const ExtraGuideType = { FireHydrant: 0, SpeedUp: 1, Shop: 2, UnlockGarden: 3 } as const;
type ExtraGuideType = (typeof ExtraGuideType)[keyof typeof ExtraGuideType];

/** The lessons by their numbers: buy, buy again, merge, and move. `OVER` stands behind the last one. */
const MERGE = 2;
const MOVE = GameDef.GUIDE_MAX - 1;
const OVER = 5;

/** Where the last lesson wants the plant: the fourth plot. */
const GOAL: Point = { x: 283, y: 810 };

interface Garden extends Household {
  readonly board: Board;
  readonly plants: { readonly PlantListInView: readonly Plant[] };
}

/** The four lessons of the first minute. Until they are over, neither zombies nor deliveries come. */
export class GuideMgr implements Lessons {
  private current = 0;
  private readonly steps: GuideStep[] = [];

  constructor(private readonly parts: Garden) {}

  init(): void {
    const { events, own } = this.parts;
    if (own.guide === -1) own.guide = GameDef.Garden_Guide_0;
    events.on('GUIDE_STEP_OVER', this, this.stepOver);
    events.on('GAME_PASSLEVEL', this, this.checkUnlockGarden);
    events.on('GAME_BOSSWIN_CLOSE', this, this.checkUnlockGarden);
    this.checkUnlockGarden();
  }

  /** The number of the present lesson. The garden's lessons go on from ten. */
  get curStep(): number {
    const { own } = this.parts;
    if (this.current === 0) this.current = own.guide ??= 0;
    return this.current;
  }

  /** Goes to another lesson without saving it. */
  set curGuide(step: number) {
    this.current = step;
  }

  /** Whether the first lessons still run. */
  get IsGuide(): boolean {
    return this.curStep < GameDef.GUIDE_MAX;
  }

  /** In the third lesson a plant can only go onto its twin. */
  get onlyMerges(): boolean {
    return this.curStep === MERGE;
  }

  /** The page says what each lesson points at. */
  createStep(step: GuideStep): void {
    this.steps.push(step);
  }

  /** Called once all parts listen: the present lesson begins. */
  complete(): void {
    if (this.IsGuide) this.begin();
    else this.parts.events.event('GUIDE_EXTRATYPE_OVER');
  }

  CheckExtraGudieByType(type: ExtraGuideType): boolean {
    return this.parts.player.GetExtraGuideList().includes(type);
  }

  SetExtraGudieByType(type: ExtraGuideType): void {
    if (!this.CheckExtraGudieByType(type)) this.parts.player.SetExtraGuideList(type);
  }

  /** From the fifth level on the garden is open, and its lessons wait. */
  checkUnlockGarden(): void {
    const { gameMgr, own } = this.parts;
    gameMgr.isUnlockGarden = gameMgr.level >= GameDef.Garden_Unlock_level;
    if (!gameMgr.isUnlockGarden || (own.guide ?? 0) >= GameDef.Garden_Guide_0) return;
    this.current = own.guide = GameDef.Garden_Guide_0;
    gameMgr.SaveData();
  }

  /** Ignores steps that are reported late or twice. */
  private stepOver(step: number): void {
    if (step !== this.curStep || !this.IsGuide) return;
    const { gameMgr, own, player } = this.parts;
    if (step === 0) player.reportOnce(ReportDef.EVENT_NEW_PLAYER_BUYPLANT);
    if (step === MERGE) player.reportOnce(ReportDef.EVENT_NEW_PLAYER_MIXPLANT);
    this.current += 1;
    if (this.IsGuide) {
      own.guide = this.current;
      this.begin();
    } else this.end();
    gameMgr.SaveData();
  }

  private begin(): void {
    if (!this.canBeDone()) {
      this.end();
      return;
    }
    const { events, plants } = this.parts;
    if (this.current === MOVE) {
      this.steps[MOVE] = { id: 0, type: GuideType.MOVE, param: [plants.PlantListInView[0]!, GOAL] };
    }
    const step = this.steps[this.current];
    if (step) events.event('GUIDE_STEP_START', step);
  }

  /** A lesson that the board no longer allows ends them all. */
  private canBeDone(): boolean {
    const { board, gameMgr, plants } = this.parts;
    if (this.current === MERGE) return GetTwoCanMergePlant(board) !== null;
    return this.current !== MOVE || (plants.PlantListInView.length > 0 && gameMgr.CheckHasEmptyGround());
  }

  private end(): void {
    const { events, gameMgr, own } = this.parts;
    this.current = own.guide = OVER;
    gameMgr.SaveData();
    events.event('GUIDE_ALL_OVER');
  }
}
