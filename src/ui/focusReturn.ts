/** Phones look after the focus themselves. */
export function useFocusReturn(_isOpen: boolean): void {}
