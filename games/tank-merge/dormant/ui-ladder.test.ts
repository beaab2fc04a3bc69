import { Container } from 'pixi.js';
import { expect, it } from 'vitest';
import type { Screens } from '#engine/screens/screens';
import { MemoryStorage } from '#engine/seams/storage';
import { openedPage } from '../testing/opened-page';
import { progress } from '../testing/page-states';
import { type OpenDataView, UILadder } from './ui-ladder';

async function ladder(view?: OpenDataView) {
  const { engine, game, page } = await openedPage({ storage: new MemoryStorage(progress) });
  const { Screens: screens } = page.classes as { Screens: Screens };
  const heard: unknown[] = [];
  const opened = new UILadder(
    { engine, game, screens },
    {
      getODC: () => view,
      setLadderData: async (entries) => void heard.push(entries),
      Share: (tag) => heard.push(tag),
    },
  );
  opened.AddUI();
  opened.UpDataView();
  engine.drive.step(30);
  return { engine, heard, opened };
}

it('tells the host what to draw', async () => {
  const commands: unknown[] = [];
  const create = (width: number): Container => new Container({ label: `friends${width}` });
  const { engine, heard, opened } = await ladder({ create, postMessage: ({ command }) => commands.push(command) });
  // The constructor passes the stage's width to create, here 750, and adds the result to the
  // panel.
  expect(opened.parts.gLadderView.children.at(-1)?.label).toBe('friends750');
  engine.drive.tap('btnLadderClose');
  engine.drive.step(5);
  // The first two commands come from the constructor, the next two from UpDataView, and the last
  // from the close button.
  expect(commands).toEqual(['loadRes', 'refreshLadder', 'refreshLadder', 'open', 'close']);
  expect(heard).toEqual([{ ladder1: '8' }, { ladder1: '8' }]);
});

it('shares and closes where nobody knows the friends', async () => {
  const { engine, heard, opened } = await ladder();
  engine.drive.tap('btnShare');
  engine.drive.step(20);
  engine.drive.tap('btnLadderClose');
  engine.drive.step(5);
  // Without a view UpDataView returns before its upload, so the constructor's is the only one.
  expect([heard, opened.isOpen]).toEqual([[{ ladder1: '8' }, '排行榜'], false]);
});
