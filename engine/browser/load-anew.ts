import { persist } from '../files/persist';
import { receive } from '../files/receive';

/** Loads the page anew once it can be had: without a line the browser would put one of its own in its place. */
export async function loadAnew(): Promise<void> {
  await persist(() => receive(location.href, 'reload'));
  location.reload();
}
