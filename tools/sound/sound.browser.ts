/*
 * Plays a game's finished files through the engine's own players in a browser page and measures
 * the samples that come out. The players are bundled into one script and have to be in the page
 * before anything is evaluated there. Effects are checked for a late start, then each piece of
 * music for the joint between its end and its beginning.
 */
import { readFile } from 'node:fs/promises';
import { build } from 'esbuild';
import { expect, test } from 'vitest';
import type { EffectsPlayer } from '#engine/sound/effects-player';
import type { MusicPlayer } from '#engine/sound/music-player';
import { MUSIC_RATE } from '#engine/sound/sound-list';
import { openPage } from '#tools/browser/open-page';
import { games } from './games';
import { assetOf, readList } from './kit/shelf';

/** The engine's players, as the page has them. */
declare const sound: { EffectsPlayer: typeof EffectsPlayer; MusicPlayer: typeof MusicPlayer };

async function players(): Promise<string> {
  const contents = `export * from '#engine/sound/effects-player'; export * from '#engine/sound/music-player'`;
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: import.meta.dirname },
    bundle: true,
    format: 'iife',
    globalName: 'sound',
    write: false,
  });
  return outputFiles[0]!.text;
}

/** A file of the game as an address that needs no server. */
async function address(game: string, file: string): Promise<string> {
  const bytes = await readFile(assetOf(game, file));
  return `data:audio/mpeg;base64,${bytes.toString('base64')}`;
}

test.each(Object.keys(games))('a browser plays the files of %s', async (game) => {
  const list = readList(game);
  const page = await openPage('credits.txt');
  await page.addScriptTag({ content: await players() });

  const starts = await page.evaluate(
    async ({ effects, url }) => {
      // Room for 0.4 s in mono. An offline context renders only once, so each effect gets a fresh
      // one.
      const offline = (): OfflineAudioContext => new OfflineAudioContext(1, 48000 * 0.4, 48000);
      const buffer = await offline().decodeAudioData(await (await fetch(url)).arrayBuffer());
      const results: Record<string, number> = {};
      for (const name of Object.keys(effects)) {
        const context = offline();
        new sound.EffectsPlayer(context, effects, buffer, context.destination).play(name, {});
        const heard = (await context.startRendering()).getChannelData(0);
        const peak = heard.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
        // The start is the first sample above 3% of the peak, and 48 samples make a millisecond:
        // sample 480 means 10 ms. A nearly silent effect counts as infinitely late and so fails
        // the limit below.
        results[name] = peak < 0.02 ? Number.POSITIVE_INFINITY : heard.findIndex((v) => Math.abs(v) > peak * 0.03) / 48;
      }
      return results;
    },
    { effects: list.effects, url: await address(game, list.effectsFile) },
  );
  // Milliseconds from the call to the first thing that is heard.
  expect(Object.entries(starts).filter(([, ms]) => ms > 15)).toEqual([]);

  for (const [name, track] of Object.entries(list.music)) {
    const { sections } = track;
    const last = sections.at(-1)!;
    // With only the last and the first section in the order, the joint comes after one section
    // instead of a whole piece. Eight bars of four beats at tempo 118 take about 16.3 s.
    const orders = [[last.name, sections[0]!.name]];
    const seam = await page.evaluate(
      async ({ track, url, at, rate }) => {
        const context = new OfflineAudioContext(1, 48000 * (at + 2), 48000);
        // decodeAudioData resamples to the rate of its context, so this one exists only to keep
        // the music at MUSIC_RATE.
        const decoder = new OfflineAudioContext(1, 1, rate);
        const buffer = await decoder.decodeAudioData(await (await fetch(url)).arrayBuffer());
        new sound.MusicPlayer(context, track, buffer, context.destination).play();
        const heard = (await context.startRendering()).getChannelData(0);
        /** The hardest step between two samples, and the loudness, from one second to another. */
        const look = (from: number, to: number) => {
          let step = 0;
          let energy = 0;
          for (let i = Math.round(from * 48000); i < to * 48000; i++) {
            step = Math.max(step, Math.abs(heard[i]! - heard[i - 1]!));
            energy += heard[i]! ** 2;
          }
          return { step, level: Math.sqrt(energy / (to - from) / 48000) };
        };
        // The joint is a tenth of a second, compared with what surrounds it. The last section has
        // to be longer than two seconds, or the first window would start before the recording.
        return { joint: look(at, at + 0.1), before: look(at - 2, at), after: look(at + 0.1, at + 1.9) };
      },
      {
        track: { ...track, orders },
        url: await address(game, track.file),
        at: track.seconds - last.at + 0.03 - 0.02,
        rate: MUSIC_RATE,
      },
    );
    // Where the end meets the beginning there is neither a click nor a hole.
    expect(seam.joint.step, name).toBeLessThan(1.2 * Math.max(seam.before.step, seam.after.step));
    // A hole means less than a tenth of the loudness that follows.
    expect(seam.joint.level, name).toBeGreaterThan(0.1 * seam.after.level);
  }
});
