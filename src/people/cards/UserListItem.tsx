import { Fragment, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { UserData } from '@/core/api/records/person';
import { onSeenLayout } from '@/platform/seenLayout';
import { Dot } from '@/ui/components/Dot';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';

import { useLivenessVerification } from './useLivenessVerification';
import { USER_LIST_ITEM } from './personCardSizes';
import { UserCardRemovableWrapper, type RemovableHandle } from './UserCardRemovableWrapper';
import { useUserConnectingInformation } from './useUserConnectingInformation';

type TextCell = { text: string; color?: ColorInput; flexShrink?: number };

/** Texts beside each other, or something ready-made. */
type UserListItemLine =
  | { contents: readonly TextCell[]; component?: undefined }
  | { contents?: undefined; component: ReactNode };

type UserListItemMessage = {
  wrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  content: ReactNode;
};

type PersonPress = (item: UserData, index: number) => void;

type UserListItemProps = {
  /** Slides the row out of its list. */
  itemRef?: Ref<RemovableHandle>;
  item?: UserData;
  index: number;
  mainText: UserListItemLine;
  subText?: UserListItemLine;
  /** Lies under the row and leaves with it. */
  message?: UserListItemMessage;
  subText1PrefixComponent?: ReactNode;
  showConnectingDot?: boolean;
  isProfileUnlock?: boolean;
  itemBgColor?: string;
  ctaButtonLabel?: string;
  onPressItem?: PersonPress;
  onPressCtaBtn?: PersonPress;
};

/** A person in a list. What the lines say is the list's decision. */
export function UserListItem({
  itemRef,
  item,
  index,
  mainText,
  subText,
  message,
  subText1PrefixComponent,
  showConnectingDot = false,
  isProfileUnlock = true,
  itemBgColor = MirvoColor.White,
  ctaButtonLabel,
  onPressItem,
  onPressCtaBtn,
}: UserListItemProps) {
  const [messageHeight, setMessageHeight] = useState(0);
  const { isLivenessVerified } = useLivenessVerification({
    verification: item?.profile.verification,
  });
  const { isConnecting } = useUserConnectingInformation({
    relation: item?.relation?.relation,
    lastActivityAt: item?.user.lastActivityAt,
    connectingLteStandardSeconds: item?.profile.tagStandards?.connecting?.lteStandardSeconds,
  });
  const ground = { backgroundColor: itemBgColor };

  return (
    <UserCardRemovableWrapper
      ref={itemRef}
      cardHeight={USER_LIST_ITEM.HEIGHT + (message ? messageHeight : 0)}
    >
      <View style={[styles.row, ground]}>
        <View style={styles.untouchable}>
          <ProfileAvatar
            uri={item?.profile.images?.[0]?.path}
            size={USER_LIST_ITEM.PROFILE_IMAGE_SIZE}
            borderWidth={0.5}
            borderColor={MirvoColor.Gray300}
          />
          {showConnectingDot && isConnecting && <View style={styles.connectingDot} />}
        </View>
        <View style={[styles.info, styles.untouchable]}>
          <View style={styles.line}>
            {mainText.component}
            {mainText.contents?.map(({ text, color = 'black', flexShrink = 1 }, cell) => (
              <Typography
                key={cell}
                variant="bigBody1B"
                color={color}
                numberOfLines={1}
                // The row's button says the name already.
                aria-hidden={text === item?.profile.nickname}
                style={{ flexShrink }}
              >
                {cell > 0 ? `, ${text}` : text}
              </Typography>
            ))}
            {isLivenessVerified && (
              <Icon name="VerifiedCheckBadge" size={16} style={styles.badge} />
            )}
            {!isProfileUnlock && <Icon name="ProfileLock" size={16} style={styles.badge} />}
          </View>
          <View style={styles.line}>
            {subText1PrefixComponent}
            {subText?.component}
            {subText?.contents?.map(({ text, color = 'black-op-40', flexShrink = 1 }, cell) => (
              <Fragment key={cell}>
                {cell > 0 && <Dot size={2} color={resolveColor(color)} />}
                <Typography
                  variant="caption1M"
                  color={color}
                  numberOfLines={1}
                  style={{ flexShrink }}
                >
                  {text}
                </Typography>
              </Fragment>
            ))}
          </View>
        </View>
        <Touchable
          label={item?.profile.nickname ?? ''}
          onPress={() => item && onPressItem?.(item, index)}
          style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        />
        {onPressCtaBtn && ctaButtonLabel ? (
          <MirvoButton
            size="small"
            style={styles.button}
            onPress={() => item && onPressCtaBtn(item, index)}
          >
            {ctaButtonLabel}
          </MirvoButton>
        ) : null}
      </View>
      {message && (
        <View
          style={[styles.message, ground, message.wrapperStyle]}
          onLayout={onSeenLayout((layout) => setMessageHeight(layout.height))}
        >
          <View style={[styles.messageBox, message.style]}>{message.content}</View>
        </View>
      )}
    </UserCardRemovableWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: USER_LIST_ITEM.HEIGHT,
    paddingHorizontal: 16,
  },
  untouchable: { pointerEvents: 'none' },
  connectingDot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 16,
    height: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: MirvoColor.White,
    backgroundColor: MirvoColor.NotiGreen,
  },
  info: { flex: 1, paddingHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center' },
  badge: { marginLeft: 2 },
  pressed: { backgroundColor: MirvoColor.BlackOp03 },
  button: { width: 104 },
  message: { flexDirection: 'row' },
  messageBox: { minWidth: 52, flexShrink: 1, backgroundColor: MirvoColor.Gray200 },
});
