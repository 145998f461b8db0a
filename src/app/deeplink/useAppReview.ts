import { requestStoreReview } from '@/platform/store-review';

/** A review is a favour: whether the prompt came or failed makes no difference to the user. */
export const useAppReview = () => ({
  requestReview: () => requestStoreReview().catch(() => undefined),
});
