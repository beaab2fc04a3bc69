/*
 * Builds a page of buttons for hearing each game's music and effects. Every game gets its own
 * `PageSound`, fed from text already in the page instead of a server. The buttons then drive these
 * players.
 */
import { PageSound } from '#engine/sound/page-sound';
import { MUSIC_RATE, type SoundList } from '#engine/sound/sound-list';

interface Game {
  readonly name: string;
  readonly list: SoundList;
  /** The rendered files by their addresses, as text. */
  readonly files: Readonly<Record<string, string>>;
}
/**
 * Set by the script text that `write.ts` puts before this bundle.
 */
declare const games: readonly Game[];

const log = { note: console.info, error: console.error };

function button(parent: HTMLElement, text: string, press: () => void): void {
  const made = document.createElement('button');
  made.textContent = text;
  made.onclick = press;
  parent.append(made);
}

const all = games.map(({ name, list, files }) => {
  const sound = new PageSound(log, {
    openContext: () => new AudioContext(),
    openMusicDecoder: () => new OfflineAudioContext(1, 1, MUSIC_RATE),
    page: document,
    // A path that isn't among the files, such as 'list', is answered with the sound list itself as
    // JSON.
    fetch: async (path) => (await fetch(`data:;base64,${files[path] ?? btoa(JSON.stringify(list))}`)).arrayBuffer(),
  });
  void sound.load('list');
  return { name, list, sound };
});

for (const { name, list, sound } of all) {
  const section = document.createElement('section');
  const title = document.createElement('h2');
  title.textContent = name;
  section.append(title);
  document.body.append(section);
  for (const [track, { tenseFile }] of Object.entries(list.music)) {
    button(section, `♪ ${track}`, () => {
      // Each game has its own player, so all must stop or two tunes would overlap.
      for (const other of all) other.sound.stopMusic();
      sound.music(track);
    });
    if (tenseFile)
      button(section, 'tense / calm', () => {
        // Flips between 0 and 1.
        sound.tension = 1 - sound.tension;
      });
  }
  button(section, 'stop', () => {
    sound.stopMusic();
    sound.stop();
  });
  section.append(document.createElement('br'));
  // The volume is the inverse of the listed gain: 0.5 gives 2, and no gain gives 1.
  for (const [effect, { gain = 1 }] of Object.entries(list.effects))
    button(section, effect, () => sound.play(effect, { volume: 1 / gain }));
}
