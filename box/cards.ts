import { addressOf } from '#engine/files/address';
import { type GameName, games } from './games';
import { fromTemplate } from './template';

/** One card a game. The one played last comes first and is the largest. */
export function makeCards(offered: readonly GameName[], last: string | null): HTMLElement[] {
  const order = [...offered].sort((a, b) => Number(b === last) - Number(a === last));
  return order.map((name) => {
    const card = fromTemplate('card');
    card.setAttribute('href', `#${name}`);
    card.classList.toggle('last', name === last);
    // The style sheet chooses between the two by the card's shape.
    card.style.setProperty('--cover', `url(${addressOf(`box/${name}.webp`)})`);
    card.style.setProperty('--wide-cover', `url(${addressOf(`box/${name}-wide.webp`)})`);
    const title = card.querySelector('img')!;
    title.src = addressOf(`box/${name}-name.webp`);
    title.alt = games[name].title;
    return card;
  });
}
