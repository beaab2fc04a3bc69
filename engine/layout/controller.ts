/** Shows one of several pages of a component. */
export class Controller {
  private shown = 0;

  constructor(private readonly turned: () => void) {}

  get page(): number {
    return this.shown;
  }

  set page(page: number) {
    if (page === this.shown) return;
    this.shown = page;
    this.turned();
  }
}
