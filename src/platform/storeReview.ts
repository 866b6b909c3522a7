type StoreReview = { requestReview(): Promise<void> };

/** Asks for a rating inside the app. The store decides whether it shows anything, and does not tell. */
export const requestReview = async (): Promise<void> => {
  const { requireOptionalNativeModule } = await import('expo');
  await requireOptionalNativeModule<StoreReview>('ExpoStoreReview')?.requestReview();
};
