import type { Area } from '#engine/controls/area';
import { MemoryStorage } from '#engine/seams/storage';
import { type Host, noHost } from '../dormant/platform/host';
import type { ViewMgr } from '../pages/view-mgr';
import { platform } from '../shell/platform';
import { openedPage } from './opened-page';
import { saved } from './stepped-game';

interface Given {
  readonly level?: number;
  readonly player?: object;
  readonly storage?: MemoryStorage;
  readonly host?: Partial<Host>;
  /** Whether the settings hide other games and rankings. */
  readonly app?: boolean;
}

const isWhole = (host?: Partial<Host>): host is Host => host !== undefined && 'postMessage' in host;

/** The game with the rooms that no button opens, as a host shows them. */
export async function openedRooms({ level = 7, player, storage, host, app = false }: Given = {}) {
  const opened = await openedPage(
    { storage: storage ?? new MemoryStorage(saved({ level, player })) },
    { settings: { ...platform, app } },
  );
  const view = opened.game.windows as ViewMgr;
  const rooms = await view.fetchRooms(isWhole(host) ? host : { ...noHost, ...host });
  /** Twice, as a hasty player does. */
  const tap = (area: Area): void => {
    const { engine } = opened;
    const { x, y } = engine.stage.root.toLocal({ x: area.wide / 2, y: area.high / 2 }, area);
    for (const kind of ['down', 'up', 'down', 'up'] as const) engine.touches.report({ kind, id: 1, x, y });
    engine.drive.step(2);
  };
  return { ...opened, view, rooms, tap };
}
