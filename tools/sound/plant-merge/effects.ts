import { monsters } from './monsters';
import { rewards } from './rewards';
import { hits, shots } from './shots';
import { touch } from './touch';

/** Every effect of the plant-merge defence. */
export const plantMerge = { ...touch, ...rewards, ...shots, ...hits, ...monsters } as const;
