import { useTranslation } from 'react-i18next';

import { deviceContacts, type DeviceContact } from '@/platform/contacts';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

const SHEET_MS = 200;

/** All numbers as they are written, the last contact's first: the server counts from the front. */
const collectPhoneNumbers = (contacts: readonly DeviceContact[]): string[] =>
  contacts
    .flatMap(({ phoneNumbers }) => phoneNumbers)
    .filter((number) => typeof number === 'string')
    .reverse();

export function useContacts() {
  const { t } = useTranslation();
  const bottomSheet = useBottomSheet();
  const openSettings = useOpenSettings();

  const leadToSettings = () =>
    bottomSheet.open({
      title: t('연락처 접근 권한이 필요해요.t'),
      description: t('설정에서 연락처 권한을 허용해주세요.t'),
      primaryButton: {
        label: t('설정으로 이동.t'),
        onPress: () => {
          setTimeout(() => void openSettings(), SHEET_MS);
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });

  /** The numbers in the device's contacts; null when the user doesn't let the app read them. */
  const getContact = async (): Promise<string[] | null> => {
    if ((await deviceContacts.isAllowed()) || (await deviceContacts.requestAccess())) {
      return collectPhoneNumbers(await deviceContacts.readAll());
    }
    leadToSettings();
    return null;
  };

  return { getContact };
}
