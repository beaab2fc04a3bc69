import type { How, Playing, Sound } from '#engine/sound/sound';

/** So many copies of one sound at a time: fifteen plants may fire at once. */
const MOST = 2;

/** Plays effects that many may ask for at the same moment. Those that are one too many aren't heard. */
export class FewCopies {
  private readonly playing = new Map<string, Playing[]>();

  constructor(private readonly sound: Sound) {}

  play(name: string, how?: How): Playing | undefined {
    const heard = (this.playing.get(name) ?? []).filter(({ over }) => !over);
    const play = heard.length < MOST ? this.sound.play(name, how) : undefined;
    if (play) heard.push(play);
    this.playing.set(name, heard);
    return play;
  }
}
