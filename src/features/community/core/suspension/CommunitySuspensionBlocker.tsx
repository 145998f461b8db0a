import { useEffectEvent, useLayoutEffect, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ChannelTalkWorkflowId } from '@/core/support';
import { StatusView } from '@/ui/components/StatusView';
import { Text } from '@/ui/components/Text';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { GraySurprisedFaceLesserPandaIcon } from '@/ui/icons';
import { useBottomSheet, type BottomSheetOption } from '@/ui/sheets';

import { useCommunitySuspensionState } from '../useCommunitySuspensionState';
import { describeSuspension } from './describeSuspension';

const BEFORE_LEAVING_MS = 150;

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.fact}>
      <Text weight="semibold" color="black-op-40" style={styles.label}>
        {label}
      </Text>
      <Text weight="semibold" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

type CommunitySuspensionBlockerProps = PropsWithChildren<{
  /** Where to go from the sheet; default: back. */
  onDismiss?: () => void;
}>;

/** Shows a barred member why the community is closed, in place of the community. */
export function CommunitySuspensionBlocker({
  children,
  onDismiss = safeRouter.back,
}: CommunitySuspensionBlockerProps) {
  const { t } = useTranslation();
  const { open, update } = useBottomSheet();
  const { showWorkflow } = useChannelTalkChat();
  const {
    suspension,
    isSuspensionConfirmed,
    focusNonce,
    reserveBottomSheet,
    rememberBottomSheet,
    isBottomSheetOpen,
  } = useCommunitySuspensionState();

  const showSheet = useEffectEvent(() => {
    if (!suspension.isSuspended) return;
    const { description, period, reason } = describeSuspension(suspension, t);
    const sheet: BottomSheetOption = {
      title: t('커뮤니티 이용이 정지되었습니다.t'),
      description,
      Body2Component: (
        <View style={styles.facts}>
          <Fact label={t('기간.t')} value={period} />
          <Fact label={t('사유.t')} value={reason} />
        </View>
      ),
      primaryButton: {
        label: t('확인.t'),
        onPress: () => {
          setTimeout(onDismiss, BEFORE_LEAVING_MS);
          return true;
        },
      },
      secondaryButton: {
        label: t('이 조치가 잘못되었나요?.t'),
        onPress: () => {
          showWorkflow(ChannelTalkWorkflowId.EXCEPTION);
          return false;
        },
      },
      preventClosingUnlessClickButton: true,
    };
    if (reserveBottomSheet()) {
      if (open(sheet)) rememberBottomSheet();
    } else if (isBottomSheetOpen()) {
      update(sheet);
    }
  });

  // The news can come while another tab is in front, which has sheets of its own.
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isFocused && isSuspensionConfirmed) showSheet();
  }, [isFocused, isSuspensionConfirmed, suspension, focusNonce, t]);

  if (!suspension.isSuspended) return children;
  return (
    <StatusView>
      <StatusView.Icon icon={<GraySurprisedFaceLesserPandaIcon width={100} height={100} />} />
      <StatusView.Description text={t('커뮤니티 이용이 정지되었습니다.t')} />
    </StatusView>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 8, paddingHorizontal: 16, paddingTop: 20 },
  fact: { flexDirection: 'row' },
  label: { width: 56 },
  value: { flex: 1 },
});
