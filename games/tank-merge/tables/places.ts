/** The field is as wide as the stage; its height follows the screen. All in design pixels. */
export const FIELD = { width: 750, height: 1334 } as const;

/** The deck with its places begins so far above the lower edge: no zombie may pass that line. */
export const DECK = 500;

/** Places 0 to 4 fire, the others are the bench. */
export const FIRING = 5;
export const PLACES = 15;
export const PLACE_SIZE = 120;

/** Upper left corners, seen from the deck's own. */
export const places: readonly { readonly x: number; readonly y: number }[] = [7, 135, 261.34].flatMap((y, row) =>
  (row === 0 ? [26.67, 168.67, 311.67, 459.67, 605.67] : [26.67, 168.67, 311.67, 458.67, 604.67]).map((x) => ({
    x,
    y,
  })),
);

/** Where a plant's barrel turns, seen from its place. */
export const JOINT = { x: 60, y: 30 } as const;

/** Zombies come down eight columns from here. */
export const SPAWN_Y = 248;
export const COLUMNS = 8;
export const ROW = 90;
export const columnX = (column: number): number => 60 + ROW * column;
