import { type MapBlock, type MapPiece, type MapTile, type Point, pieceLayout, tileLayout } from './records';
import { type Layout, readRecord } from './table-text';

/** The texts of the three map files. A row is a map's id and its items; fields are parted by ";", their values by ",". */
export interface MapTexts {
  map_all: string;
  tiles_all: string;
  blocks_all: string;
}

/** The battlefields: pictures of the ground, the objects on it, and the polygons that block. */
export class MapConfig {
  readonly configMap = new Map<number, { id: number; maps: MapPiece[] }>();
  readonly configTile = new Map<number, { id: number; tiles: MapTile[] }>();
  readonly configBlock = new Map<number, { id: number; blocks: MapBlock[] }>();

  constructor(texts: MapTexts) {
    for (const { id, fields } of rowsOf(texts.map_all)) {
      entry(this.configMap, id, { id, maps: [] }).maps.push(...readItems(fields, pieceLayout));
    }
    for (const { id, fields } of rowsOf(texts.tiles_all)) {
      entry(this.configTile, id, { id, tiles: [] }).tiles.push(...readItems(fields, tileLayout));
    }
    for (const { id, fields } of rowsOf(texts.blocks_all)) {
      const type = Number(fields[0]);
      if (type !== 0 && type !== -1) continue;
      entry(this.configBlock, id, { id, blocks: [] }).blocks.push({ type, points: fields.slice(1).map(readPoint) });
    }
  }

  getConfigMap(id: number): { id: number; maps: MapPiece[] } | null {
    return this.configMap.get(id) ?? null;
  }

  getConfigTile(id: number): { id: number; tiles: MapTile[] } | null {
    return this.configTile.get(id) ?? null;
  }

  getConfigBlock(id: number): { id: number; blocks: MapBlock[] } | null {
    return this.configBlock.get(id) ?? null;
  }

  getAllConfigMap(): { id: number; maps: MapPiece[] }[] {
    return [...this.configMap.values()];
  }

  /** Two stages share a map; after the last map the first comes again. */
  clamMapId(stageId: number): number {
    const id = Math.ceil(stageId / 2);
    const all = this.getAllConfigMap();
    return this.configMap.has(id) ? id : all[(id - 1) % all.length]!.id;
  }

  /** A map without blocking polygons borrows those of the first one, and the objects that belong to them. */
  getBlockId(stageId: number): number {
    const id = this.clamMapId(stageId);
    return this.configBlock.has(id) ? id : 1;
  }

  getMapImageList(mapId: number): string[] {
    return (this.getConfigMap(mapId)?.maps ?? []).map(({ name }) => `map/${name}.webp`);
  }
}

function rowsOf(text: string): { id: number; fields: string[] }[] {
  return text
    .split('\n')
    .map((row) => row.trim().split(';'))
    .filter(([id]) => id !== '')
    .map(([id, ...fields]) => ({ id: Number(id), fields: fields.filter((field) => field !== '') }));
}

const readItems = <R extends object>(items: string[], layout: Layout<R>): R[] =>
  items.map((item) => readRecord(item.split(','), layout));

function entry<T>(entries: Map<number, T>, id: number, fresh: T): T {
  const found = entries.get(id) ?? fresh;
  entries.set(id, found);
  return found;
}

export function readPoint(item: string): Point {
  const [x, y] = item.split(',').map(Number) as [number, number];
  return { x, y };
}
