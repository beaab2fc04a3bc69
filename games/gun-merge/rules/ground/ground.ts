import { randomInteger } from '../../shell/random-integer';
import type { MapConfig } from '../../tables/map-config';
import type { Point } from '../../tables/records';
import type { BattleEngine } from '../battle-engine';
import type { Body } from '../body';
import { Blocks } from './blocks';

/** The hero is shown this far above the middle of the stage. */
const HERO_ABOVE_MIDDLE = 100;

/** The battlefield: where figures can walk, where enemies can appear, and which part of it the player sees. */
export class Ground extends Blocks {
  /** Whose map it is. */
  stage = 0;

  constructor(
    private readonly engine: BattleEngine,
    private readonly map: MapConfig,
    private readonly hero: Body,
  ) {
    super();
  }

  /** Lays out the map of a stage and puts the hero on it. */
  setMap(stage: number): void {
    const { map } = this;
    this.stage = stage;
    this.blockInfoArray = [...(map.getConfigBlock(map.getBlockId(stage))?.blocks ?? [])];
    this.hero.put(0, -HERO_ABOVE_MIDDLE);
  }

  /** Where the map begins on the stage: the hero keeps his place on the screen. */
  get origin(): Point {
    const { stage } = this.engine;
    const { x, y } = this.hero;
    return { x: stage.width / 2 - x, y: stage.height / 2 - HERO_ABOVE_MIDDLE - y };
  }

  /** A place on the stage as a place on the map. */
  fromStage(x: number, y: number): Point {
    const { origin } = this;
    return { x: x - origin.x, y: y - origin.y };
  }

  /** A free place at this distance from the hero; a blocked one where there is no other. */
  getRandomPointAroundRole(radius: number): Point {
    const { x, y } = this.hero;
    const start = this.engine.random() * 2 * Math.PI;
    const at = (turn: number): Point => ({
      x: x + radius * Math.cos(start + turn),
      y: y + radius * Math.sin(start + turn),
    });
    for (let turn = 0; turn <= 2 * Math.PI; turn += 0.1) {
      const point = at(turn);
      if (!this.isPointInBlockArea(point.x, point.y)) return point;
    }
    return at(2 * Math.PI);
  }

  /** A place at an edge of the screen, moved outwards past any obstacle. Margins below 0 lie inside the screen. */
  getRandomPointAroundStage(sideMargin: number, bottomMargin: number, topMargin: number): Point {
    const { random, stage } = this.engine;
    const { width, height } = stage;
    const side = randomInteger(random, 0, 3);
    const along = random() * (side % 2 === 0 ? height : width);
    const edges = [
      { x: -sideMargin, y: along, outX: -10, outY: 0 },
      { x: along, y: -topMargin, outX: 0, outY: -10 },
      { x: width + sideMargin, y: along, outX: 10, outY: 0 },
      { x: along, y: height + bottomMargin, outX: 0, outY: 10 },
    ];
    const { x, y, outX, outY } = edges[side]!;
    const point = this.fromStage(x, y);
    while (this.isPointInBlockArea(point.x, point.y, true)) {
      point.x += outX;
      point.y += outY;
    }
    return point;
  }
}
