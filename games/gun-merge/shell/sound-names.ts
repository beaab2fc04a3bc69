/** The sounds that `tools/sound` has rendered. */
type Rendered = typeof import('../../../assets/gun-merge/sound-gun-merge.json');

export type EffectName = keyof Rendered['effects'];
export type TrackName = keyof Rendered['music'];
