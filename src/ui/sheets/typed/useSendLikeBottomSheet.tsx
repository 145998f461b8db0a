import { useWindowDimensions } from 'react-native';
import type { ReactElement } from 'react';

import { SendLikeButtonGroup } from '../bodies/SendLikeButtonGroup';
import type { OpenSheet } from '../sheetController';
import { thenClose } from '../thenClose';
import { personHeader, type Person } from './personHeader';

export type SendLikeOptions = {
  title: string;
  description?: string;
  profile?: Person;
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  point?: number;
  /** The request costs points, and its price shows. */
  showPoint?: boolean;
  /** Tells what a spark is good for. */
  showOnboarding?: boolean;
  onPressSendLike?: () => void | Promise<void>;
  onPressSpecialLike?: () => void | Promise<void>;
  onClose?: () => void;
};

/**
 * The texts keep clear of the hint that stands above the spark's button. In narrower windows it takes
 * two lines.
 */
const HINT_ON_ONE_LINE = 360;

/** Offers the friend request, and the spark as the stronger choice. */
export function useSendLikeBottomSheet() {
  const { width } = useWindowDimensions();
  const openSendLikeBottomSheet: OpenSheet<SendLikeOptions> = (options, host) => {
    const { title, description, profile, customHeaderComponent, onClose } = options;
    const press = thenClose(host);
    host.open({
      title,
      description,
      costs: true,
      HeaderComponent: personHeader(profile, customHeaderComponent),
      buttonContainerStyle: options.showOnboarding && {
        paddingTop: width < HINT_ON_ONE_LINE ? 94 : 72,
      },
      ButtonComponent: (
        <SendLikeButtonGroup
          point={options.point}
          showPoint={options.showPoint}
          showTooltip={options.showOnboarding}
          onPressSendLike={() => press(() => options.onPressSendLike?.())}
          onPressSpecialLike={() => press(() => options.onPressSpecialLike?.())}
        />
      ),
      onClose,
    });
  };

  return { openSendLikeBottomSheet };
}
