import { only, type Sheet } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';

/** Of the pieces that all games share, those of the home page and the first battle. */
const shared =
  /^(ui\/(button-(green|gold|blue|plate|quiet|close)|panel|ribbon$|row$|slot|counter|bar$|fill-(green|gold|red)|bubble|toast|none|token$|dot|badge-blue|portrait|mark|tag-(new|on|max|free)|hand|star|rays)|icon\/(coin|diamond|check|wheel|menu|trophy|gear|calendar|scroll|lock|skull)$)/;

export default { pictures: only(interfacePictures, shared), scale: 1.5 } satisfies Sheet;
