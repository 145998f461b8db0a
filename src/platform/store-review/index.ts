import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks for a review where the store offers a prompt; the store decides whether it shows. */
export async function requestStoreReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
