/*
 * Keeps the numbers for coins, gems and money in step with the player by listening to the game's
 * events, and sends what was won flying to the matching icon. Amounts and flights are told by
 * separate events: `count` and `showMoney` write the labels, while `fly` only starts the flight
 * and its sound.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { FlowerDefence } from '../flower-defence';
import type { DropType } from '../rules/loot/drop-item';
import type { RewardFlight } from '../shell/events';
import type { Point } from '../shell/game-def';
import { changeCompanyNumber } from '../shell/math-utils';
import { fui_win_head } from './components/rewards';
import { flyHome } from './fly-home';
import { PurseGuide } from './purse-guide';
import type { ViewMgr } from './view-mgr';

/** The icons of what the player has. */
const icons = { coins: 'n4', gems: 'n5', money: 'n22' } as const;

/** Coins, gems and play money, above all windows. What is won flies here. */
export class WinTop extends Screen<typeof fui_win_head> {
  override readonly entrance = 'none';

  constructor(
    engine: Engine,
    private readonly game: FlowerDefence,
    view: ViewMgr,
  ) {
    super(engine, fui_win_head);
    const { common, events, guide, windows } = game;
    const { btn_extract, btn_gm, n22: purseIcon } = this.parts;
    const purse = new PurseGuide(engine, game, btn_extract, view.screens.layers.top);
    // Moves the bar down by the margin the platform reports. It adds to the place the layout gave,
    // so it must run only once.
    this.root.y += common.platform.phoneMarginTop;
    btn_gm.visible = common.settings.debug;
    btn_gm.onTap(() => void view.fetchRooms().then(() => view.showWindow('winGM')));
    btn_extract.onTap(() => {
      // Ends the purse guide on any tap, even when the next line keeps the window from opening.
      purse.end();
      if (guide.IsGuide || windows.isCovered) return;
      engine.motion.play('nod', { number: purseIcon });
      windows.showWindow('WinExtractRed');
    });
    events.on('UPDATE_GOLD', this, this.count);
    events.on('UPDATE_DIAMOND', this, this.count);
    events.on('GET_MANY_COIN', this, (flight) => this.fly('coins', flight));
    events.on('GET_MANY_GEM', this, (flight) => this.fly('gems', flight));
    events.on('GET_RED', this, () => this.fly('money'));
    events.on('UI_GET_REDPACKET', this, this.showMoney);
    // Events tell only of changes, so the first amounts are written here.
    this.count();
    this.showMoney();
  }

  /** Where drops go, on the stage. */
  goalOf(type: DropType): Point {
    // Whatever is not a diamond flies to the coins.
    return this.parts[icons[type === 'diamond' ? 'gems' : 'coins']].middleIn(this.engine.stage.root);
  }

  private count(): void {
    const { player } = this.game;
    const { label_gold, label_diamond, n4: coin, n5: gem } = this.parts;
    for (const [label, icon, amount] of [
      [label_gold, coin, player.Coin],
      [label_diamond, gem, player.Gem],
    ] as const) {
      const text = changeCompanyNumber(amount);
      // The shortened text is compared, not the amount. A change too small to be seen in it makes
      // no icon nod.
      if (text === label.text) continue;
      // An empty label is being filled for the first time, which is no gain to nod at.
      if (label.text) this.engine.motion.play('nod', { number: icon });
      label.text = text;
    }
  }

  private showMoney(): void {
    this.parts.label_red.text = `${this.game.player.balance.toFixed(2)}元`;
  }

  /**
   * Money comes without a `flight`; coins and gems pass on the one from their event.
   */
  private fly(to: keyof typeof icons, flight?: RewardFlight): void {
    flyHome(this.engine, this.root, this.parts[icons[to]], flight);
    this.game.policy.playSound('COIN');
  }
}
