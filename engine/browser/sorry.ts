import { tellFrames } from './frames';
import { loadAnew } from './load-anew';

/** The game can't start, or go on. */
export const saySorry = (): void => say('加载失败，请检查网络后重试');

/** It would be the same on any line: the browser has no means to draw it. */
export const sayCannotShow = (): void => say('无法显示游戏，请更换浏览器后重试');

/** Plain page elements, since the canvas may be what failed. */
function say(text: string): void {
  takeBackSorry();
  const box = document.createElement('div');
  box.id = 'sorry';
  box.style.cssText =
    'position:fixed;inset:0;display:flex;flex-direction:column;gap:24px;align-items:center;justify-content:center;' +
    'background:#2b1747;color:#fff;font:24px KuaiLe,sans-serif;text-align:center;word-break:keep-all;padding:24px';
  const words = document.createElement('p');
  words.textContent = text;
  const again = document.createElement('button');
  again.textContent = '重试';
  again.style.cssText =
    'font:inherit;color:#fff;text-shadow:0 2px #2a6e10;background:linear-gradient(#7be04a,#3da51c);' +
    'border:4px solid #3b1a36;border-radius:20px;padding:14px 48px 16px;box-shadow:0 5px #1b0b35';
  again.addEventListener('click', () => {
    again.style.visibility = 'hidden';
    loadAnew().catch(() => {
      again.style.visibility = '';
    });
  });
  box.append(words, again);
  document.body.append(box);
  tellFrames();
}

/** It has come after all. */
export const takeBackSorry = (): void => document.getElementById('sorry')?.remove();
