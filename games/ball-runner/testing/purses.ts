import type { Money } from '#kit/testing/shown';
import type { BallRunner } from '../ball-runner';
import { formatNumber } from '../shell/number-texts';

/** An award is paid when the player takes it from its dialog. */
export const purses = ({ storageData }: BallRunner): Money[] => [
  { icon: /diamond/, has: () => storageData.diamond, text: (change) => formatNumber(Math.abs(change)) },
];
