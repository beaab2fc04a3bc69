/*
 * Joins a FieldView of the fight's battle with the display that belongs to it. The constructor
 * puts both on the screen, update passes each step on to them, and close takes them away.
 */
import type { Engine } from '#engine/engine';
import type { Screens } from '#engine/screens/screens';
import type { BossFight } from '../rules/boss-fight';
import { FieldView } from './field-view';
import { UIDungeonBattle } from './ui-dungeon-battle';

/** A boss fight as it is seen: at night, beside a pond. */
export class DungeonView {
  private readonly field: FieldView;
  private readonly display: UIDungeonBattle;

  constructor(
    engine: Engine,
    private readonly screens: Screens,
    fight: BossFight,
    leave: () => void,
  ) {
    this.field = new FieldView(engine, fight.battle, 'pond');
    this.display = new UIDungeonBattle(engine, fight, leave);
    const { view } = screens.layers;
    // The order makes the layers: field, display, then the field's front with the plants above
    // both.
    view.addChild(this.field.root);
    screens.show(this.display, 'view');
    view.addChild(this.field.front);
  }

  update(ms: number, isMoving: boolean): void {
    this.field.update(ms, isMoving);
    this.display.UpdateUI();
  }

  close(): void {
    this.screens.drop(this.display);
    this.field.destroy();
  }
}
