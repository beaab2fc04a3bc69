import { addressOf } from '../files/address';
import { fetchFile } from '../files/fetch-file';
import type { Log } from '../seams/log';
import { EffectsPlayer } from './effects-player';
import { Mixer } from './mixer';
import { MusicPlayer } from './music-player';
import type { How, Playing, Sound } from './sound';
import { MUSIC_RATE, type SoundList, type Track } from './sound-list';
import { type Page, Speaker } from './speaker';

/** What sound needs of its page. */
export interface Surroundings {
  readonly openContext: () => AudioContext;
  /** Unpacks music at its own rate; that of a speaker would take twice the room. */
  readonly openMusicDecoder: () => BaseAudioContext;
  readonly page: Page;
  readonly fetch: (path: string) => Promise<ArrayBuffer>;
}

const fromBrowser = (): Surroundings => ({
  openContext: () => new AudioContext({ latencyHint: 'interactive' }),
  openMusicDecoder: () => new OfflineAudioContext(1, 1, MUSIC_RATE),
  page: document,
  fetch: async (path) => {
    // Lists name their files with a stamp, for pages that know of none.
    const [name = path] = path.split('?');
    // No caller waits for sounds, and none would ask for them again.
    const { buffer } = await fetchFile(addressOf(name) === name ? path : name, { patience: Number.POSITIVE_INFINITY });
    return buffer;
  },
});

/** Sound of a web page: rendered files, played by the browser. */
export class PageSound implements Sound {
  effectsOn = true;
  private readonly fetch: Surroundings['fetch'];
  private readonly openMusicDecoder: Surroundings['openMusicDecoder'];
  private readonly speaker: Speaker;
  private ownMixer: Mixer | undefined;
  /** Everything of which the log has heard. */
  private readonly told = new Set<string>();
  /** Files as they came: unpacked they take twenty times the room. */
  private readonly fetched = new Map<string, Promise<ArrayBuffer>>();
  /** What is heard now, and at most one track besides. */
  private readonly decoded = new Map<string, Promise<AudioBuffer | undefined>>();
  private folder = '';
  /** All music that is known; nothing until the first list has come. */
  private tracks: SoundList['music'] | undefined;
  /** One for each list. */
  private readonly effects: EffectsPlayer[] = [];
  private player: MusicPlayer | undefined;
  /** The track that the game asks for, heard or not. */
  private wanted: string | undefined;
  /** In how many seconds the wanted track comes up. */
  private rise = 0;
  /** How often each track has begun: it begins with another order of its sections each time. */
  private readonly begun = new Map<string, number>();
  private paused = false;
  private musicSwitch = true;
  private share = 0;

  constructor(
    private readonly log: Log,
    { openContext, openMusicDecoder, page, fetch }: Surroundings = fromBrowser(),
  ) {
    this.fetch = fetch;
    this.openMusicDecoder = openMusicDecoder;
    this.speaker = new Speaker(openContext, page);
  }

  async load(path: string): Promise<void> {
    this.folder = path.slice(0, path.lastIndexOf('/') + 1);
    let list: SoundList;
    try {
      list = JSON.parse(new TextDecoder().decode(await this.fetch(path)));
    } catch (error) {
      this.log.error('There is no sound', error);
      return;
    }
    this.tracks = { ...this.tracks, ...list.music };
    void this.followMusic();
    const buffer = await this.decode(list.effectsFile, () => this.speaker.context);
    if (buffer) this.effects.push(new EffectsPlayer(this.speaker.context, list.effects, buffer, this.mixer.effects));
  }

  get muted(): boolean {
    return this.speaker.muted;
  }

  set muted(muted: boolean) {
    this.speaker.muted = muted;
  }

  play(name: string, how: How = {}): Playing | undefined {
    if (this.effects.length === 0) return undefined;
    const player = this.effects.find((each) => each.effect(name));
    if (!player) this.missing(name);
    if (!player || !this.effectsOn || !this.speaker.awake) return undefined;
    const { solo, takes } = player.effect(name)!;
    if (solo) this.mixer.makeRoom(takes[0]![1]);
    return player.play(name, how);
  }

  stop(name?: string): void {
    for (const player of this.effects) player.stop(name);
  }

  get musicOn(): boolean {
    return this.musicSwitch;
  }

  set musicOn(on: boolean) {
    this.musicSwitch = on;
    void this.followMusic();
  }

  music(name: string, rise = 0): void {
    this.stopMusic();
    this.rise = rise;
    this.wanted = name;
    this.paused = false;
    void this.followMusic();
  }

  stopMusic(): void {
    this.player?.pause();
    this.player = undefined;
    this.wanted = undefined;
  }

  pauseMusic(): void {
    this.paused = true;
    void this.followMusic();
  }

  resumeMusic(): void {
    this.paused = false;
    void this.followMusic();
  }

  get tension(): number {
    return this.share;
  }

  set tension(share: number) {
    this.share = share;
    if (this.player) this.player.tension = share;
    void this.followTension();
  }

  private get mixer(): Mixer {
    this.ownMixer ??= new Mixer(this.speaker.context);
    return this.ownMixer;
  }

  /** Does with the music what the game and the player's switch want. */
  private async followMusic(): Promise<void> {
    if (!this.musicSwitch || this.paused) this.player?.pause();
    else if (this.player) this.player.play();
    else if (this.wanted !== undefined && this.tracks) await this.begin(this.wanted, this.tracks[this.wanted]);
  }

  private async begin(name: string, track: Track | undefined): Promise<void> {
    if (!track) {
      this.missing(name);
      return;
    }
    for (const file of this.decoded.keys()) if (file !== track.file) this.decoded.delete(file);
    const [buffer] = await Promise.all([this.decode(track.file), this.speaker.woken]);
    // Much may have changed meanwhile.
    if (!buffer || this.wanted !== name || this.player) return;
    const order = this.begun.get(name) ?? 0;
    this.begun.set(name, order + 1);
    this.player = new MusicPlayer(this.speaker.context, track, buffer, this.mixer.music, this.share, order);
    if (this.rise > 0) this.player.rise(this.rise);
    await Promise.all([this.followMusic(), this.followTension()]);
  }

  /** The second layer is there only while it is wanted. */
  private async followTension(): Promise<void> {
    const { player } = this;
    const file = this.wanted === undefined ? undefined : this.tracks?.[this.wanted]?.tenseFile;
    if (!player || !file) return;
    if (this.share === 0) {
      player.removeTense();
      this.decoded.delete(file);
      return;
    }
    if (player.hasTense) return;
    const buffer = await this.decode(file);
    if (buffer && this.player === player && this.share > 0 && !player.hasTense) player.addTense(buffer);
  }

  /** Each file comes once. One that could not be had is tried again when it is next wanted. */
  private decode(file: string, decoder = this.openMusicDecoder): Promise<AudioBuffer | undefined> {
    const known = this.decoded.get(file);
    if (known) return known;
    const packed = this.fetched.get(file) ?? this.fetch(this.folder + file);
    this.fetched.set(file, packed);
    const coming = packed
      // The browser takes away what it unpacks.
      .then((bytes) => decoder().decodeAudioData(bytes.slice(0)))
      .catch((error) => {
        this.decoded.delete(file);
        this.fetched.delete(file);
        this.missing(file, error);
        return undefined;
      });
    this.decoded.set(file, coming);
    return coming;
  }

  private missing(what: string, cause?: unknown): void {
    if (this.told.has(what)) return;
    this.told.add(what);
    this.log.error(`The sound ${what} is missing`, cause);
  }
}
