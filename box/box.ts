import { consoleLog } from '#engine/seams/log';
import { PageStorage } from '#engine/seams/storage';
import { makeCards } from './cards';
import { fetchAhead } from './fetch-ahead';
import { FramedGame } from './framed-game';
import { type GameName, games } from './games';
import { showPicture } from './pictures';

const LAST_PLAYED = 'box.lastPlayed';

/** The list of games, or one of them. The page's address says which: `#gun-merge`. */
export class Box {
  private readonly storage = new PageStorage(() => localStorage, consoleLog);
  private readonly list = document.getElementById('list')!;
  private readonly cards = document.getElementById('cards')!;
  private game: FramedGame | undefined;
  private readonly title = document.title;
  private cameFromList = false;

  constructor(
    private readonly offered: readonly GameName[],
    /** Length of a test video in seconds. */
    private readonly videoSeconds: number,
  ) {
    // On a wide screen the largest card takes two columns, and so does a second one beside it.
    const columns = offered.length < 3 ? 4 : Math.ceil((offered.length + 3) / 2);
    this.list.style.setProperty('--columns', String(columns));
    // Two quick steps: at the first event the address is already that of the second.
    window.addEventListener('hashchange', ({ newURL }) => this.follow(new URL(newURL).hash));
    this.follow(location.hash);
  }

  playVideo(): void {
    this.game?.playVideo(this.videoSeconds);
  }

  sendTip(text: string): void {
    this.game?.sendTip(text);
  }

  /** Shows what the address says, so that the browser's own way back works too. */
  private follow(hash: string): void {
    const name = this.offered.find((each) => hash === `#${each}`);
    const before = this.game;
    before?.close();
    this.game = undefined;
    this.cameFromList = !this.list.hidden;
    this.list.hidden = name !== undefined;
    document.title = name ? `${games[name].title} · ${this.title}` : this.title;
    if (name) {
      this.game = new FramedGame(name, () => this.leave());
      this.storage.set(LAST_PLAYED, name);
    } else {
      void showPicture(this.list.querySelector('img')!, 'logo');
      this.cards.replaceChildren(...makeCards(this.offered, this.storage.get(LAST_PLAYED)));
      void fetchAhead(this.offered);
      // The keyboard goes on where it was left: the game played last comes first.
      if (before) this.cards.querySelector('a')?.focus();
    }
  }

  private leave(): void {
    if (this.cameFromList) history.back();
    else location.replace('#');
  }
}
