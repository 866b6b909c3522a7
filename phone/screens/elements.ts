/** Short ways to find and make elements. */
export function find<Element extends HTMLElement = HTMLElement>(
  selector: string,
  within: ParentNode = document,
): Element {
  const found = within.querySelector<Element>(selector);
  if (!found) throw new Error(`The page has no ${selector}.`);
  return found;
}

/** So that a part can be left out with `condition && part`. */
export const isShown = <Part>(part: Part | false | null | undefined): part is Part =>
  part !== null && part !== undefined && part !== false;

/** `make('button.wide', { onclick }, 'Label')` */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  name: Tag | `${Tag}.${string}`,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...content: (Node | string | false | null | undefined)[]
): HTMLElementTagNameMap[Tag] {
  const [tag, ...classes] = name.split('.');
  const element = document.createElement(tag as Tag);
  element.classList.add(...classes);
  element.append(...content.filter(isShown));
  return Object.assign(element, properties);
}

/** One of the drawings, in the colour of the text around it. */
export function sign(icon: string, label = ''): HTMLElement {
  const element = make('i.sign', { title: label });
  element.style.setProperty('--icon', `url(/phone/icons/${icon}.svg)`);
  return element;
}
