import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { fixedReasons, type ChosenReason, type CommunityReportReason } from './reportReasons';

const LINK_COLOR = '#258BE0';

/** What the law asks to be said where illegal pictures can be reported. */
function LegalNotice({ onPressLink }: { onPressLink: () => void }) {
  const { t } = useTranslation();
  const look = { size: 12, lineHeight: 16, weight: 'regular' } as const;
  return (
    <View style={styles.notice}>
      <Text {...look} color="black-op-40">
        {t(
          '불법촬영물 등 (성적 불법 촬영물, 성적 허위 영상물, 아동 및 청소년 성착취물)에 대한 신고 및 삭제 요청은 전기통신 사업법 시행령에 따라 상세 사유, 개인 정보 수집 및 이용 동의 등이 필요합니다..t',
        )}{' '}
        <Text {...look} color={LINK_COLOR} role="link" onPress={onPressLink}>
          {t('불법 촬영물 등 신고 접수.t')}
        </Text>
        {t('에서 자세히 확인하세요..t')}
      </Text>
    </View>
  );
}

type CommunityReportReasonListProps = {
  onSelectItem: (reason: ChosenReason) => void;
  onPressLink: () => void;
};

export function CommunityReportReasonList({
  onSelectItem,
  onPressLink,
}: CommunityReportReasonListProps) {
  const { t } = useTranslation();
  const { isKorea } = useCountry();
  const [highlighted, setHighlighted] = useState<CommunityReportReason>();
  const [customReason, setCustomReason] = useState('');

  return (
    <View role="radiogroup" style={styles.list}>
      {fixedReasons.map(({ reason, title }) => (
        <Touchable
          key={reason}
          role="radio"
          aria-checked={reason === highlighted}
          label={t(title)}
          style={({ pressed }) => [
            styles.row,
            (reason === highlighted || pressed) && styles.highlighted,
          ]}
          onPress={() => {
            setHighlighted(reason);
            onSelectItem({ reason, title: t(title) });
          }}
        >
          <Text size={18} lineHeight={24} weight="medium">
            {t(title)}
          </Text>
        </Touchable>
      ))}
      <MirvoTextInput
        variant="body3M"
        value={customReason}
        placeholder={t('기타.t')}
        placeholderTextColor="black-op-20"
        color={highlighted ? 'black-op-40' : 'mirvo-purple'}
        containerStyle={styles.field}
        onFocus={() => setHighlighted(undefined)}
        onChangeText={(text) => {
          setCustomReason(text);
          onSelectItem({ reason: 'custom', title: t('기타.t'), customReason: text });
        }}
      />
      {isKorea && <LegalNotice onPressLink={onPressLink} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8, paddingTop: 12 },
  row: { paddingHorizontal: 8, paddingVertical: 10, borderRadius: 8 },
  highlighted: { backgroundColor: MirvoColor.BlackOp07 },
  field: {
    height: 44,
    marginTop: 8,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  notice: {
    marginTop: 12,
    marginHorizontal: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
});
