/** Parts of a kind by their names, in drawing order. A part without a look of its own stays empty. */
const nodes =
  <const N extends object>(look: N) =>
  <const I extends readonly string[]>(...ids: I) =>
    // The compiler needs each name where it stands.
    ids.map((id) => ({ ...look, id })) as { [K in keyof I]: N & { readonly id: I[K] } };

export const pictures = nodes({ k: 'img' });
export const texts = nodes({ k: 'txt', size: 28 });
export const groups = nodes({ k: 'grp' });
export const buttons = nodes({ k: 'btn' });
export const lists = nodes({ k: 'list', pitch: 100 });

/** Parts that stay hidden until something stands behind them. */
export const later = {
  pictures: nodes({ k: 'img', hidden: true }),
  texts: nodes({ k: 'txt', size: 28, hidden: true }),
  groups: nodes({ k: 'grp', hidden: true }),
  buttons: nodes({ k: 'btn', hidden: true }),
} as const;
