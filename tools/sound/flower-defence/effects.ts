import { fight } from './fight';
import { finds } from './finds';
import { hits } from './hits';
import { results } from './results';
import { touch } from './touch';

/** All effects of the flower defence. */
export const flowerDefence = { ...touch, ...hits, ...fight, ...finds, ...results } as const;
