/** The sounds that `tools/sound` has rendered. */
type Rendered = typeof import('../../../assets/plant-merge/sound-plant-merge.json');

export type EffectName = keyof Rendered['effects'];

/** What a table names: '0' stands for silence. */
export type Voice = EffectName | '0';
