/*
 * Reads profiles and writes the user's own: its fields, nickname, photos, test result and
 * location. Most writes may be repeated, so a broken line is followed by a second attempt. The
 * nickname is the exception, as it costs points: after a lost answer the profile is read to see
 * whether the new name is there. Writes that name `MyProfile` in `changes` have the cached profile
 * loaded anew if no answer comes.
 */
import type { PickedPhoto } from '@/core/photo';
import { calculatePortraitRatioCropArea, getPostableImage } from '@/core/photo';
import { createUploadForm } from '@/platform/upload-form';

import { myProfileCore, userProfileCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { repeatable, repeating } from '../lostAnswer';
import type { ApiBody, EmptyRecord, Language } from '../records/common';
import type {
  GeolocationRequest,
  LocationUpdate,
  MyProfileBody,
  ProfileCreation,
  ProfileUpdate,
  ReviewImage,
  StoredImage,
  UserProfileBody,
} from '../records/profile';
import type { ResourceOptions } from './resource';

type Done = ApiBody<EmptyRecord>;

const path = '/api/mirvo/user/v1';

/**
 * For writes to the own profile that answer with an empty record. `changes` works only when the
 * answer is lost; a write that succeeds refreshes nothing by this.
 */
const ofOwnProfile = { ...repeatable, changes: ['MyProfile'] } as const;

export const getProfileData = (client: HttpCalls) => ({
  getProfile: (profileId: number) =>
    client.get<UserProfileBody>(`${path}/profile/${profileId}`, { core: userProfileCore }),
  /** Of somebody on the board, whom the user doesn't get to see: it doesn't count as a look at the profile. */
  getHiddenProfile: (profileId: number) =>
    client.get<UserProfileBody>(`${path}/profile/${profileId}?path=community`, {
      core: userProfileCore,
    }),
  getProfileMe: () => client.get<MyProfileBody>(`${path}/profile/me`, { core: myProfileCore }),
  postProfile: (body: ProfileCreation) =>
    client.post<Done>('api/mirvo/user/v1/profile', body, repeatable),
  // The type keeps the nickname out, because the same address takes it for points, and this call
  // would repeat itself without looking first.
  putProfile: (body: Omit<ProfileUpdate, 'nickname'>) =>
    client.put<Done>(`${path}/profile`, body, ofOwnProfile),
  /** Costs points. */
  putNickname: (nickname: string) =>
    client.put<Done>(
      `${path}/profile`,
      { nickname },
      {
        lostAnswer: 'paid',
        changes: ['MyProfile'],
        // If "blue" was sent and the profile now says "blue", the change went through and the
        // press succeeds. Any other name gives undefined, meaning that it wasn't carried out and
        // may be sent again.
        lookUp: async () => {
          const { data } = await client.get<MyProfileBody>(`${path}/profile/me`);
          return data.profile.nickname === nickname ? { data: {} } : undefined;
        },
      },
    ),

  /** The profile id is 0 while the app doesn't know it yet. */
  postImage: async (profileId: number, photo: PickedPhoto) => {
    // The photo is cropped and converted before anything is sent, so a failure here leaves the
    // server untouched.
    const file = await getPostableImage({
      asset: photo,
      cropFunction: calculatePortraitRatioCropArea,
    });
    return client.post<ApiBody<StoredImage>>(
      `${path}/profile/${profileId}/image`,
      await createUploadForm('uploadImage', file),
      { headers: { 'Content-Type': 'multipart/form-data' }, ...repeating },
    );
  },
  postReviewImage: (
    category: 'image' | 'image_change',
    photos: readonly Pick<ReviewImage, 'order' | 'path'>[],
  ) => {
    // Copies just the two fields, so that whatever else a caller's photo objects hold stays out of
    // the request. Inside this callback `path` is the photo's; on the next line it is the address
    // again.
    const images = photos.map(({ order, path }): ReviewImage => ({ type: 'default', order, path }));
    return client.post<Done>(`${path}/review/${category}`, { data: { images } }, ofOwnProfile);
  },
  postPersonalityTest: (personalityTestDetailName: string) =>
    client.post<Done>(
      '/api/mirvo/personality-test/v1',
      { personalityTestDetailName },
      { ...repeatable, changes: ['MyProfile', 'PersonalityTestResult'] },
    ),

  putLocation: (body: LocationUpdate) => client.put<Done>(`${path}/location`, body, ofOwnProfile),
  // `repeating` and not `repeatable`: the answer holds data that callers need, so an empty record
  // couldn't take its place.
  postGeolocation: (body: GeolocationRequest) =>
    client.post<ApiBody<GeolocationRequest & { geolocation: string[] }>>(
      `${path}/location/geolocation`,
      body,
      repeating,
    ),

  postResource: (body: { keywords: string[] }) =>
    client.post<Done>('api/mirvo/user/v1/resource', body, repeatable),
  getReligion: (language?: Language) =>
    client.get<ApiBody<ResourceOptions>>(`${path}/resource/religion`, { params: { language } }),
});
