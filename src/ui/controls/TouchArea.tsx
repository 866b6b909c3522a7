/** Phones reach beyond what is drawn by themselves. */
export function TouchArea() {
  return null;
}
