/** Now there is something to see here. A page that frames this one may have put a picture over it. */
export function tellFrames(): void {
  performance.mark('drawn');
  try {
    for (let page: Window = window; page !== page.parent; page = page.parent) {
      page.frameElement?.dispatchEvent(new Event('drawn'));
    }
  } catch {
    // A page from elsewhere, which can't be reached.
  }
}
