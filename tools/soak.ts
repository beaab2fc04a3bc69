// An hour of play by a small child in each whole-game test, a few minutes of which run with all tests:
// npm run soak [game] [minutes] [seed]. Another seed brings other children.
import { spawnSync } from 'node:child_process';
import { gameNames } from '../box/games';

const [only, minutes = '60', seed = '0'] = process.argv.slice(2);
const files = gameNames.filter((name) => !only || name === only).map((name) => `games/${name}/${name}.test.ts`);
const { status } = spawnSync(`npx vitest run --testTimeout=0 ${files.join(' ')}`, {
  shell: true,
  stdio: 'inherit',
  env: { ...process.env, SOAK_MINUTES: minutes, SOAK_SEED: seed },
});
process.exitCode = status ?? 1;
