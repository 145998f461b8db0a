import { useState, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import type { CommunityPostType } from '@/core/api/records/community';
import type { TextKey } from '@/core/i18n';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { CloseOutlinedIcon, CommunityHangoutIcon, CommunityPostIcon, PencilIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

type MenuIcon = ComponentType<{ width?: number; height?: number }>;

const menu: { postType: CommunityPostType; label: TextKey; Icon: MenuIcon }[] = [
  { postType: 'normal', label: '게시글.t', Icon: CommunityPostIcon },
  { postType: 'hangout', label: '오프라인 약속.t', Icon: CommunityHangoutIcon },
];

type CommunityMainFloatingButtonProps = {
  onSelect: (postType: CommunityPostType) => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** Starts a post, once it is clear of which kind. */
export function CommunityMainFloatingButton({
  onSelect,
  color = MirvoColor.MirvoPurple,
  style,
}: CommunityMainFloatingButtonProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const ButtonIcon = isOpen ? CloseOutlinedIcon : PencilIcon;

  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      {isOpen && (
        <Animated.View
          entering={FadeIn.duration(150)}
          exiting={FadeOut.duration(150)}
          style={StyleSheet.absoluteFill}
        >
          <Touchable label={t('닫기.t')} style={styles.dim} onPress={close} />
        </Animated.View>
      )}
      <View style={[styles.corner, style]}>
        {isOpen && (
          <Animated.View entering={FadeIn.duration(150)} role="menu" style={styles.card}>
            {menu.map(({ postType, label, Icon }) => (
              <Touchable
                key={postType}
                role="menuitem"
                label={t(label)}
                style={({ pressed }) => [styles.item, pressed && styles.pressed]}
                onPress={() => {
                  close();
                  onSelect(postType);
                }}
              >
                <Icon width={24} height={24} />
                <Text weight="semibold">{t(label)}</Text>
              </Touchable>
            ))}
          </Animated.View>
        )}
        <Touchable
          label={isOpen ? t('닫기.t') : t('글쓰기.t')}
          aria-expanded={isOpen}
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: color },
            pressed && styles.pressed,
          ]}
          onPress={() => setIsOpen(!isOpen)}
        >
          <ButtonIcon width={24} height={24} color={MirvoColor.White} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { pointerEvents: 'box-none' },
  dim: { flex: 1, backgroundColor: MirvoColor.BlackOp60 },
  corner: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    alignItems: 'flex-end',
    gap: 12,
    pointerEvents: 'box-none',
  },
  card: {
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: MirvoColor.White,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  button: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    boxShadow: `0px 2px 8px ${MirvoColor.BlackOp20}`,
  },
  pressed: { opacity: 0.6 },
});
