interface Tab {
  readonly front: { page: number };
  readonly state: { page: number };
  onTap(act: () => void): void;
}

/** Ties each tab to its page. The call that comes back turns to one. */
export function tie(
  tabs: readonly Tab[],
  state: { page: number },
  turned: (page: number) => void = () => {},
): (page: number) => void {
  const turn = (page: number): void => {
    state.page = page;
    for (const [index, { front }] of tabs.entries()) front.page = Number(index === page);
    turned(page);
  };
  for (const [index, tab] of tabs.entries()) {
    tab.state.page = index;
    tab.onTap(() => turn(index));
  }
  return turn;
}
