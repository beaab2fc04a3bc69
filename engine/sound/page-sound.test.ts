/*
 * Drives PageSound through its public calls, with network, page and browser audio replaced by
 * fakes that are handed in as its surroundings. open builds a fresh set for each test and loads
 * the list; a test then touches or hides the page, moves audio.currentTime by hand, and waits with
 * settle where music must first be decoded. What was asked of the speaker is read from the sources
 * that the fake audio collects, each with its start time and its offset in the file.
 */
import { expect, test, vi } from 'vitest';
import { FakeAudio, type FakeSource } from './fake-audio';
import { PageSound } from './page-sound';
import type { SoundList } from './sound-list';

/**
 * The two orders of theme tell a first start from a second: one opens with a at 0.1, the other
 * with b at 0.1 + 8.
 */
const list: SoundList = {
  effectsFile: 'effects.mp3',
  effects: {
    coin: { takes: [[1, 0.5]], climb: [0, 12, 24] },
    hit: { takes: [[5, 0.1]], apart: [0.1, 0.2] },
    shot: {
      takes: [
        [2, 0.1],
        [3, 0.1],
        [4, 0.1],
      ],
    },
  },
  music: {
    theme: {
      file: 'theme.mp3',
      tenseFile: 'tense.mp3',
      start: 0.1,
      seconds: 20,
      sections: [
        { name: 'a', at: 0 },
        { name: 'b', at: 8 },
      ],
      orders: [['a', 'b'], ['b']],
    },
    calm: { file: 'calm.mp3', start: 0, seconds: 20, sections: [{ name: 'a', at: 0 }], orders: [['a']] },
  },
};

class Page extends EventTarget {
  hidden = false;

  touch(): void {
    this.dispatchEvent(new Event('pointerup'));
  }

  show(shown: boolean): void {
    // Set before the event goes out, so that a listener that reads it sees the new state.
    this.hidden = !shown;
    this.dispatchEvent(new Event('visibilitychange'));
  }
}

async function open() {
  const audio = new FakeAudio();
  const page = new Page();
  const errors: string[] = [];
  const fetched: string[] = [];
  const sound = new PageSound(
    { note: () => {}, error: (text) => errors.push(text) },
    {
      openContext: () => audio as unknown as AudioContext,
      // The same fake as the speaker, so a spy on its decodeAudioData counts music too.
      openMusicDecoder: () => audio as unknown as AudioContext,
      page,
      fetch: async (path) => {
        fetched.push(path);
        if (path === 'game/gone.mp3') throw new Error('404');
        // A file's bytes are its own path. The fake decoder makes them the buffer's name, by which
        // from tells sources apart.
        return new TextEncoder().encode(path === 'game/list.json' ? JSON.stringify(list) : path).buffer;
      },
    },
  );
  // A timer fires only after pending promise callbacks have run, so one wait covers fetching,
  // decoding and beginning a track.
  const settle = (): Promise<void> => new Promise((done) => setTimeout(done));
  const from = (file: string): FakeSource[] => audio.sources.filter(({ buffer }) => buffer?.name === `game/${file}`);
  await sound.load('game/list.json');
  return {
    audio,
    page,
    errors,
    fetched,
    sound,
    settle,
    effects: () => from('effects.mp3'),
    theme: () => from('theme.mp3'),
    from,
  };
}

test('is silent until the first touch; music asked for before it begins then', async () => {
  const { audio, page, sound, settle, theme } = await open();
  sound.music('theme');
  await settle();
  expect([sound.play('coin'), theme().length, audio.state]).toEqual([undefined, 0, 'suspended']);
  page.touch();
  expect(sound.play('coin')).toBeDefined();
  await settle();
  // play leaves 0.03 seconds before the first stretch, and the source is read from 0.02 before the
  // section, the length of EARLY.
  expect([audio.state, theme()[0]!.started]).toEqual(['running', { time: 0.03, from: 0.1 - 0.02 }]);
});

test('music begins without a touch where the browser has woken the speaker, also after the page was away', async () => {
  const { audio, page, sound, settle, theme } = await open();
  sound.music('theme');
  audio.state = 'running';
  audio.onstatechange();
  await settle();
  expect(theme()[0]!.started).toBeDefined();
  page.show(false);
  page.show(true);
  expect(audio.state).toBe('running');
});

test('effects and music have switches of their own', async () => {
  const { page, sound, settle, theme } = await open();
  page.touch();
  sound.effectsOn = false;
  sound.music('theme');
  await settle();
  expect([sound.play('coin'), theme().length > 0]).toEqual([undefined, true]);
  sound.effectsOn = true;
  sound.musicOn = false;
  expect([sound.play('coin') !== undefined, theme().every(({ ended }) => ended)]).toEqual([true, true]);
});

