// The outer page's frame with the tank game in it.
import { FramedPage } from '#engine/browser/framed-page';
import { saySorry } from '#engine/browser/sorry';

const frame = document.getElementById('gameiframe') as HTMLIFrameElement;
void new FramedPage(frame, 'gameIndex3.html', saySorry).open();
