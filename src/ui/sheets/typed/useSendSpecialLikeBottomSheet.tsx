import type { ReactElement } from 'react';

import { PointButton } from '../bodies/PointButton';
import { SpecialLikeMessageInput } from '../bodies/SpecialLikeMessageInput';
import type { OpenSheet } from '../sheetController';
import { thenClose } from '../thenClose';
import { personHeader, SparkBadge, type Person } from './personHeader';

export type SendSpecialLikeOptions = {
  title: string;
  description?: string;
  /** What the message field starts with. */
  message?: string;
  profile?: Person;
  /** The sender. Without them no message can be written. */
  myProfile?: Person;
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  showPoint?: boolean;
  point?: number;
  buttonLabel?: string;
  onPressSendSpecialLike?: (message: string) => void | Promise<void>;
  onClose?: () => void;
};

/** Sends a spark with a message, which may be empty. */
export function useSendSpecialLikeBottomSheet() {
  const openSendSpecialLikeBottomSheet: OpenSheet<SendSpecialLikeOptions> = (options, host) => {
    const { title, description, myProfile, profile, customHeaderComponent, onClose } = options;
    let message = options.message ?? '';
    const handleMessage = (text: string) => {
      message = text;
    };
    const press = thenClose(host);
    host.open({
      title,
      description,
      costs: true,
      HeaderComponent: personHeader(profile, customHeaderComponent, <SparkBadge />),
      Body2Component: myProfile && (
        <SpecialLikeMessageInput
          profile={myProfile}
          defaultValue={message}
          onChangeText={handleMessage}
        />
      ),
      ButtonComponent: (
        <PointButton
          size="large"
          label={options.buttonLabel ?? ''}
          showPoint={options.showPoint}
          point={options.point}
          onPress={() => press(() => options.onPressSendSpecialLike?.(message))}
        />
      ),
      onClose,
    });
  };

  return { openSendSpecialLikeBottomSheet };
}
