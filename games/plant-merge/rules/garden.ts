import type { HostRules } from '../platform/host-rules';
import type { GameData } from '../player/game-data';
import type { Household } from '../player/household';
import type { GameControl } from './battle/game-control';
import type { Happenings } from './battle/happenings';
import type { LayerRoot } from './dialogs/layer-root';
import type { News } from './dialogs/news';
import type { Grid } from './grid/grid';

/** What the player's hand reaches: the field, the grid in front of it, and the dialogs over both. */
export interface Garden extends Household {
  readonly gameData: GameData;
  readonly gameControl: GameControl;
  readonly effects: Happenings;
  readonly grid: Grid;
  readonly pots: { open(slot: number): void };
  readonly layers: LayerRoot;
  readonly news: News;
  readonly host: HostRules;
}
