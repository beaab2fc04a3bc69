/** Where an instrument stands in the sound bank. */
export interface Place {
  readonly program: number;
  readonly bank?: number;
  readonly drums?: boolean;
  /** Milliseconds until a note is heard; the player starts that much earlier. */
  readonly late?: number;
  /** Cents by which the recording is out of tune, taken back. */
  readonly sharp?: number;
  /** The recording moves half a semitone from key to key: only this key sounds as it is written. */
  readonly pivot?: number;
}

const places = {
  // Keys and bars.
  piano: { program: 0 },
  honkyTonk: { program: 3 },
  harpsichord: { program: 6 },
  clavinet: { program: 7 },
  celesta: { program: 8 },
  glockenspiel: { program: 9 },
  musicBox: { program: 10 },
  vibraphone: { program: 11 },
  marimba: { program: 12 },
  xylophone: { program: 13 },
  tubularBells: { program: 14 },
  kalimba: { program: 108 },
  steelDrums: { program: 114 },
  bells: { program: 98 },
  organ: { program: 16 },
  rockOrgan: { program: 18 },
  reedOrgan: { program: 20, late: 25 },
  accordion: { program: 21, late: 52 },
  bandoneon: { program: 23, late: 25 },
  // Plucked.
  nylonGuitar: { program: 24 },
  ukulele: { program: 24, bank: 8, late: 9 },
  jazzGuitar: { program: 26 },
  cleanGuitar: { program: 27 },
  mutedGuitar: { program: 28, late: 9 },
  overdrive: { program: 29 },
  banjo: { program: 105 },
  mandolin: { program: 25, bank: 16 },
  harp: { program: 46 },
  pizzicato: { program: 45, late: 22, sharp: 8 },
  bass: { program: 32, late: 5 },
  pickedBass: { program: 34, late: 22 },
  slapBass: { program: 36 },
  fretless: { program: 35 },
  // Bowed and sung.
  violin: { program: 40, late: 60 },
  cello: { program: 42, late: 50 },
  tremolo: { program: 44, late: 40 },
  strings: { program: 48, late: 60 },
  slowStrings: { program: 49, late: 90 },
  choir: { program: 52, late: 90 },
  oohs: { program: 53, late: 35 },
  // Blown.
  trumpet: { program: 56, late: 15 },
  mutedTrumpet: { program: 59, late: 20 },
  trombone: { program: 57, late: 48 },
  /** The same one from d4 up, where it speaks sooner. */
  highTrombone: { program: 57, late: 33 },
  tuba: { program: 58, late: 20 },
  horns: { program: 60, late: 40 },
  brass: { program: 61, late: 20 },
  baritoneSax: { program: 67, late: 12 },
  oboe: { program: 68, late: 20 },
  bassoon: { program: 70, late: 20 },
  clarinet: { program: 71, late: 22 },
  piccolo: { program: 72, late: 35 },
  flute: { program: 73, late: 40 },
  recorder: { program: 74, late: 22 },
  panFlute: { program: 75, late: 28 },
  whistle: { program: 78, late: 45 },
  ocarina: { program: 79, late: 5 },
  // Electric.
  sine: { program: 80, bank: 8 },
  square: { program: 80 },
  saw: { program: 81 },
  synthBass: { program: 38 },
  squareBass: { program: 39 },
  pad: { program: 89, late: 60 },
  synthBrass: { program: 62 },
  // Struck.
  timpani: { program: 47 },
  woodblock: { program: 115 },
  castanets: { program: 115, bank: 8 },
  taiko: { program: 116, sharp: 17, pivot: 20 },
  gunshot: { program: 127 },
  kit: { program: 0, drums: true },
  roomKit: { program: 8, drums: true },
  powerKit: { program: 16, drums: true },
  electricKit: { program: 24, drums: true },
  danceKit: { program: 25, drums: true },
  jazzKit: { program: 32, drums: true },
  brushKit: { program: 40, drums: true },
  orchestraKit: { program: 48, drums: true },
} as const satisfies Readonly<Record<string, Place>>;

export type Instrument = keyof typeof places;
export const instruments: Readonly<Record<Instrument, Place>> = places;
