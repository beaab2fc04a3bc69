import { tryAgain } from '#engine/browser/try-again';

window.scriptLost = tryAgain;

window.loadLib = (path) => {
  const script = document.createElement('script');
  script.type = 'module';
  // All are fetched at once, but each waits for those added before it.
  script.async = false;
  script.src = path;
  script.onerror = tryAgain;
  document.body.append(script);
};

// The bridge to the host stands before this script.
if (window.bridgeLost) tryAgain();
