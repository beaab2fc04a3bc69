import { calls } from './calls';
import { fight } from './fight';
import { touch } from './touch';

/** All effects of the tank-merge defence. */
export const tankMerge = { ...touch, ...fight, ...calls } as const;
