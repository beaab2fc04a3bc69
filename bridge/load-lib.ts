import { saySorry } from '#engine/browser/sorry';

window.loadLib = (path) => {
  const script = document.createElement('script');
  script.type = 'module';
  // All are fetched at once, but each waits for those added before it.
  script.async = false;
  script.src = path;
  script.onerror = () => saySorry();
  document.body.append(script);
};
