/** Short ways to find and make elements. */
export function find<Element extends HTMLElement = HTMLElement>(selector: string, within: ParentNode = document): Element {
  const found = within.querySelector<Element>(selector);
  if (!found) throw new Error(`The page has no ${selector}.`);
  return found;
}

export type Content = Node | string | null | undefined | false;

/** So that a part can be left out with `condition && part`. */
export const isShown = (part: Content): part is Node | string => part !== null && part !== undefined && part !== false;

/** `make('button.wide', { onclick }, 'Label')` */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  name: Tag | `${Tag}.${string}`,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...content: Content[]
): HTMLElementTagNameMap[Tag] {
  const [tag, ...classes] = name.split('.');
  const element = document.createElement(tag as Tag);
  element.classList.add(...classes);
  element.append(...content.filter(isShown));
  return Object.assign(element, properties);
}
