import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { readId, readOneOf } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { CommunityCreateContainer } from './CommunityCreateContainer';
import { CommunityCreateProvider, useCommunityCreateContext } from './CommunityCreateProvider';
import { useLockedSwipeBack } from './useLockedSwipeBack';

type HeaderButtonProps = {
  label: string;
  color?: ColorInput;
  disabled?: boolean;
  onPress: () => void | Promise<void>;
};

const HeaderButton = ({ label, color, disabled, onPress }: HeaderButtonProps) => (
  <Touchable
    label={label}
    disabled={disabled}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Typography variant="bigBody3M" color={color}>
      {label}
    </Typography>
  </Touchable>
);

function CommunityCreateScreen() {
  const { t } = useTranslation();
  const { postType, canSubmit, requestBack, submitPost } = useCommunityCreateContext();
  useLockedSwipeBack();
  useFocusedBackHandler(requestBack);
  return (
    <StackNavigationView
      title={postType === 'hangout' ? t('오프라인 약속.t') : t('게시글.t')}
      HeaderLeftComponent={<HeaderButton label={t('취소.t')} onPress={requestBack} />}
      HeaderRightComponent={
        <HeaderButton
          label={t('등록.t')}
          color={canSubmit ? 'mirvo-purple' : 'black-op-20'}
          disabled={!canSubmit}
          onPress={submitPost}
        />
      }
    >
      <CommunityCreateContainer />
    </StackNavigationView>
  );
}

const readPostType = readOneOf(['normal', 'hangout']);

export function CommunityCreateScreenWithProvider() {
  const { categoryId, postType = 'normal' } = useScreenParams({
    categoryId: readId,
    postType: readPostType,
  });
  return (
    <CommunityCreateProvider initialCategoryId={categoryId} postType={postType}>
      <CommunityCreateScreen />
    </CommunityCreateProvider>
  );
}

const styles = StyleSheet.create({
  button: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.6 },
});
