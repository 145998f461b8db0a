import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { Chip } from '@/ui/components/Chip';
import { DotBadge } from '@/ui/components/DotBadge';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { getMbti } from '@/ui/components/getMbti';
import { InlineNumberBadge } from '@/ui/components/InlineNumberBadge';
import { MbtiChip } from '@/ui/components/MbtiChip';
import { MirvoLogo } from '@/ui/components/MirvoLogo';
import { NumberBadge } from '@/ui/components/NumberBadge';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { SkeletonBar } from '@/ui/components/SkeletonBar';
import { SkeletonColumn } from '@/ui/components/SkeletonColumn';
import { SkeletonRow } from '@/ui/components/SkeletonRow';
import { TagGroup } from '@/ui/components/TagGroup';
import type { Tag } from '@/ui/components/TagItem';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MBTI_CODES } from '@/ui/illustrations/mbtiArt';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

const words = {
  KR: ['산책', '고양이', '새벽 영화', '혼자 떠나는 여행', '매운 음식', '전시회'],
  JP: ['散歩', '猫', '深夜の映画', 'ひとり旅', '辛い食べ物', '展覧会'],
};

const picture =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="60" height="80"><rect width="60" height="80" fill="#FFB26B"/><circle cx="30" cy="40" r="16" fill="#773BEB"/></svg>',
  );

function Tags({ type }: { type: 'fill' | 'outline' }) {
  const { country } = useCountry();
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set(['1']));
  const toggle = ({ key }: Tag) =>
    setChosen(new Set(chosen.has(key) ? [...chosen].filter((k) => k !== key) : [...chosen, key]));
  const tags = words[country].map((text, index): Tag => {
    const key = String(index);
    const isMarked = type === 'outline' && index === 3;
    return {
      key,
      text: isMarked ? [...text].map((char, at) => ({ char, isMatched: at < 2 })) : text,
      isSelected: chosen.has(key),
      isDisabled: index === 5,
      leftArea: index === 0 ? <Icon name="HotSpotFootwear" size={20} /> : undefined,
    };
  });
  const hidden = { key: 'hidden', text: 'hidden', isHidden: true };
  const long = { key: 'long', text: words[country].join(', ').repeat(2) };
  return <TagGroup tagType={type} tags={[hidden, ...tags, long]} onPress={toggle} />;
}

function Avatars() {
  const [ends, setEnds] = useState(0);
  const onLoadEnd = () => setEnds((count) => count + 1);
  return (
    <Specimen name={`ProfileAvatar (load ends: ${ends} of 4)`} style={styles.row}>
      <ProfileAvatar size={90} uri={picture} onLoadEnd={onLoadEnd} />
      <ProfileAvatar
        size={72}
        borderWidth={2}
        borderColor={MirvoColor.MirvoPurple}
        {...{ onLoadEnd }}
      />
      <ProfileAvatar size={40} uri="/missing.png" onLoadEnd={onLoadEnd} />
      <ProfileAvatar
        size={40}
        uri={{ uri: picture }}
        label="민지"
        onPress={() => undefined}
        onLoadEnd={onLoadEnd}
      />
    </Specimen>
  );
}

export default function Badges() {
  const { country } = useCountry();
  const word = words[country][3] ?? '';
  return (
    <Sheet>
      <Specimen name="DotBadge, NumberBadge on icons" style={styles.icons}>
        <View>
          <Icon name="NotiBellOutline" />
          <DotBadge style={styles.dot} />
        </View>
        {(['medium', 'small'] as const).flatMap((size) =>
          [3, 12, 250].map((count) => (
            <View key={size + count}>
              <Icon name="NotiBellOutline" />
              <NumberBadge size={size} count={count} style={styles.number} />
            </View>
          )),
        )}
      </Specimen>
      <Specimen name="InlineNumberBadge" style={styles.rows}>
        {(['small', 'medium', 'large', 'xlarge'] as const).map((size) => (
          <View key={size} style={styles.row}>
            <InlineNumberBadge size={size} count={5} />
            <InlineNumberBadge size={size} count={10} />
            <InlineNumberBadge size={size} count={100} />
            <InlineNumberBadge
              size={size}
              count={3}
              icon={<Icon name="StationFilled" size={12} color={MirvoColor.White} />}
              backgroundColor={MirvoColor.MirvoPurple}
            />
            <View style={styles.ground}>
              <InlineNumberBadge size={size} count={8} isOutlined />
            </View>
          </View>
        ))}
      </Specimen>
      <Specimen name="Chip" style={styles.row}>
        <Chip label={word} containerStyle={styles.chip} />
        <Chip
          label={word}
          color="mirvo-purple"
          leftIcon={<Icon name="HomeOutlined" size={14} color={MirvoColor.MirvoPurple} />}
          containerStyle={[styles.chip, { backgroundColor: MirvoColor.MirvoPurpleOp10 }]}
          onPress={() => undefined}
        />
      </Specimen>
      <Specimen name="MbtiChip" style={styles.row}>
        <MbtiChip mbti="enfp" />
        <MbtiChip mbti="infj" theme="light" onPress={() => undefined} />
        <MbtiChip mbti="istj" theme="unique" size="sm" />
        <MbtiChip mbti="isfj" theme="unique" showDescription />
        <MbtiChip mbti="esfp" displayText={getLocalizedMbtiText({ mbti: 'esfp', country })} />
        <MbtiChip displayText="?" />
      </Specimen>
      <Specimen name="getMbti" style={styles.types}>
        {MBTI_CODES.map((code) => {
          const { title, subTitle, icon, smallIcon, backgroundColor, color } = getMbti(code, 48);
          return (
            <View key={code} style={[styles.type, { backgroundColor }]}>
              <View style={styles.row}>
                {icon?.()}
                {smallIcon?.()}
              </View>
              <Typography variant="body1B" color={color}>
                {title}
              </Typography>
              <Typography variant="caption2R" color={color}>
                {subTitle}
              </Typography>
            </View>
          );
        })}
      </Specimen>
      <Specimen name="TagGroup, fill">
        <Tags type="fill" />
      </Specimen>
      <Specimen name="TagGroup, outline, with a search result">
        <Tags type="outline" />
      </Specimen>
      <Avatars />
      <Specimen name="MirvoLogo" style={styles.row}>
        <MirvoLogo />
        <MirvoLogo color={MirvoColor.MirvoPurple} height={{ KR: 32, JP: 32 }} />
      </Specimen>
      <Specimen name="SkeletonRow with a SkeletonColumn">
        <SkeletonRow style={{ gap: 12 }}>
          <SkeletonBar width={56} height={56} borderRadius={28} />
          <SkeletonColumn style={{ gap: 8 }}>
            <SkeletonBar width={80} height={16} />
            <SkeletonBar width={160} height={16} />
          </SkeletonColumn>
        </SkeletonRow>
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', gap: 24, paddingTop: 8 },
  dot: { position: 'absolute', top: 0, right: -2 },
  number: { position: 'absolute', top: -6 },
  rows: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  ground: { padding: 4, backgroundColor: MirvoColor.Gray800 },
  chip: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6, gap: 2 },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  type: { width: '48%', gap: 2, padding: 12, borderRadius: 12 },
});
