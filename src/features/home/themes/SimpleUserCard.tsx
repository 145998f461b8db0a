import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ProfileImage } from '@/core/api/records/person';
import { UserCard } from '@/people/cards/UserCard';
import { Chip } from '@/ui/components/Chip';
import { Dot } from '@/ui/components/Dot';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { getDynamicFontSize } from './getDynamicFontSize';

export type SimpleCardItem = {
  images: readonly ProfileImage[];
  /** Anything but true shows the card as locked. */
  isProfileUnlock?: boolean;
  /** One or two texts. */
  basicInfos: readonly string[];
  subInfos?: readonly string[];
  tag?: string;
};

type SimpleUserCardProps = {
  cardItem: SimpleCardItem;
  width: number;
  height: number;
  borderRadius: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPressCard?: (press: { cardItem: SimpleCardItem }) => void;
};

type InfoRowProps = { infos: readonly string[]; cardWidth: number; isSub?: boolean };

function InfoRow({ infos, cardWidth, isSub = false }: InfoRowProps) {
  const [first, second] = infos;
  const fontSize = isSub ? getDynamicFontSize(infos, cardWidth) : undefined;
  return (
    <View style={styles.infoRow}>
      <Typography
        variant={isSub ? 'caption1M' : 'bigBody1B'}
        fontSize={fontSize}
        color="white"
        numberOfLines={1}
        style={second ? styles.first : undefined}
      >
        {first}
      </Typography>
      {second ? (
        <>
          <Dot size={2} marginLeft={4} marginRight={4} />
          <Typography
            variant="caption1M"
            fontSize={fontSize}
            color="white"
            numberOfLines={1}
            style={styles.second}
          >
            {second}
          </Typography>
        </>
      ) : null}
    </View>
  );
}

const LockIcon = () => (
  <View style={styles.lock}>
    <Icon name="ProfileLock" size={12} color={MirvoColor.Gray400} />
  </View>
);

/** A person in few words, for two columns. */
export function SimpleUserCard({
  cardItem,
  width,
  height,
  borderRadius,
  containerStyle,
  onPressCard,
}: SimpleUserCardProps) {
  const { images, isProfileUnlock, basicInfos, subInfos = [], tag } = cardItem;
  const isLocked = isProfileUnlock !== true;
  return (
    <UserCard.BgImageView
      label={[...basicInfos, ...subInfos, tag].filter(Boolean).join(', ')}
      uri={images[0]?.path}
      width={width}
      height={height}
      borderRadius={borderRadius}
      containerStyle={containerStyle}
      onPress={() => onPressCard?.({ cardItem })}
    >
      <UserCard.BottomGradientView
        colors={['rgba(0, 0, 0, 0)', MirvoColor.BlackOp50]}
        innerStyle={[styles.foot, isLocked && styles.besideLock]}
      >
        <InfoRow infos={basicInfos} cardWidth={width} />
        {subInfos.length > 0 && (
          <View style={styles.subInfos}>
            <InfoRow infos={subInfos} cardWidth={width} isSub />
          </View>
        )}
        {tag ? <Chip label={tag} containerStyle={styles.tag} /> : null}
      </UserCard.BottomGradientView>
      {isLocked && <LockIcon />}
    </UserCard.BgImageView>
  );
}

const LOCK = 22;

const styles = StyleSheet.create({
  foot: { alignItems: 'flex-start', padding: 12, pointerEvents: 'none' },
  besideLock: { paddingRight: 12 + LOCK + 2 },
  infoRow: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  first: { flexShrink: 0 },
  second: { flexShrink: 1 },
  subInfos: { maxWidth: '100%', marginTop: 2 },
  tag: { marginTop: 4, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
  lock: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    width: LOCK,
    height: LOCK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: LOCK / 2,
    backgroundColor: MirvoColor.Black,
    pointerEvents: 'none',
  },
});
