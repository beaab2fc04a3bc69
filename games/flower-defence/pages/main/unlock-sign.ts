/*
 * Keeps the sign for the next function up to date and sends an icon flying when one opens. The
 * sign is redrawn when the functions or the treasure change, since an open treasure sign hides it,
 * and once at the start. The flight uses one shared icon, so a new flight replaces one that is
 * still under way.
 */
import type { Engine } from '#engine/engine';
import type { Battle } from '../../rules/battle';
import type { FunctionUnlockMgr } from '../../rules/lessons/function-unlock-mgr';
import { hamsterPlace } from '../../rules/measures';
import type { Treasure } from '../../rules/treasure';
import { GameDef, type Point } from '../../shell/game-def';
import type { FunctionUnlockRow } from '../../tables/rows';
import type { fui_MainScene } from '../components/main-scene';

const FLIGHT_MS = 600;
/** It shrinks on its way. */
const END = 0.6;

/** A sign names what opens next, unless that of the treasure has its place. When it has opened, its icon flies there. */
export class UnlockSign {
  constructor(
    private readonly engine: Engine,
    private readonly game: Battle & { readonly functions: FunctionUnlockMgr; readonly treasure: Treasure },
    private readonly parts: Pick<fui_MainScene, 'unlock_Tips' | 'unlock_tips_icon'>,
  ) {
    game.functions.changed.on(this, () => this.show());
    game.functions.opened.on(this, (row) => this.fly(row));
    game.treasure.changed.on(this, () => this.show());
    this.show();
  }

  private show(): void {
    const { unlock_Tips } = this.parts;
    const { functions, treasure } = this.game;
    const { next } = functions;
    unlock_Tips.visible = next !== null && !treasure.isOpen;
    if (!next) return;
    unlock_Tips.tipsIcon.src = `icon/${next.Icon}`;
    unlock_Tips.unlockTips.text = `第${next.UnlockLevel}关解锁`;
  }

  private fly({ ID, Icon }: FunctionUnlockRow): void {
    const { unlock_tips_icon: icon } = this.parts;
    const { tweens } = this.engine;
    // Place and scale are tweened as two targets, so both are cleared. A leftover tween would pull
    // the icon off its new way, or hide it early when done.
    tweens.clear(icon);
    tweens.clear(icon.scale);
    icon.src = `icon/${Icon}`;
    icon.position.copyFrom(icon.rest);
    icon.scale.set(1);
    icon.visible = true;
    // The goal is given on the stage, but the icon moves within its parent, so it is converted
    // first.
    const { x, y } = icon.parent!.toLocal(this.placeOf(ID), this.engine.stage.root);
    tweens.to(icon.scale, { x: END, y: END }, FLIGHT_MS);
    tweens.to(icon, { x, y }, FLIGHT_MS, {
      done: () => {
        icon.visible = false;
      },
    });
  }

  /** On the stage. */
  private placeOf(id: number): Point {
    const { move_x, move_y } = this.game.board;
    const { unlock_Tips } = this.parts;
    // These places are counted on the board, so the board's shift is added below, and the icon
    // ends 40 above them.
    const places: Readonly<Record<number, Point>> = {
      1: hamsterPlace,
      5: GameDef.Battery_Special1_Point,
      6: GameDef.Battery_Special2_Point,
    };
    const place = places[id];
    if (place) return { x: place.x + move_x, y: place.y + move_y - 40 };
    // An opened function without a place of its own sends the icon to the middle of the sign.
    return unlock_Tips.middleIn(this.engine.stage.root);
  }
}
