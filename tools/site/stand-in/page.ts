import { tellFrames } from '#engine/browser/frames';

// Stands on the page of a game that isn't written yet, and in the tests of the start pages.
document.body.insertAdjacentHTML(
  'beforeend',
  // Without one the page would wait for its game.
  '<canvas hidden></canvas><p style="margin:45vh 0;color:#fff6dc;font:26px KuaiLe;text-align:center">这个游戏还在路上</p>',
);
document.body.dataset.game = 'stand-in';
tellFrames();
