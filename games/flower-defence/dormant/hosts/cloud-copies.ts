import type { Engine } from '#engine/engine';
import type { ZkCommon } from '../../platform/zk-common';
import type { CloudSave } from '../../platform/zk-common-serverdata';
import type { GameDataVO } from '../../player/game-data';
import { GAMEDATA } from '../../player/game-mgr';
import { zk_common_def } from '../platform/zk-common-def';
import type { CloudService } from './cloud-service';

const HIGHEST_VERSION = 999_999;

/** How far a save has got: by its level, then its best plant, then the hour in which it was written. */
function progressOf(save: Partial<GameDataVO>): number[] {
  const { levelData, playerData, saveTime } = save;
  return [levelData?.level, playerData?.maxPlantLevel, saveTime].map(Number);
}

/** Keeps the service's copy and the local save in step. */
export class CloudCopies implements CloudSave {
  constructor(
    private readonly common: Pick<ZkCommon, 'event'>,
    private readonly storage: Engine['storage'],
    private readonly service: Pick<CloudService, 'askVersion' | 'download' | 'upload'>,
  ) {}

  async choose(): Promise<object | undefined> {
    const told = await this.service.askVersion();
    if (!Number.isFinite(told?.server_time)) throw new Error('No usable version');
    this.common.event.event('EVT_SERVER_DATA_OK', told);
    const version = Number(told.version);
    if (!(version > this.version && version <= HIGHEST_VERSION)) return undefined;
    const copy = await this.service.download();
    const isTaken = this.take(Object(copy));
    this.version = version;
    return isTaken ? copy : undefined;
  }

  /** Each copy has a version of its own. It counts on even if the copy is lost on its way. */
  keep(save: object): void {
    const text = JSON.stringify(save);
    this.version += 1;
    this.service.upload(text, this.version).catch(() => {});
  }

  /** Only a copy that is further. It is stored at once, since the page may close before the player goes on with it. */
  private take(copy: Partial<GameDataVO>): boolean {
    const { storage } = this;
    const own = storage.get(GAMEDATA);
    const ownProgress = progressOf(this.read(own));
    const progress = progressOf(copy);
    const [lead = 0] = progress.map((value, i) => value - (ownProgress[i] || 0)).filter((each) => each !== 0);
    if (!progress.every(Number.isFinite) || lead <= 0) return false;
    if (own) storage.set(`${GAMEDATA}.before`, own);
    storage.set(GAMEDATA, JSON.stringify(copy));
    return true;
  }

  private read(text: string | null): Partial<GameDataVO> {
    try {
      return Object(JSON.parse(text ?? '{}'));
    } catch {
      return {};
    }
  }

  private get version(): number {
    return Number(this.storage.get(zk_common_def.LOCS_SD_VER)) || 0;
  }

  private set version(version: number) {
    this.storage.set(zk_common_def.LOCS_SD_VER, `${version}`);
  }
}
