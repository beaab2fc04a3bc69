/*
 * Adds properties to the prototype of BasePlant, so plants that already exist gain them as well.
 * Nodes are looked up on the stage at each access, and without a screen there are none.
 */
import type { Engine } from '#engine/engine';
import type { Buffs } from '../rules/battle/buffs';
import { BasePlant } from '../rules/battle/plants/base-plant';
import type { PlantNode } from '../view/plant-node';

/** Callers from outside also ask a plant itself for its kind, its buffs and its node, and may hold its fire. */
export function namePlants(screen?: Engine): void {
  const nodes = () => (screen?.stage.root.getChildrenByLabel('plant', true) ?? []) as PlantNode[];
  const names: PropertyDescriptorMap & ThisType<BasePlant> = {
    type: {
      get() {
        return this.data?.type;
      },
    },
    Owner: {
      get() {
        return nodes().find((node) => node.plant === this);
      },
    },
    stop: {
      set(stops: boolean) {
        // The replacement sits on this one plant and hides the inherited check; deleting it
        // uncovers that check again.
        if (stops) this.checkAttackRange = () => false;
        else Reflect.deleteProperty(this, 'checkAttackRange');
      },
    },
    getGlobleY: {
      value(this: BasePlant) {
        return this.y;
      },
    },
    buffActive: {
      value(this: BasePlant, type: keyof Buffs) {
        return this.buffs[type]?.active ?? false;
      },
    },
  };
  // Being configurable lets a second call define the names again, for instance with another
  // screen, instead of throwing.
  for (const name of Object.values(names)) name.configurable = true;
  Object.defineProperties(BasePlant.prototype, names);
}
