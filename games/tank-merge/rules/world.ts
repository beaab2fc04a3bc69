import type { Engine } from '#engine/engine';
import type { Flights } from '../player/flights';
import type { MainData } from '../player/main-data';
import type { GAudio } from '../shell/g-audio';
import type { GUtil } from '../shell/g-util';
import type { UI } from '../shell/ui';

/** What a battle takes of all that lies around it. */
export interface World {
  /** Moving plants, and whatever else goes on while the battle stands still. */
  readonly engine: Pick<Engine, 'tweens' | 'timers'>;
  readonly data: MainData;
  readonly util: GUtil;
  readonly audio: Pick<GAudio, 'PlaySoundByName' | 'tension'>;
  readonly flights: Pick<Flights, 'FlyIcon' | 'FlyMoneys' | 'FlyStars' | 'owe'>;
  readonly ui: UI;
}
