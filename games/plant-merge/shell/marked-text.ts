const SPAN = /<span style="color:#e21f15;font-weight:bold">(.*?)<\/span>/g;

/** A description whose stressed words are tagged for a label. It knows one kind of span; all else is text, other tags too. */
export const markedText = (text: string): string => text.replace(SPAN, '<strong>$1</strong>');
