import { requireOptionalNativeModule } from 'expo';

type StoreReview = { requestReview(): Promise<void> };

/** Asks for a rating inside the app. The store decides whether it shows anything, and does not tell. */
export const requestReview = async (): Promise<void> =>
  requireOptionalNativeModule<StoreReview>('ExpoStoreReview')?.requestReview();
