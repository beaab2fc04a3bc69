// The fourth folder's games ask a web portal's advert object for their videos. A portal brings it in a script `api`
// of its own, which takes the place of this one. The site has an empty one; inside the box it is never asked for.
import { isHosted } from './host';

function loadScript(attribute: string, value: string): void {
  const script = document.createElement('script');
  script.setAttribute(attribute, value);
  document.head.append(script);
}

window.h5api = { initGame() {}, progress() {} };
if (!isHosted(window)) loadScript('src', './api.js');
