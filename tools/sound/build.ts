/** Renders the sounds that changed since the last time: `npx tsx tools/sound/build.ts [game]`. */
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import type { SoundList } from '#engine/sound/sound-list';
import { games } from './games';
import { type Job, staleJobs } from './jobs';
import { readList, writeList } from './kit/shelf';

const [asked] = process.argv.slice(2);
if (asked && !games[asked]) throw new Error(`no such game: ${asked}. There are ${Object.keys(games).join(', ')}`);

const stale = (asked ? [asked] : Object.keys(games)).flatMap(staleJobs);

/** Each job gets a process of its own, since rendering keeps a core busy. A faulty sound comes back as nothing. */
const render = ({ game, name = '' }: Job): Promise<Partial<SoundList> | undefined> =>
  new Promise((done) => {
    let rendered: Partial<SoundList> | undefined;
    fork(new URL('render.ts', import.meta.url), [game, name])
      .on('message', (message: Partial<SoundList>) => {
        rendered = message;
      })
      .on('exit', () => done(rendered));
  });

async function work(): Promise<void> {
  for (let job = stale.shift(); job; job = stale.shift()) {
    const rendered = await render(job);
    if (!rendered) {
      process.exitCode = 1;
      continue;
    }
    // Written after each job, so that a build that is stopped loses little.
    const list = readList(job.game);
    writeList(job.game, { ...list, ...rendered, music: { ...list.music, ...rendered.music } });
  }
}

await Promise.all(Array.from({ length: Math.min(availableParallelism(), stale.length) }, work));
if (process.exitCode) console.error('Files with a fault, marked ! above, were not written.');
