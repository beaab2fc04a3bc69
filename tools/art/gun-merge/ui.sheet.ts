import { type Sheet, without } from '../kit/sheet';
import { interfacePictures } from '../kit/ui/interface';

/** The marks of parked guns. */
export const BADGES = /^ui\/badge-(gold|red|violet)/;

/** Not needed in the first battle. */
export const LATER =
  /^ui\/(button-(share|violet|red|grey|video)|ring|ribbon-|speech|arrow|toggle|card|tab|row-ready|tag-wear|badge-(gold|red|violet))|^icon\/(envelope|key|music|share|bomb|rocket|target|bell|snow|film|coins|diamonds|shield|sound|fire|bag|crown|buzz|lightning|magnet)/;

export default { pictures: without(interfacePictures, LATER), scale: 1.5 } satisfies Sheet;
