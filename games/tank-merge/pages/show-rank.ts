const STEPS = 5;

/** What shows one of the pictures. */
interface Picture {
  src: string;
}

/** A rank on its badge: the picture and the name of its tier, and the step, which counts down within it. */
export function showRank(lv: number, badge: Picture, name: Picture, step: Picture): void {
  const tier = Math.floor((lv - 1) / STEPS) + 1;
  badge.src = `rank/${tier}`;
  name.src = `rank/name${tier}`;
  step.src = `rank/step${STEPS - ((lv - 1) % STEPS)}`;
}
