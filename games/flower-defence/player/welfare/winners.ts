import { Signal } from '#engine/signal';
import type { Ground } from '../../platform/ground';
import { RandomBetweenInt } from '../../shell/math-utils';
import { TimeBindType } from '../../shell/time-mgr';
import { NamConfigConfig } from '../../tables/records';

/** Seconds from one line to the next. */
const INTERVAL_MIN = 20;
const INTERVAL_MAX = 60;

/** Lines about plants and zombies of this garden that have won something. */
export class Winners {
  /** For the marquee: a line with a mark around the name. */
  readonly told = new Signal<[text: string]>();
  private count = 0;
  private interval = INTERVAL_MAX;

  constructor(private readonly parts: Ground) {}

  /** The main scene is shown. */
  startMarquee(): void {
    this.interval = this.nextInterval();
    this.parts.timer.addTimeEvent(1000, TimeBindType.Loop, this.tick, this);
  }

  private tick(): void {
    this.count += 1;
    if (this.count < this.interval) return;
    this.count = 0;
    this.interval = this.nextInterval();
    const rows = this.parts.config.GetDataList(NamConfigConfig);
    const name = rows[RandomBetweenInt(this.parts.engine.random, rows.length)]?.Name;
    if (!name) return;
    const won = this.parts.engine.random() > 0.5 ? '摇钱树，财运滚滚！' : '花仙子！';
    this.told.send(`恭喜“[color=#FFFF00]${name}[/color]”合成${won}`);
  }

  private nextInterval(): number {
    return RandomBetweenInt(this.parts.engine.random, INTERVAL_MIN, INTERVAL_MAX);
  }
}
