import { layout } from '#engine/layout/layout';
import { close, frame, type Guest, panel, purse, stripes } from '../pieces';

/** A full page with one long list. */
export const listPage = <const P extends number>(title: string, guest: Guest, pitch: P) =>
  layout({
    size: [frame.width, frame.height],
    root: [
      stripes,
      ...purse,
      panel('ImgBg', { title, guest }, [{ k: 'list', id: 'ItemList', pitch, box: { l: 26, r: 26, t: 42, b: 24 } }]),
      close('ImgClose'),
    ],
  });
