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
  prizeLayout,
} from '../records';
import { writeTable } from '../table-text';
import type { TableTexts } from '../tables';
import { characters } from './characters';
import { enemies } from './enemies';
import { achievements, dailyTasks } from './goals';
import { guns } from './guns';
import { maps } from './maps';
import { pets } from './pets';
import { airGifts, checkIns, onlinePrizes, prizes } from './rewards';

/** One item of a map file. */
const item = (...values: (string | number)[]) => values.join(',');
const row = (id: number, ...fields: (string | number)[]) => `${[id, ...fields].join(';')}\n`;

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
  map_all: maps
    .map(({ id, maps: pieces }) =>
      row(id, ...pieces.map((p) => item(p.name, p.x, p.y, p.pivotX, p.pivotY, p.sx, p.sy, p.zOrder))),
    )
    .join(''),
  tiles_all: maps
    .map(({ id, tiles }) =>
      row(id, ...tiles.map((t) => item(t.name, t.type, t.x, t.y, t.pivotX, t.pivotY, t.sx, t.sy))),
    )
    .join(''),
  blocks_all: maps
    .flatMap(({ id, blocks }) => blocks.map(({ type, points }) => row(id, type, ...points.map((p) => item(p.x, p.y)))))
    .join(''),
};
