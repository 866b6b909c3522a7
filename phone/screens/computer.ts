/** The computer's own notification, for whoever is in another window. */
export function tellComputer(title: string, body: string, open = (): void => {}): void {
  if (!document.hidden || globalThis.Notification?.permission !== 'granted') return;
  try {
    const shown = new Notification(title, { body, tag: title });
    shown.onclick = () => {
      focus();
      open();
    };
  } catch {
    // Browsers on phones know the word, but show none.
  }
}
