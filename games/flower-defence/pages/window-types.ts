import type { OwnWindows } from '../shell/windows';
import * as battle from './battle/window-types';
import * as progress from './progress/window-types';
import * as rewards from './rewards/window-types';
import { named } from './view-mgr';
import * as welfare from './welfare/window-types';

/** A window without a class doesn't compile: it would never open, and nothing would say so. */
export const windowTypes = named({
  ...battle,
  ...progress,
  ...rewards,
  ...welfare,
} satisfies Record<keyof OwnWindows, unknown>);
