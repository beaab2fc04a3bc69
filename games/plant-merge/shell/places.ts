/** The stage in design pixels. All places below are on it; rules and pictures both rely on them. */
export const GameConfig = { width: 640, height: 1136 } as const;

export interface Point {
  readonly x: number;
  readonly y: number;
}

export interface Rect extends Point {
  readonly width: number;
  readonly height: number;
}

/** Monsters walk down this layer. It ends below the fence, or ice cream would come too late. */
export const monsterLayer: Rect = { x: 50, y: 0, width: GameConfig.width - 100, height: 660 };

/** Lanes of the battle, and columns of the grid in front of them. */
export const MaxPath = 5;

export const laneOf = (slot: number): number => slot % MaxPath;

/** The width of a lane. */
export const pathWidth = monsterLayer.width / MaxPath;

/** The middle of a lane within the monster layer. */
export const getPathCenterX = (lane: number): number => Math.floor(pathWidth * lane + pathWidth / 2);

/** The middle of a lane on the stage. */
export const laneX = (lane: number): number => monsterLayer.x + getPathCenterX(lane);

/** A boss on the left lane reaches the fence with its left edge, at −31: the fence begins further out. */
export const groundRect: Rect = { x: -60, y: 600, width: GameConfig.width + 120, height: 64 };

/** The middle of a slot. Row 2 stands at the fence. */
export const slotPlace = (slot: number): Point => ({
  x: laneX(laneOf(slot)),
  y: 922 - 106 * Math.floor(slot / MaxPath),
});

/** Plants that are dropped here are sold. It keeps its distance from every slot. */
export const recoverPlace: Point = { x: 586, y: 1064 };

/** The sign with the blows that the fence still stands. It hangs on the posts, below the monsters that strike them. */
export const fenceSign: Rect = { x: 4, y: 610, width: 116, height: 42 };

/** The handle of the side menu, at the left edge. */
export const menuHandle: Rect = { x: -6, y: 158, width: 50, height: 88 };

/** In the middle of the road: where a player would be asked to begin. */
export const startPlace: Rect = { x: 185, y: 400, width: 270, height: 110 };

/** The buy buttons of the three kinds. */
export const buyPlaces: readonly Rect[] = [0, 1, 2].map((index) => ({
  x: 112 + 142 * index,
  y: 1010,
  width: 134,
  height: 108,
}));

export const middleOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 });

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

export const contains = (rect: Rect, { x, y }: Point): boolean =>
  x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;

export const overlap = (a: Rect, b: Rect): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
