// Reads which scripts the tank game is made of and runs them one after another. The last one starts the game.
import { tryAgain } from '#engine/browser/try-again';
import { persist } from '#engine/files/persist';
import { receive } from '#engine/files/receive';

interface Manifest {
  initial: string[];
  game: string[];
}

function loadSingleScript(path: string): Promise<void> {
  const script = document.createElement('script');
  script.type = 'module';
  script.async = false;
  script.src = path;
  document.body.append(script);
  return new Promise<void>((done, failed) => {
    script.onload = () => done();
    script.onerror = () => failed(new Error(`${path} could not be loaded`));
  }).then(() => script.remove());
}

async function loadScript(list: string[]): Promise<void> {
  for (const path of list) await loadSingleScript(path);
}

async function start(): Promise<void> {
  // A new address each time, so that no cache answers with the scripts of an older version.
  const manifest = await persist(() => receive(`./manifest.json?v=${Math.random()}`, 'default'));
  const { initial, game }: Manifest = JSON.parse(new TextDecoder().decode(manifest));
  await loadScript([...initial, ...game]);
}

start().catch((error) => {
  console.error(error);
  tryAgain();
});
