import { render } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';

import { Animation } from './index';

jest.mock('lottie-react-native', () => ({ __esModule: true, default: jest.fn(() => null) }));

const source = { w: 1, h: 1, fr: 1, op: 1, layers: [] };

test.each([
  [undefined, true],
  [false, false],
])('with autoPlay %p the phone plays the animation at once: %p', (autoPlay, isPlaying) => {
  render(<Animation source={source} autoPlay={autoPlay} />);
  expect(jest.mocked(LottieView).mock.lastCall?.[0]).toMatchObject({ autoPlay: isPlaying });
});
