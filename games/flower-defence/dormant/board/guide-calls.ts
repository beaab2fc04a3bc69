import type { GuideMgr } from '../../rules/lessons/guide-mgr';
import type { GuideStep } from '../../shell/events';

type Parts = [
  id: number,
  type: GuideStep['type'],
  param: GuideStep['param'],
  text?: string,
  callBack?: GuideStep['callBack'],
];

/** Lessons as outside callers write them. */
export const guideCalls = (guide: GuideMgr) => ({
  get step(): number {
    return guide.curStep;
  },
  /** Not one of the first four: its caller sends it. */
  createSingleStep: (...[id, type, param, text, callBack]: Parts) =>
    ({ id, type, param, ...(text && { text }), ...(callBack && { callBack }) }) as GuideStep,
  createStep(...parts: Parts): GuideStep {
    const step = this.createSingleStep(...parts);
    guide.createStep(step);
    return step;
  },
});
