import type { Engine } from '#engine/engine';
import { LatePictures } from '#kit/pictures/late-pictures';
import type { Household } from '../player/household';
import { GameDef } from '../shell/game-def';
import { ConfigUrl } from '../tables/sheets';

/** What must be there before the garden can be shown. */
const gameFiles = [
  'board@1.5x.webp',
  'house@1.5x.webp',
  'interface-0.json',
  'toys-0.json',
  'toys-figures.json',
] as const;

/** No zombie comes before the first lessons are over. */
const battleFiles = ['battle-0.json', 'battle-figures.json', 'effects-0.json'] as const;

/** What only windows show. */
export const windowFiles = ['windows-0.json', 'festival-0.json'] as const;

/** Plants share files with those that follow them: each begins with one of these levels. */
const FIRSTS = [1, 9, 17, 33, 49];

/** The files with the figures of some plants, each once. */
const plantFiles = (levels: readonly number[]): string[] =>
  [...new Set(levels.map((level) => FIRSTS.filter((first) => first <= level).at(-1)!))].flatMap((first) => {
    const name = first === 1 ? 'plants' : `plants-${first}`;
    return [`${name}-0.json`, `${name}-figures.json`];
  });

/** So many zombies have figures of their own; the levels beyond take them in turn. Later ones share files. */
const ZOMBIES = 28;
const LATER_ZOMBIES = [13, 21];

/** The files with the zombies who come from some level on; the first twelve are always there. */
const zombieFiles = (level: number): string[] => {
  const files = [0, 1, 2, 3].flatMap((more) => {
    const number = ((level + more - 1) % ZOMBIES) + 1;
    return LATER_ZOMBIES.filter((first) => number >= first).slice(-1);
  });
  return [...new Set(files)].flatMap((first) => [`zombies-${first}-0.json`, `zombies-${first}-figures.json`]);
};

/** So many levels below the best one, and above it, may be seen at any moment. */
const BELOW = 10;
const ABOVE = 2;

/** Shows how much has come. */
export interface LoadingReport {
  OnProgress(share: number): void;
}

/** Brings files in groups, and tells when a group is there. */
export class LoadMgr {
  isLoadGameResOver = false;

  constructor(
    private readonly engine: Pick<Engine, 'files' | 'timers'>,
    private readonly game: Household,
  ) {}

  /** The figures of all rules. Without them the game can't start. */
  async loadLoading(): Promise<void> {
    await this.need([ConfigUrl]);
    this.game.config.init(this.engine.files.bytes(ConfigUrl)!);
    this.game.events.event('RES_LOADINGOVER');
  }

  async loadGame(report: LoadingReport): Promise<void> {
    const { gameMgr, own } = this.game;
    const files = [...gameFiles, ...plantFiles(this.seenPlants())];
    const isNew = (own.guide ?? 0) < GameDef.GUIDE_MAX;
    if (!isNew) files.push(...battleFiles, ...zombieFiles(gameMgr.level));
    await this.need(files, (share) => report.OnProgress(share));
    this.isLoadGameResOver = true;
    this.game.events.event('RES_GAMEOVER');
  }

  /** The rest comes behind the running game, what the player meets first first. */
  loadLater(): void {
    const { PLANTS_CONFIG_LEVELMAX: last } = GameDef;
    const best = this.game.player.GetMaxUnlockPlantLevel();
    const levels = Array.from({ length: last }, (_, i) => ((best + i) % last) + 1);
    const later = LATER_ZOMBIES.flatMap((first) => zombieFiles(first));
    const next = [...battleFiles, ...windowFiles, 'festival-figures.json', 'results-0.json', 'results-figures.json'];
    void new LatePictures(this.engine).load([...next, ...plantFiles(levels), ...later]);
  }

  /** The levels that this save may show at once. */
  private seenPlants(): number[] {
    const { player } = this.game;
    const best = player.GetMaxUnlockPlantLevel();
    const near = Array.from({ length: BELOW + ABOVE + 1 }, (_, i) => best - BELOW + i);
    const standing = player.GetPlantMapData().map(({ level }) => level);
    return [...near, ...standing].filter((level) => level >= 1 && level <= GameDef.PLANTS_CONFIG_LEVELMAX);
  }

  private async need(files: readonly string[], progress?: (share: number) => void): Promise<void> {
    const { missing } = await this.engine.files.load(files, progress);
    if (missing.length > 0) throw new Error(`Missing: ${missing.join(', ')}`);
  }
}
