import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import type { PickerAsset } from '@/core/photo';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { UploadProfileImageScreen } from './UploadProfileImageScreen';

jest.mock('@/ui/hooks/useFocusedBackHandler');
jest.mock('@/ui/hooks/useIsFocused', () => ({ useIsFocused: () => true }));
jest.mock('@/core/session/useSession', () => ({
  useSession: () => ({ userState: 'sign_up_progressing' }),
}));
jest.mock('./useCompleteSignUp');
jest.mock('@/features/profile-edit/photos/ProfileImageGallery', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  const photo = { uri: 'file:///1.jpg' };
  return {
    ProfileImageGallery: ({ setAssets }: { setAssets: (assets: unknown[]) => void }) => (
      <Text onPress={() => setAssets([photo])}>photo</Text>
    ),
  };
});

beforeAll(() => initI18n('ko'));

test('photos go out once, however often the button is pressed, and again after a refusal', async () => {
  const postReviewImage = jest.fn(async () => ({ data: {} }));
  postReviewImage.mockRejectedValueOnce(new Error('refused'));
  const { wrapper } = createTestServices({
    profile: {
      postImage: async (_: number, { uri }: PickerAsset) => ({ data: { path: uri } }),
      postReviewImage,
      getProfileMe: async () => ({ data: { profile: { property: {} } } }),
    },
  });
  render(<UploadProfileImageScreen />, { wrapper });
  const finish = () => fireEvent.press(screen.getByRole('button', { name: '완료' }));
  const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 10)));

  finish();
  fireEvent.press(screen.getByText('photo'));
  finish();
  finish();
  await settle();
  expect(postReviewImage).toHaveBeenCalledTimes(1);

  finish();
  finish();
  await settle();
  finish();
  await settle();
  expect(postReviewImage).toHaveBeenCalledTimes(2);
});
