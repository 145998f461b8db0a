import { act, render } from '@testing-library/react-native';

import { safeRouter } from '@/core/navigation/safeRouter';

import { GalleryScreen } from './GalleryScreen';
import type { GalleryViewProps } from './GalleryView';

let mockIsFocused = true;
jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => mockIsFocused }) }));
jest.mock('@/core/navigation/useParams', () => ({ useScreenParams: () => ({ limit: 5 }) }));
jest.mock('@/ui/hooks/useFocusedBackHandler');
jest.mock('./useLimitToast', () => ({ useLimitToast: () => undefined }));

let mockView: GalleryViewProps | undefined;
jest.mock('./GalleryView', () => ({
  GalleryView: (props: GalleryViewProps) => {
    mockView = props;
    return null;
  },
}));

test('two quick presses on the button close the gallery, not the screen that opened it', async () => {
  jest.useFakeTimers();
  jest.spyOn(safeRouter, 'canGoBack').mockReturnValue(true);
  const back = jest.spyOn(safeRouter, 'back').mockImplementation(() => {
    mockIsFocused = false;
  });
  render(<GalleryScreen />);
  await act(async () => {
    mockView?.onCompletedPress?.();
    await jest.advanceTimersByTimeAsync(80);
    mockView?.onCompletedPress?.();
    await jest.advanceTimersByTimeAsync(1000);
  });
  expect(back).toHaveBeenCalledTimes(1);
});
