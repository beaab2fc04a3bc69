// The outer page's frame with the tank game in it.
import { FramedPage } from '#engine/browser/framed-page';
import { saySorry, takeBackSorry } from '#engine/browser/sorry';

const frame = document.getElementById('gameiframe') as HTMLIFrameElement;
// On a slow line it may come after all.
frame.addEventListener('drawn', takeBackSorry);
void new FramedPage(frame, 'gameIndex3.html', saySorry).open();
