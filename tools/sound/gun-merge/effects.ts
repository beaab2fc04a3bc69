import { battle } from './battle';
import { guns } from './guns';
import { results } from './results';
import { touch } from './touch';

/** Every effect of the gun-merge shooter. */
export const gunMerge = { ...touch, ...guns, ...battle, ...results } as const;
