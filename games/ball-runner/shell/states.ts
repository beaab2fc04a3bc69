import type { Engine } from '#engine/engine';
import { LoadingView } from './loading-view';
import type { StateHolder } from './state-holder';

export const StateName = {
  Loading: 'touch.LoadingState',
  Login: 'touch.LoginState',
  Game: 'touch.GameState',
} as const;

/** The pictures without which no screen can open, beside the page. */
const ASSETS = ['run-0.json', 'road-0.json'];

/** Balls, trails and grounds of the wardrobe, and the heads of the opponents. They come late. */
export const later = ['shelf-0.json', 'heads-0.json'];

/** What is done on the way to the home screen, beside fetching pictures. */
interface Starting {
  readonly engine: Engine;
  readonly states: StateHolder;
  readonly storageData: { load(): void };
  readonly flow: { init(): void };
}

/** The way from the opened page to the home screen: fetch the pictures, read the record, play. */
export function startStates(game: Starting, done: () => void, failed: (reason: Error) => void): StateHolder {
  const { engine, states, storageData, flow } = game;
  const add = (name: string, onEnter: () => void): void => states.registerState({ getName: () => name, onEnter });
  const load = async (): Promise<void> => {
    const loading = new LoadingView(engine);
    const { missing } = await engine.files.load(ASSETS, (share) => loading.setProgress(share));
    if (missing.length === 0) {
      states.changeState(StateName.Login);
      loading.close();
    } else failed(new Error(`资源加载失败！${missing.join(' ')}`));
  };
  add(StateName.Loading, () => void load());
  add(StateName.Login, () => {
    storageData.load();
    states.changeState(StateName.Game);
  });
  add(StateName.Game, () => {
    flow.init();
    done();
  });
  return states;
}
