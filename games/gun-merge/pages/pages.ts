import { Screens } from '#engine/screens/screens';
import type { LatePictures } from '#kit/pictures/late-pictures';
import { pagePictures } from '../shell/start-up';
import type { AroundBattle, PageBase } from './page-base';
import type { PageName } from './page-names';
import * as pageTypes from './page-types';

type PageTypes = { readonly [N in PageName]: InstanceType<(typeof pageTypes)[N]> };

/** They come and go over everything else and never count as open pages. */
const ASIDE: ReadonlySet<PageName> = new Set<PageName>(['PageTip', 'PageBlock']);

/** Opens and closes pages by name, and tells the one that is left when all others have closed. */
export class Pages {
  readonly screens: Screens;
  /** The pages that exist, in the order in which they were first opened. */
  private readonly pageMap = new Map<PageName, PageBase>();

  constructor(private readonly game: AroundBattle & { readonly latePictures: LatePictures }) {
    this.screens = new Screens(game.engine);
  }

  /** Opens a page by its name. One that is open stays as it is. */
  showPage<N extends PageName>(name: N): PageTypes[N] {
    const page = this.page(name);
    this.open(page);
    return page;
  }

  /** The page itself, open or not: pages that need to be told something open themselves with `showWith`. */
  page<N extends PageName>(name: N): PageTypes[N] {
    const known = this.pageMap.get(name);
    // The map holds under each name what `pageTypes` makes for it.
    if (known) return known as PageTypes[N];
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: every page may be opened by its name
    const page = new pageTypes[name](this.game);
    page.pageName = name;
    this.pageMap.set(name, page);
    return page as PageTypes[N];
  }

  hidePage(name: PageName): void {
    const page = this.pageMap.get(name);
    if (page) this.close(page);
  }

  /** A page that has been open before, or null. */
  getPage<N extends PageName>(name: N): PageTypes[N] | null {
    return this.pageMap.has(name) ? this.page(name) : null;
  }

  isPageVisible(name: PageName): boolean {
    return this.pageMap.get(name)?.visible ?? false;
  }

  isOnlyThisPageShowing(page: PageBase | null): boolean {
    return page?.visible === true && this.counted().length === 1;
  }

  open(page: PageBase): void {
    if (page.layer === 'dialog') void this.game.latePictures.need(pagePictures);
    this.screens.show(page, page.layer);
  }

  /** For pages that open by themselves: once their pictures are there. If that takes a while, home must be alone then. */
  announce(open: () => void): void {
    const { engine, latePictures } = this.game;
    if (pagePictures.every((path) => engine.files.isLoaded(path))) open();
    else void latePictures.need(pagePictures).then(() => this.page('PageMain').unlocks.tell(open));
  }

  close(page: PageBase): void {
    if (!page.visible) return;
    this.screens.hide(page);
    for (const open of this.openPages()) open.onOtherPageHide();
    this.checkOtherPageAllHide(page);
  }

  /** When exactly one page is left, it may show what had to wait. */
  checkOtherPageAllHide(closed: PageBase): void {
    if (ASIDE.has(closed.pageName)) return;
    const left = this.counted();
    if (left.length === 1) left[0]!.onOtherPageAllHide();
  }

  openPages(): PageBase[] {
    return [...this.pageMap.values()].filter((page) => page.visible);
  }

  private counted(): PageBase[] {
    return this.openPages().filter((page) => !ASIDE.has(page.pageName));
  }
}
