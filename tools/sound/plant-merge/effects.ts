import { monsters } from './monsters';
import { rewards } from './rewards';
import { hits, shots } from './shots';

/** Every effect of the plant-merge defence. */
export const plantMerge = { ...rewards, ...shots, ...hits, ...monsters } as const;
