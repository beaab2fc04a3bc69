import { EnumAward } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import { type UICenter, UIID } from '../shell/uiid';
import type { Owed } from './owed';
import type { StorageData } from './storage-data';

interface Award {
  readonly goodsType: EnumAward;
  /** Diamonds, or the id of the ball, trail or ground. */
  readonly param: number;
  readonly title: string;
}

const NOTHING: Award = { goodsType: EnumAward.Invalid, param: 0, title: '' };

/** What the award dialog hands over. An award given while another one is open, or during a run, waits its turn. */
export class CongratulationOpenParam implements Award {
  goodsType = NOTHING.goodsType;
  param = NOTHING.param;
  title = NOTHING.title;
  readonly waiting: Award[] = [];

  constructor(
    private readonly hub: GameModule,
    private readonly record: StorageData,
    private readonly owed: Owed,
    private readonly screens: UICenter,
  ) {
    hub.on(GameEvent.CloseUI, this, (id) => {
      if (id === UIID.Congratulations) this.rest();
      this.next();
    });
    hub.on(GameEvent.GAME_OVER, this, () => this.next());
  }

  give(goodsType: EnumAward, param: number, title = ''): void {
    const { record, owed } = this;
    // It is the player's from now on, whatever becomes of the page.
    if (goodsType === EnumAward.Diamond) owed.promise(param);
    else if (goodsType === EnumAward.Skin) record.unlockSkin(param);
    else if (goodsType === EnumAward.Trail) record.unlockTrail(param);
    else record.unlockScene(param);
    this.waiting.push({ goodsType, param, title });
    this.next();
  }

  /** The player takes what the dialog shows: diamonds, once or twice as many, or an item that is put to use. */
  take(times = 1): void {
    const { record, goodsType, param } = this;
    if (goodsType === EnumAward.Diamond) {
      record.diamond += times * param;
      this.owed.awardTaken(param);
    } else if (goodsType === EnumAward.Skin) record.skinIndex = param;
    else if (goodsType === EnumAward.Trail) record.trailIndex = param;
    else record.sceneIndex = param;
    this.hub.event(GameEvent.UseSkin);
    this.screens.closeUI(UIID.Congratulations);
  }

  /** The dialog has closed. */
  rest(): void {
    Object.assign(this, NOTHING);
  }

  /** From the search for opponents to the result nothing comes between the player and the road. */
  private get isRacing(): boolean {
    const isOpen = (id: UIID): boolean => this.screens.isOpen(id);
    return isOpen(UIID.MatchDialog) || (isOpen(UIID.GameView) && !isOpen(UIID.Result) && !isOpen(UIID.DiamondResult));
  }

  private next(): void {
    if (this.isRacing || this.screens.isOpen(UIID.Congratulations)) return;
    const award = this.waiting.shift();
    if (!award) return;
    Object.assign(this, award);
    this.screens.openUI(UIID.Congratulations);
  }
}
