/** Shown when the game can't start or go on: plain page elements, since the canvas may be what failed. */
export function saySorry(text = '加载失败，请检查网络后重试'): void {
  document.getElementById('sorry')?.remove();
  const box = document.createElement('div');
  box.id = 'sorry';
  box.style.cssText =
    'position:fixed;inset:0;display:flex;flex-direction:column;gap:24px;align-items:center;justify-content:center;' +
    'background:#2b1747;color:#fff;font:18px sans-serif;text-align:center;padding:24px';
  const words = document.createElement('p');
  words.textContent = text;
  const again = document.createElement('button');
  again.textContent = '重试';
  again.style.cssText =
    'font:bold 20px sans-serif;color:#fff;background:#5ac92f;border:3px solid #3b1a36;border-radius:16px;padding:14px 44px';
  again.addEventListener('click', () => location.reload());
  box.append(words, again);
  document.body.append(box);
}
