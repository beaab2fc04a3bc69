import type { Container } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { Spotlight } from '#kit/lessons/spotlight';
import type { Battle } from '../rules/battle';
import type { BossResult } from '../rules/boss-result';
import type { GuideMgr } from '../rules/lessons/guide-mgr';
import { spoken } from './spoken';

/** From so many yuan on there is something to see. */
const SHOW_GUIDE_PRICE = 0.03;
/** Packets have flown home by then, and windows that waited are open. */
const CALM_MS = 1300;

/** Once in a player's life: where red packets go. The battle waits: in the dark nobody could defend the house. */
export class PurseGuide {
  private readonly light: Spotlight;

  constructor(
    private readonly engine: Engine,
    private readonly game: Battle & { readonly bossResult: BossResult; readonly guide: GuideMgr },
    private readonly purse: Area,
    layer: Container,
  ) {
    this.light = new Spotlight(engine, layer, { dark: 0.6, speech: spoken });
    for (const event of ['UI_GET_REDPACKET', 'UI_HIDEWINDOW'] as const) game.events.on(event, this, this.look);
    this.look();
  }

  /** The player has found it. */
  end(): void {
    this.light.hide();
    this.game.gameMgr.stoppedBy.delete(this);
  }

  private look(): void {
    const { own, player } = this.game;
    if (own.red_packet_guide || player.RedMoney < SHOW_GUIDE_PRICE) return;
    this.engine.timers.after(this, CALM_MS, () => this.show(), { name: 'look' });
  }

  private show(): void {
    const { board, bossResult, gameMgr, guide, own, windows } = this.game;
    if (own.red_packet_guide || guide.IsGuide || windows.isCovered) return;
    if (bossResult.isOpen || board.DraggingPlant) {
      this.look();
      return;
    }
    own.red_packet_guide = true;
    gameMgr.SaveData();
    gameMgr.stoppedBy.add(this);
    this.light.show(this.purse, { say: '红包都放在这里，点开看看', hand: 'tap' });
  }
}
