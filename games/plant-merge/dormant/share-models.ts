/** Whether a use costs a video: `n` were made today, `a` and `b` are the model's counts. Otherwise it costs a share. */
const models: Readonly<Record<string, (n: number, a: number, b: number) => boolean>> = {
  model1: () => false,
  model2: () => true,
  model3: () => true,
  model4: (n, a) => n < a,
  model5: (n, a, b) => n >= a && n < a + b,
  model6: (n, a) => n < a,
  model7: (n, a) => n >= a,
  model8: (n, a, b) => n < a + b && [1, 4, 7].includes(n),
};

/** These begin again after `a + b` uses. */
const rounds: readonly string[] = ['model4', 'model5'];

export interface Choice {
  readonly name: string;
  readonly advert: string;
  readonly video: boolean;
  /** The uses that count: none when a new round has begun. */
  readonly uses: number;
}

/** What the next use costs, by a text such as "model4,advert,2,1". Nothing comes of a text that is no model. */
export function choose(model: string, usesToday: number): Choice | undefined {
  const [name = '', advert = '', first, second] = model.split(',');
  const costsVideo = models[name];
  if (!costsVideo || second === undefined) return undefined;
  const [a, b] = [Number(first), Number(second)];
  const uses = rounds.includes(name) && usesToday >= a + b ? 0 : usesToday;
  return { name, advert, video: costsVideo(uses, a, b), uses };
}
