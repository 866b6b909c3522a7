// Phones look after the focus themselves.
export const useFocusReturn = (_isOpen: boolean): string | undefined => undefined;
export const usePageFocus = (): void => {};
export const keepsFocus = (_onEscape?: () => void) => ({});
