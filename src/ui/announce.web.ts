const STYLE = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';

let place: HTMLElement | undefined;

/** Screen readers of browsers read what changes in a place that is there already. */
export function announce(text: string): void {
  if (!place) {
    place = document.createElement('div');
    place.role = 'status';
    place.style.cssText = STYLE;
    document.body.append(place);
  }
  place.textContent = text;
}
