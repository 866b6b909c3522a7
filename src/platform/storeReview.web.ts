/** A browser has no app store that could ask. */
export const requestReview = async (): Promise<void> => {};
