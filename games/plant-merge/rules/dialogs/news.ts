import type { Engine } from '#engine/engine';
import { WaitingList } from '#kit/moments/waiting-list';
import type { LayerRoot, Parameter, Scenes } from './layer-root';

/** Dialogs that open by themselves, the most important first: a monster is still on its way, a plant will stay. */
const order = [
  'dialog/UnlockMonster.scene',
  'dialog/UnlockNewModule.scene',
  'dialog/UnlockZhaLan.scene',
  'dialog/UnlockPlant.scene',
  'dialog/PlantBianyi.scene',
] as const satisfies readonly (keyof Scenes)[];

/** How long the player plays between two of them. */
const BETWEEN_MS = 10_000;

/** What the news must not interrupt. */
export interface Play {
  readonly engine: Pick<Engine, 'timers'>;
  readonly layers: LayerRoot;
  readonly guide: { readonly isOn: boolean };
  readonly gameControl: { readonly isPaused: boolean };
  readonly grid: { readonly isMoving: boolean };
  readonly hints: { readonly isBeingRead: boolean };
}

/** Opens dialogs that come by themselves, once the player has a hand free. */
export class News {
  /** Brings what these dialogs show. Nothing when all of it is there, or where there is no screen. */
  bringPictures: () => Promise<unknown> | undefined = () => undefined;
  private readonly list: WaitingList;

  constructor(private readonly play: Play) {
    this.list = new WaitingList(
      play.engine,
      () => play.layers.dialogs.length > 0 || play.guide.isOn,
      BETWEEN_MS,
      () => play.grid.isMoving || play.gameControl.isPaused || play.hints.isBeingRead,
    );
  }

  /** Of several about the same subject only the newest is told, and only if it is still true then. */
  tell<Path extends (typeof order)[number]>(
    path: Path,
    parameter: Parameter<Path>,
    { about = '', isDue = () => true }: { readonly about?: string | number; readonly isDue?: () => boolean } = {},
  ): void {
    const open = (): void => this.play.layers.openScene(path, ...parameter);
    const pictures = this.bringPictures();
    const prepare = pictures && { prepare: () => pictures };
    this.list.add({ name: `${path} ${about}`, rank: order.indexOf(path), isDue, open, ...prepare });
  }
}
