import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useParams } from '@/core/navigation/useParams';
import { useMyProfile } from '@/core/session';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Stack } from '@/ui/components/Stack';
import { TagGroup } from '@/ui/components/TagGroup';
import { Typography } from '@/ui/components/Typography';
import { useTagNotification } from '@/ui/overlays';

import { readTagEditorParams } from './flow/readTagEditorParams';
import { getEditTagCategoryMap } from './flow/tagCategories';
import { useTagList } from './flow/useTagList';

const nothing: readonly string[] = [];

type SectionHeadingProps = { title: string; description?: string };

const SectionHeading = ({ title, description }: SectionHeadingProps) => (
  <View style={styles.heading}>
    <Typography variant="body2Sb" color="black-op-60" role="heading">
      {title}
    </Typography>
    {description !== undefined && <Typography color="black-op-40">{description}</Typography>}
  </View>
);

/** Chooses among the tags that the server offers for the dating style, or for the lifestyle. */
export function TagEditScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { open } = useTagNotification();
  const params = readTagEditorParams(useParams().payload, ['datingStyle', 'lifestyle']);
  const { key, limit } = params;
  const { name: title, propertyKey } = getEditTagCategoryMap()[key];
  const isDatingStyle = key === 'datingStyle';

  const { data: myProfile } = useMyProfile({ enabled: true, staleTime: 0 });
  const resource = myProfile?.meta?.resource;
  const relationships = (isDatingStyle && resource?.datingStyle?.desiredRelationship) || nothing;
  const offered =
    (isDatingStyle ? resource?.datingStyle?.dateStyle : resource?.lifestyle) ?? nothing;
  const stored = myProfile?.data.profile.property[propertyKey] ?? nothing;
  const { selection, toggle, label, isDisabled, isSaving, save } = useTagList({
    params,
    title,
    stored,
  });

  const shownCount = offered.filter((tag) => selection.includes(tag)).length;
  const countedNumber = isDatingStyle ? shownCount : selection.length;

  const toggleCounted = (tag: string) => {
    if (selection.includes(tag) || countedNumber < limit) toggle(tag);
    else
      open({
        type: 'negative',
        message: t('최대 {{value}}개 까지 선택할 수 있어요.t', { value: limit }),
      });
  };

  const toChips = (tags: readonly string[]) =>
    tags.map((tag) => ({ key: tag, text: tag, isSelected: selection.includes(tag) }));

  return (
    <Stack.View title={title}>
      <ScrollView contentContainerStyle={styles.content}>
        {isDatingStyle && (
          <View>
            <SectionHeading title={t('선호 관계.t')} />
            <TagGroup tags={toChips(relationships)} onPress={(tag) => toggle(tag.key)} />
          </View>
        )}
        <View>
          <SectionHeading
            title={isDatingStyle ? t('데이트 성향.t') : title}
            description={`${shownCount}/${limit}`}
          />
          <TagGroup tags={toChips(offered)} onPress={(tag) => toggleCounted(tag.key)} />
        </View>
      </ScrollView>
      <MirvoButton
        size="large"
        disabled={isDisabled}
        loadingIndicatorVisible={isSaving}
        onPress={() => save(propertyKey)}
        style={[styles.button, { marginBottom: bottom + 8 }]}
      >
        {label}
      </MirvoButton>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 12, paddingHorizontal: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 8 },
  button: { marginTop: 8, marginHorizontal: 16 },
});
