import {
  achievementLayout,
  airGiftLayout,
  characterLayout,
  checkInLayout,
  dailyTaskLayout,
  enemyLayout,
  gunLayout,
  onlinePrizeLayout,
  petLayout,
  pieceLayout,
  prizeLayout,
  tileLayout,
} from '../records';
import { writeRecord, writeTable } from '../table-text';
import type { TableTexts } from '../tables';
import { characters } from './characters';
import { enemies } from './enemies';
import { achievements, dailyTasks } from './goals';
import { guns } from './guns';
import { maps } from './maps';
import { pets } from './pets';
import { airGifts, checkIns, onlinePrizes, prizes } from './rewards';

/** A map file: a row is a map's id and its fields. */
const mapFile = (rows: readonly (readonly [id: number, ...fields: (string | number)[]])[]): string =>
  rows.map((fields) => `${fields.join(';')}\n`).join('');

/** All table files as the build stores them, before they are scrambled. */
export const tableTexts: TableTexts = {
  gun: writeTable(guns, gunLayout),
  enemy: writeTable(enemies, enemyLayout),
  character: writeTable(characters, characterLayout),
  pet: writeTable(pets, petLayout),
  achievement: writeTable(achievements, achievementLayout),
  dailytask: writeTable(dailyTasks, dailyTaskLayout),
  prize: writeTable(prizes, prizeLayout),
  check_in: writeTable(checkIns, checkInLayout),
  airgift: writeTable(airGifts, airGiftLayout),
  onlineprize: writeTable(onlinePrizes, onlinePrizeLayout),
  map_all: mapFile(maps.map(({ id, maps: all }) => [id, ...all.map((piece) => writeRecord(piece, pieceLayout, ','))])),
  tiles_all: mapFile(maps.map(({ id, tiles }) => [id, ...tiles.map((tile) => writeRecord(tile, tileLayout, ','))])),
  blocks_all: mapFile(
    maps.flatMap(({ id, blocks }) =>
      blocks.map(({ type, points }) => [id, type, ...points.map(({ x, y }) => `${x},${y}`)] as const),
    ),
  ),
};
