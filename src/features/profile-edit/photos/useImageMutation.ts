import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { failureWords, isAnswerLost, useDataSource } from '@/core/api';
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
  /** The paths of photos that are sent, or on their way: after a failure only the others go out again. */
  const [sent] = useState(() => new Map<string, Promise<string>>());

  const imageMutation = useMutation({
    meta: failureWords.byCaller,
    mutationFn: async ({ category, assetsToBeUpdated }: ImageMutation) => {
      const profileId = myProfile?.data.profile.id ?? 0;
      const send = async (asset: PickerAsset) => {
        try {
          return (await apiClient.profile.postImage(profileId, asset)).data.path;
        } catch (error) {
          sent.delete(asset.uri);
          throw error;
        }
      };
      const findPath = (asset: PickerAsset) => {
        if (asset.isUploaded) return asset.uri;
        const path = sent.get(asset.uri) ?? send(asset);
        sent.set(asset.uri, path);
        return path;
      };
      const photos = await Promise.all(
        assetsToBeUpdated.map(async ({ asset }, order) => ({ order, path: await findPath(asset) })),
      );
      try {
        await apiClient.profile.postReviewImage(category, photos);
      } catch (error) {
        // The server may have no use for what it was sent before.
        if (!isAnswerLost(error)) sent.clear();
        throw error;
      }
      await refetch();
    },
  });

  return { imageMutation };
}
