import { type GameName, games } from './games';
import { showCover, showPicture } from './pictures';
import { fromTemplate } from './template';

/** Cards that are wider for their height than this have a cover of their own. */
const WIDE = 1.35;

/** More than so many stand three to a row on phones. */
const FEW = 7;

/** One card a game. The one played last comes first and is the largest. The others share their rows without a gap. */
export function makeCards(offered: readonly GameName[], last: string | null): HTMLElement[] {
  const order = [...offered].sort((a, b) => Number(b === last) - Number(a === last));
  const across = order.length > FEW ? 3 : 2;
  const left = (order.length - 1) % across;
  return order.map((name, index) => {
    const card = fromTemplate('card');
    card.style.setProperty('--share', String(6 / (index < order.length - left ? across : left)));
    card.setAttribute('href', `#${name}`);
    card.classList.toggle('last', name === last);
    const cover = card.querySelector<HTMLElement>('.cover')!;
    // Its first shape is known once it is on the page.
    new ResizeObserver(([box]) => {
      const { width, height } = box!.contentRect;
      void showCover(cover, width > WIDE * height ? `${name}-wide` : name);
    }).observe(cover);
    const title = card.querySelector('img')!;
    title.alt = games[name].title;
    void showPicture(title, `${name}-name`);
    return card;
  });
}
