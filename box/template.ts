/** A fresh copy of one of the page's templates. */
export function fromTemplate(id: string): HTMLElement {
  const template = document.querySelector<HTMLTemplateElement>(`template#${id}`)!;
  return document.importNode(template.content, true).querySelector<HTMLElement>('*')!;
}
