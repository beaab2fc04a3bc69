import type { Pattern } from '#engine/layout/layout';
import { WindowBase } from '../../pages/window-base';
import type { Rooms } from '../rooms';

/** A window that knows the rooms. */
export abstract class RoomWindow<Param = unknown, P extends Pattern = Pattern> extends WindowBase<Param, P> {
  protected readonly rooms: Rooms = this.view.rooms!.rules;
}
