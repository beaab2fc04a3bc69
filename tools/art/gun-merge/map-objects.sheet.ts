import { OBJECT_SHARPNESS } from '../../../games/gun-merge/tables/map-pictures';
import type { Sheet } from '../kit/sheet';
import { mapObjects } from './map/objects';

/** What stands on the maps. Each comes with its map. */
export default { apart: true, scale: OBJECT_SHARPNESS, pictures: mapObjects } satisfies Sheet;
