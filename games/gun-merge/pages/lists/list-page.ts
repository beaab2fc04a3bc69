import { close, type Guest, page, panel, purse, stripes } from '../pieces';

/** From the panel's edges to the list. */
const edge = { t: 42, b: 24 };

/** A full page with one long list. One of a few rows gets a lower panel. */
export const listPage = <const P extends number>(title: string, guest: Guest, pitch: P, rows = 99) =>
  page([
    stripes,
    ...purse,
    panel('ImgBg', { title, guest, height: rows * pitch + edge.t + edge.b }, [
      { k: 'list', id: 'ItemList', pitch, box: { l: 26, r: 26, ...edge } },
    ]),
    close('ImgClose'),
  ]);
