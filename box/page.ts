import { Box } from './box';
import type { GameName } from './games';
import { showLetters } from './pictures';

/** The build sets it: the games that are there. */
declare const OFFERED: readonly GameName[];

declare global {
  interface Window {
    /** For the console: shows a line of text in the running game, as hosts may do at any time. */
    sendTip?: (text: string) => void;
  }
}

const seconds = Number(new URLSearchParams(location.search).get('video') ?? 5);
const box = new Box(OFFERED, seconds);
void showLetters('ZCOOL KuaiLe', 'kuaile');
void showLetters('Toybox', 'toybox');
window.showAD = () => box.playVideo();
window.sendTip = (text) => box.sendTip(text);
