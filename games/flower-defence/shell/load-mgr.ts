import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../flower-defence';
import { ConfigUrl } from '../tables/sheets';

/** What must be there before the garden can be shown. */
const gameFiles = [
  'board@1.5x.webp',
  'house@1.5x.webp',
  'interface-0.json',
  'plants-0.json',
  'plants-figures.json',
  'toys-0.json',
  'toys-figures.json',
] as const;

/** Whoever shows how far it is. */
export interface LoadingReport {
  OnProgress(share: number): void;
}

/** Brings files in groups, and tells when a group is there. */
export class LoadMgr {
  isLoadGameResOver = false;

  constructor(
    private readonly engine: Pick<Engine, 'files'>,
    private readonly parts: Pick<FlowerDefence, 'config' | 'events'>,
  ) {}

  /** The figures of all rules. Without them the game can't start. */
  async loadLoading(): Promise<void> {
    await this.need([ConfigUrl]);
    this.parts.config.init(this.engine.files.bytes(ConfigUrl)!);
    this.parts.events.event('RES_LOADINGOVER');
  }

  async loadGame(report: LoadingReport): Promise<void> {
    await this.need(gameFiles, (share) => report.OnProgress(share));
    this.isLoadGameResOver = true;
    this.parts.events.event('RES_GAMEOVER');
  }

  private async need(files: readonly string[], progress?: (share: number) => void): Promise<void> {
    const { missing } = await this.engine.files.load(files, progress);
    if (missing.length > 0) throw new Error(`Missing: ${missing.join(', ')}`);
  }
}
