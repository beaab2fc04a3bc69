/** How a ball, a trail or a scene is gained. Achievements are reported under the same numbers. */
export enum EnumCurrency {
  /** The choice of a random owned ball for each run. */
  Random,
  /** Owned from the start. */
  Default,
  Sign,
  Diamonds,
  Video,
  /** So many players passed in one run. */
  Exceed,
  /** So many balls owned. */
  Balls,
  /** So many revives in all. */
  Relive,
}

export enum EnumAward {
  Invalid = -1,
  Diamond,
  Skin,
  Trail,
  Scene,
}

/** The families of balls: sections of the wardrobe, and the order in which balls are offered for a video. */
export enum EnumBallGenre {
  Invalid,
  Colour,
  Flower,
  Pattern,
  Special,
  Normal,
}

/** What the next run is about: places, or diamonds on the road. */
export enum EnumLvModel {
  Invalid = -1,
  Normal,
  Diamond,
}

export enum EGameState {
  /** The road is laid, all balls rest. */
  WAIT,
  GAME,
  PAUSE,
  /** The player's ball has crashed. */
  GAME_OVER,
}