test('music that was off goes on where it stopped; asked for anew, it begins with its next order', async () => {
  const { audio, page, sound, settle, theme } = await open();
  page.touch();
  sound.music('theme');
  await settle();
  // The track began at 0.03, so 10 seconds of its 20 have passed: 2 of them in section b, with 10
  // left.
  audio.currentTime = 10.03;
  sound.pauseMusic();
  const before = theme().length;
  audio.currentTime = 100;
  sound.resumeMusic();
  // The rest sounds from 100.03 to 110.03. That end lies within the 15 seconds handed out ahead,
  // so the next stretch is there without waiting for the timer.
  const [rest, next] = theme().slice(before);
  expect(rest!.started!.from).toBeCloseTo(0.1 + 10 - 0.02);
  // The second order has only the second section.
  expect([next!.started!.from, next!.started!.time]).toEqual([expect.closeTo(8.08), expect.closeTo(110.03)]);
  const count = theme().length;
  sound.music('theme');
  await settle();
  // begun counts this as the second start, so the new player takes order 1 and opens with b.
  expect(theme()[count]!.started!.from).toBeCloseTo(8.08);
});

test('sleeps while the page is hidden and while an advert plays', async () => {
  const { audio, page, sound } = await open();
  page.touch();
  page.show(false);
  expect([audio.state, sound.play('coin')]).toEqual(['suspended', undefined]);
  // The two reasons for silence overlap here: the end of one must not wake the speaker while the
  // other lasts.
  sound.muted = true;
  page.show(true);
  expect([audio.state, sound.play('coin')]).toEqual(['suspended', undefined]);
  sound.muted = false;
  expect([audio.state, sound.play('coin') !== undefined]).toEqual(['running', true]);
});

test('a missing sound is silence and one line in the log', async () => {
  const { page, sound, settle, errors } = await open();
  page.touch();
  sound.play('ghost');
  sound.play('ghost');
  sound.music('lost');
  await settle();
  expect([errors, sound.play('coin') !== undefined]).toEqual([
    ['The sound ghost is missing', 'The sound lost is missing'],
    true,
  ]);
  // load logs a failed list itself and doesn't reject.
  await sound.load('game/gone.mp3');
  expect(errors).toHaveLength(3);
});

test('the layer for tense moments joins in time', async () => {
  const { audio, page, sound, settle, theme, from } = await open();
  page.touch();
  sound.music('theme');
  await settle();
  // The layer joins 0.05 seconds later, at 3.08, which is 3.08 - 0.03 = 3.05 seconds into the
  // track.
  audio.currentTime = 3.03;
  sound.tension = 1;
  await settle();
  // Both layers are cut and handed out anew at 3.08. The filter leaves the first source, at 0.03,
  // and its successor; the last is the one to match.
  expect(from('tense.mp3')[0]!.started).toEqual(
    theme()
      .filter(({ started }) => started!.time < 4)
      .at(-1)!.started,
  );
  expect(from('tense.mp3')[0]!.started!.from).toBeCloseTo(0.1 + 3.05 - 0.02);
});

test('what is heard no more is let go, and comes back without another request', async () => {
  const { audio, page, sound, settle, fetched } = await open();
  page.touch();
  const decode = vi.spyOn(audio, 'decodeAudioData');
  for (const name of ['theme', 'calm', 'theme']) {
    sound.music(name);
    for (const share of [1, 0, 1]) {
      sound.tension = share;
      await settle();
    }
  }
  const files = ['theme', 'tense', 'calm'].map((name) => `game/${name}.mp3`);
  // The first two requests were the list and the effects.
  expect(fetched.slice(2).sort()).toEqual(files.sort());
  // A change of track drops other unpacked files, so theme is decoded twice and calm once. A share
  // of 0 drops tense, so it is decoded twice in each theme round: 2 + 1 + 4.
  expect(decode).toHaveBeenCalledTimes(7);
});

test('a row of coins climbs, and shots are never the same twice running', async () => {
  const { audio, page, sound, effects } = await open();
  page.touch();
  for (let i = 0; i < 5; i++) {
    audio.currentTime += 0.1;
    sound.play('coin');
    // A second one in the same moment would only be louder.
    expect(sound.play('coin')).toBeUndefined();
  }
  audio.currentTime += 5;
  sound.play('coin');
  // Twelve semitones double the rate. After 24 the row goes on at 12, not 0; only the pause of 5
  // seconds brings back 0.
  expect(effects().map(({ playbackRate }) => (playbackRate as { value: number }).value)).toEqual([1, 2, 4, 2, 4, 1]);
  for (let i = 0; i < 50; i++) {
    audio.currentTime += 1;
    sound.play('shot');
  }
  // Leaves out the six coins; refused plays have made no source.
  const takes = effects()
    .slice(6)
    .map(({ started }) => started!.from);
  expect(takes.some((take, i) => take === takes[i - 1])).toBe(false);
  expect(new Set(takes).size).toBe(3);
});

test('hits that rain down keep uneven distances', async () => {
  const { audio, page, sound } = await open();
  page.touch();
  const heard: number[] = [];
  for (; audio.currentTime < 20; audio.currentTime += 0.01) if (sound.play('hit')) heard.push(audio.currentTime);
  const gaps = heard.slice(1).map((time, i) => Math.round(100 * (time - heard[i]!)));
  // Gaps are in hundredths. A distance of up to 0.2 may end between two steps of the clock, hence
  // 21.
  expect([Math.min(...gaps) >= 10, Math.max(...gaps) <= 21, new Set(gaps).size > 5]).toEqual([true, true, true]);
});
