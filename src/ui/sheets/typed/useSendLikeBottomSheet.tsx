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

/** Offers the friend request, and the spark as the stronger choice. */
export function useSendLikeBottomSheet() {
  const openSendLikeBottomSheet: OpenSheet<SendLikeOptions> = (options, host) => {
    const { title, description, profile, customHeaderComponent, onClose } = options;
    const press = thenClose(host);
    host.open({
      title,
      description,
      costs: true,
      HeaderComponent: personHeader(profile, customHeaderComponent),
      // Keeps the texts clear of the hint that stands above the spark's button.
      buttonContainerStyle: options.showOnboarding && { paddingTop: 72 },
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
