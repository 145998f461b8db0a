import { render, screen } from '@testing-library/react-native';

import { FocusTrap } from './FocusTrap';

test.each([true, false])('iPhones are kept within the view while it is active (%s)', (isActive) => {
  render(<FocusTrap testID="trap" isActive={isActive} />);
  // The test library would also take `aria-modal` for it, which iPhones don't.
  expect(screen.getByTestId('trap')).toHaveProp('accessibilityViewIsModal', isActive);
});
