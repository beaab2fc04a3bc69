import * as battle from './battle/window-types';
import * as progress from './progress/window-types';
import * as rewards from './rewards/window-types';
import { named } from './view-mgr';
import * as welfare from './welfare/window-types';

/** The windows that are written. What asks for another one gets none. */
export const windowTypes = named({ ...battle, ...progress, ...rewards, ...welfare });
