/** Asks the window that frames this page for a video; undefined where none is there that plays any. */
export function hostVideo(page: Window): ((text: string) => void) | undefined {
  try {
    const host = page.parent;
    return host.showAD?.bind(host);
  } catch {
    // A page from elsewhere frames this one, and can't be looked into.
    return undefined;
  }
}

/** Whether a host that plays videos frames this page, also with other pages between. */
export function isHosted(page: Window): boolean {
  return hostVideo(page) !== undefined || (page.parent !== page && isHosted(page.parent));
}
