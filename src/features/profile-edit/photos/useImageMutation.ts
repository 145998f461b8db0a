import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import type { PickerAsset } from '@/core/photo';
import { useMyProfile } from '@/core/session';

/** The first photos of a new user, or a later change. */
export type ReviewCategory = 'image' | 'image_change';

type ImageMutation = {
  category: ReviewCategory;
  /** The first is the main photo. */
  assetsToBeUpdated: { asset: PickerAsset }[];
};

/** Sends the photos that the server lacks, then the whole list to be reviewed. */
export function useImageMutation() {
  const { apiClient } = useDataSource();
  const { data: myProfile, refetch } = useMyProfile();

  const imageMutation = useMutation({
    meta: failureWords.byCaller,
    mutationFn: async ({ category, assetsToBeUpdated }: ImageMutation) => {
      const profileId = myProfile?.data.profile.id ?? 0;
      const findPath = async (asset: PickerAsset) => {
        if (asset.isUploaded) return asset.uri;
        return (await apiClient.profile.postImage(profileId, asset)).data.path;
      };
      const photos = await Promise.all(
        assetsToBeUpdated.map(async ({ asset }, order) => ({ order, path: await findPath(asset) })),
      );
      const answer = await apiClient.profile.postReviewImage(category, photos);
      await refetch();
      return answer;
    },
  });

  return { imageMutation };
}
