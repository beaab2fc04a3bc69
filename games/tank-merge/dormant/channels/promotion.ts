import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { fill } from '../../pages/pieces';
import type { GSHttp } from './gs-http';
import type { TaTrack } from './kds';

/** Another game that the player can go to. */
export interface HtsData {
  readonly app_id: string;
  readonly name: string;
  readonly image_url: string;
  readonly path: string;
  readonly image_id: string;
}

const two = (value: number): string => String(value % 100).padStart(2, '0');

/** Lists of other games, by their numbers. They come from a server of the channel, once. */
export class Promotion {
  private allHtData: Readonly<Record<string, readonly HtsData[]>> = {};
  private imghead = '';

  constructor(
    private readonly clock: { now(): number },
    private readonly TaTrack: TaTrack,
    /** Settles once the other game has opened. */
    private readonly open: (app_id: string, path: string) => Promise<void>,
  ) {}

  /** Without an answer there is no list. */
  async NewHtInit(http: GSHttp, url: string): Promise<void> {
    const now = new Date(this.clock.now());
    const v = [now.getFullYear(), now.getMonth() + 1, now.getDate(), now.getHours(), now.getMinutes()]
      .map(two)
      .join('');
    try {
      const list = JSON.parse(await http.Send(url, { v }, 'GET')) as { imghead?: unknown; turnlist?: unknown } | null;
      this.imghead = String(list?.imghead ?? '');
      this.allHtData = (list?.turnlist ?? {}) as typeof this.allHtData;
    } catch {
      // The strips stay empty.
    }
  }

  list(htId: number): readonly HtsData[] {
    const raw = this.allHtData[htId];
    if (!Array.isArray(raw)) return [];
    return raw.map((entry: HtsData) => ({ ...entry, image_url: `${this.imghead}${entry.image_url}` }));
  }

  async Hts_Jump({ app_id, image_id, path }: HtsData, htId: number): Promise<void> {
    const isDone = await this.open(app_id, path).then(
      () => 1,
      () => 0,
    );
    this.TaTrack('AppJump', { Jump_appid: app_id, Jump_click: isDone, Jump_position: htId, Jump_icon: image_id });
  }
}

const SLOTS = [0, 1, 2, 3, 4, 5] as const;
const cell = <const S extends number>(slot: S) =>
  ({
    k: 'btn',
    id: `g${slot}`,
    box: { l: slot * 84, t: 0, w: 80, h: 120 },
    kids: [
      { k: 'img', src: 'ui/well', ghost: true, box: { l: 0, r: 0, t: 0, h: 80 } },
      { k: 'txt', id: `l${slot}`, size: 22, face: 'plain', box: { l: 0, r: 0, t: 84, h: 30 } },
    ],
  }) as const;

const STEP_MS = 1500;

/** Six games side by side, which move on by one every moment. */
export class UIHts_Top extends component({
  size: [500, 120],
  root: SLOTS.map((slot) => cell(slot)),
}) {
  private offset = 0;

  constructor(engine: Engine, promotion: Promotion, htId = 0) {
    super(engine);
    const list = promotion.list(htId);
    const entry = (slot: number): HtsData | undefined => list[(slot + this.offset) % list.length];
    const show = (): void => {
      for (const slot of SLOTS) this[`l${slot}`].text = entry(slot)?.name ?? '';
    };
    for (const slot of SLOTS) {
      this[`g${slot}`].onTap(() => {
        const chosen = entry(slot);
        if (chosen) void promotion.Hts_Jump(chosen, htId);
      });
    }
    show();
    if (list.length === 0) return;
    engine.timers.every(this, STEP_MS, () => {
      this.offset = (this.offset + 1) % list.length;
      show();
    });
    // It ends with the page that shows it.
    this.once('destroyed', () => engine.timers.clear(this));
  }
}

const ICON_LIST = 1;
/** Two seconds, and the step in which they have passed. */
const ICON_STEPS = 121;

/** A single game on the display, another one every two seconds. */
export class UIHts extends component({
  size: [200, 200],
  root: [{ k: 'btn', id: 'icon', box: fill, kids: [{ k: 'txt', id: 'name0', size: 30, face: 'plain', box: fill }] }],
}) {
  private index = 0;

  constructor(engine: Engine, promotion: Promotion) {
    super(engine);
    const list = promotion.list(ICON_LIST);
    const show = (): void => {
      this.name0.text = list[this.index]?.name ?? '';
    };
    this.icon.onTap(() => {
      const shown = list[this.index];
      if (shown) void promotion.Hts_Jump(shown, ICON_LIST);
    });
    show();
    if (list.length === 0) return;
    engine.timers.everySteps(this, ICON_STEPS, () => {
      this.index = (this.index + 1) % list.length;
      show();
    });
  }
}
