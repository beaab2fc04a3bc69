import type { Area } from '#engine/controls/area';
import type { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { flyTo } from '#kit/gains/fly-to';
import type { RewardFlight } from '../shell/events';

/** So many icons fly. */
const REWARD_MAX = 10;

/** Icons of a gain fly to their counter. They are only seen: the purse has it all already. */
export function flyHome(engine: Engine, root: Area, to: Picture, { parent = root, point }: Partial<RewardFlight> = {}) {
  const { height, root: stage, width } = engine.stage;
  const from = parent.toLocal(point ?? { x: width / 2, y: height / 2 }, stage);
  flyTo(engine, parent, to, { icon: to.src, from, count: REWARD_MAX });
}
