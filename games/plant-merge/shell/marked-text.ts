/** A piece of a description. */
export interface Words {
  readonly text: string;
  /** Stressed: red and bold. */
  readonly strong: boolean;
}

const SPAN = /<span style="color:#e21f15;font-weight:bold">(.*?)<\/span>/;

/** Takes a description apart. It knows one kind of span; everything else is text, other tags too. */
export const markedText = (text: string): Words[] =>
  text
    .split(SPAN)
    .map((piece, index) => ({ text: piece, strong: index % 2 === 1 }))
    .filter((words) => words.text !== '');
