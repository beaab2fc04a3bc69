import type { Screen } from '#engine/screens/screen';
import type { Layer, Screens } from '#engine/screens/screens';
import type { Log } from '#engine/seams/log';
import type { EventHub } from '../shell/event-hub';
import { GameEvent, type GameEvents } from '../shell/game-event';
import type { UIID } from '../shell/uiid';

/** Where each screen lies, and how it is made: each opening gets a new one. */
type ScreenPlans = { readonly [id in UIID]?: readonly [layer: Layer, make: () => Screen] };

/** Opens and closes screens by their ids. A closed one hears no more events. */
export class UIModule {
  plans: ScreenPlans = {};
  private readonly open = new Map<UIID, Screen>();

  constructor(
    private readonly screens: Screens,
    private readonly hub: EventHub<GameEvents>,
    private readonly log: Log,
  ) {}

  isOpen(id: UIID): boolean {
    return this.open.has(id);
  }

  openUI(id: UIID): void {
    const plan = this.plans[id];
    if (!plan) this.log.note(`openUI:id不存在：${id}`);
    else if (this.open.has(id)) this.log.note(`UI已经打开：${id}`);
    else {
      const [layer, make] = plan;
      const screen = make();
      this.open.set(id, screen);
      this.screens.show(screen, layer);
    }
  }

  closeUI(id: UIID): void {
    const screen = this.open.get(id);
    if (!this.plans[id]) this.log.note(`closeUI:id不存在：${id}`);
    else if (!screen) this.log.note(`UI已经关闭：${id}`);
    else {
      this.screens.drop(screen);
      this.hub.off(screen);
      this.open.delete(id);
      // A listener may open the same screen again at once.
      this.hub.event(GameEvent.CloseUI, id);
    }
  }
}
