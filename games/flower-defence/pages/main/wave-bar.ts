/*
 * Redraws the level text and the row of buds at the start and whenever a new wave begins. It reads
 * the current state of the game each time and keeps none itself. During the guide both are hidden,
 * though still filled in.
 */
import type { Lessons } from '../../player/household';
import type { Battle } from '../../rules/battle';
import type { fui_MainScene } from '../components/main-scene';

/** Names the level and its wave. A bud stands for each wave but the last, and blooms while its wave runs. */
export class WaveBar {
  constructor(
    private readonly game: Battle & { readonly guide: Lessons },
    private readonly parts: Pick<fui_MainScene, 'cpt_level' | 'label_cur'>,
  ) {
    game.events.on('GAME_START_NEWWAVE', this, this.update);
    this.update();
  }

  private update(): void {
    const { enemies, gameMgr, guide } = this.game;
    const { cpt_level, label_cur } = this.parts;
    const { leve_3, leve_4, leve_5 } = cpt_level;
    cpt_level.visible = label_cur.visible = !guide.IsGuide;
    label_cur.text = `${gameMgr.level}-${enemies.CurWave}`;
    const bars = [
      [leve_3.level_item_0, leve_3.level_item_1],
      [leve_4.level_item_0, leve_4.level_item_1, leve_4.level_item_2],
      [leve_5.level_item_0, leve_5.level_item_1, leve_5.level_item_2, leve_5.level_item_3],
    ];
    // Three waves give page 0 with two buds, five give page 2 with four. Only totals from 3 to 5
    // have a row.
    cpt_level.c1.page = enemies.TotalWave - 3;
    for (const [index, cell] of bars[cpt_level.c1.page]!.entries()) {
      // Waves count from 1 and buds from 0. In the last wave no index matches, so every bud is
      // closed.
      cell.c1.page = Number(index === enemies.CurWave - 1);
    }
  }
}
