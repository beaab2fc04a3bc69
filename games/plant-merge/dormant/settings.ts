import type { Log } from '#engine/seams/log';
import type { Storage } from '#engine/seams/storage';
import type { Sound } from '#engine/sound/sound';

const KEY = 'setting';

type Values = Record<string, unknown>;

/** Nothing where there is none, or where a careless caller has stored that. */
export function storedText(storage: Storage, key: string): string | undefined {
  const text = storage.get(key);
  return text === null || text === 'undefined' ? undefined : text;
}

/** Switches by name. They last as long as the page, unless they are saved. */
export class Settings {
  constructor(
    private readonly storage: Storage,
    private readonly log: Log,
    private values: Values = {},
  ) {}

  getSetting(key: string): unknown {
    return this.values[key];
  }

  setSetting(key: string, value: unknown): void {
    this.values[key] = value;
  }

  init(): void {
    this.loadSetting();
  }

  loadSetting(): void {
    const text = storedText(this.storage, KEY);
    this.log.note(` >>>= load setting: ${text}`);
    try {
      this.values = text ? (Object(JSON.parse(text)) as Values) : { music_mute: 0, sound_mute: 0, vibrate: 0 };
    } catch (error) {
      this.log.error('XXXX load setting error: ', error);
    }
  }

  saveSetting(): void {
    const text = JSON.stringify(this.values);
    this.log.note(` >>>= save setting: ${text}`);
    this.storage.set(KEY, text);
  }
}

/** Those of the sound, as the player's button has left them. */
export const soundSwitches = (sound: Sound): Values => ({
  get music_mute() {
    return !sound.musicOn;
  },
  set music_mute(mute: unknown) {
    sound.musicOn = !mute;
  },
  get sound_mute() {
    return !sound.effectsOn;
  },
  set sound_mute(mute: unknown) {
    sound.effectsOn = !mute;
  },
});

/** Writes texts that follow each other as one line, and everything else on lines of its own. */
export function logLines(values: readonly unknown[]): string[] {
  const lines: string[] = [];
  let text = '';
  for (const value of values) {
    if (typeof value === 'string') text += value;
    else {
      if (text) lines.push(text);
      lines.push(String(value));
      text = '';
    }
  }
  return (text ? [...lines, text] : lines).map((line) => `[Log]> ${line}`);
}
