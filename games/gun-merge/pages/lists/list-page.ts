import type { Area } from '#engine/controls/area';
import { type Around, PageBase } from '../page-base';
import { close, type Guest, page, panel, purse, stripes } from '../pieces';

/** From the panel's edges to the list. */
const edge = { t: 42, b: 24 };

export interface ListLook {
  readonly title: string;
  readonly guest: Guest;
  /** One of a few rows gets a lower panel. */
  readonly rows?: number;
}

const listPage = ({ title, guest, rows = 99 }: ListLook, pitch: number) =>
  page([
    stripes,
    ...purse,
    panel('ImgBg', { title, guest, height: rows * pitch + edge.t + edge.b }, [
      { k: 'list', id: 'ItemList', pitch, box: { l: 26, r: 26, ...edge } },
    ]),
    close('ImgClose'),
  ]);

/** A full page with one long list. */
export abstract class ListPage<G extends Around = Around> extends PageBase<ReturnType<typeof listPage>, G> {
  override readonly entrance = 'page';
  protected readonly list = this.parts['ImgBg/ItemList'];

  constructor(game: G, look: ListLook, pitch: number) {
    super(game, listPage(look, pitch));
  }

  override onOtherPageHide(): void {
    this.list.refresh();
  }

  override onComeBack(): void {
    this.list.refresh();
  }

  /** What has just been chosen to fight: its mark springs up, and its picture nods. */
  protected showChoice({ ImgSelect, Icon }: { readonly ImgSelect: Area; readonly Icon: Area }): void {
    this.engine.motion.play('pop', { thing: ImgSelect });
    this.engine.motion.play('count', { number: Icon });
  }
}
