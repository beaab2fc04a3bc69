import { EnumAward } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import { UIID } from '../shell/uiid';
import type { Owed } from './owed';

interface Award {
  readonly goodsType: EnumAward;
  /** Diamonds, or the id of the ball, trail or ground. Whoever gives an item has unlocked it already. */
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
    private readonly owed: Owed,
  ) {
    hub.on(GameEvent.CloseUI, this, (id) => {
      if (id === UIID.Congratulations) this.rest();
      this.next();
    });
    hub.on(GameEvent.GAME_OVER, this, () => this.next());
  }

  give(goodsType: EnumAward, param: number, title = ''): void {
    // Diamonds are the player's from now on, whatever becomes of the page.
    if (goodsType === EnumAward.Diamond) this.owed.promise(param);
    this.waiting.push({ goodsType, param, title });
    this.next();
  }

  /** The dialog has closed. */
  rest(): void {
    Object.assign(this, NOTHING);
  }

  private next(): void {
    if (this.hub.isRacing || this.hub.uiCenter.isOpen(UIID.Congratulations)) return;
    const award = this.waiting.shift();
    if (!award) return;
    Object.assign(this, award);
    this.hub.uiCenter.openUI(UIID.Congratulations);
  }
}
