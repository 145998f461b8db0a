import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUrl } from '@/core/config/useUrl';
import { useCountry } from '@/core/market';
import { readFlag, wrapPayload } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useScreenParams } from '@/core/navigation/useParams';
import { getFormattedAddress } from '@/core/profile/getFormattedAddress';
import { drinkingOptions, findHabitLabel, smokingOptions } from '@/core/profile/habitOptions';
import { useMyProfile } from '@/core/session';
import { useActionPrice } from '@/core/store/actionPrice';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useTagNotification } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ChoiceFieldKey } from '../fields/choiceFields';
import type { TextFieldKey } from '../fields/textFields';
import { getEditTagCategoryMap, type TagCategory } from '../flow/tagCategories';
import {
  getDatingStyleNames,
  getIntroductionPromise,
  getPhotoSlots,
  isNicknameLocked,
} from './describeMyProfile';
import { ProfileEditItem } from './ProfileEditItem';
import { ProfileEditLocationItemHidden } from './ProfileEditLocationItemHidden';
import { ProfileEditPersonalityTestSection } from './ProfileEditPersonalityTestSection';
import { ProfileEditPhotoGrid } from './ProfileEditPhotoGrid';
import { ProfileEditPromptSection } from './ProfileEditPromptSection';
import { ProfileEditTagSection } from './ProfileEditTagSection';
import { ProfileEditTitleItem } from './ProfileEditTitleItem';

/** The server may still be taking in what the user did outside the app. */
const REFRESH_DELAY_MS = 1000;
const SCROLL_DELAY_MS = 500;

const open = (pathname: string) => () => safeRouter.navigate(pathname);
const openText = (textType: TextFieldKey) => () =>
  safeRouter.navigate({ pathname: ScreenName.ProfileEditTextTypeScreen, params: { textType } });
const openChoice = (selectType: ChoiceFieldKey) => () =>
  safeRouter.navigate({ pathname: ScreenName.ProfileEditSelectTypeScreen, params: { selectType } });
const openTags = (key: TagCategory) => () => {
  const { screenName, limit } = getEditTagCategoryMap()[key];
  safeRouter.navigate({ pathname: screenName, params: wrapPayload({ key, limit }) });
};

const Group = ({ children }: { children: ReactNode }) => (
  <View style={styles.group}>{children}</View>
);

/** The whole profile of the user; each part leads to its editor. */
export function ProfileEdit() {
  const { t } = useTranslation();
  const { isJapan, isKorea } = useCountry();
  const { bottom } = useSafeAreaInsets();
  const { external } = useUrl();
  const toast = useTagNotification();
  const { isScrollToEnd, isRejected } = useScreenParams({
    isScrollToEnd: readFlag,
    isRejected: readFlag,
  });
  const { data: myProfile, refetch } = useMyProfile({ enabled: true, staleTime: 2000 });
  const { consumableItem } = useActionPrice('change_nickname');
  const scroll = useRef<ScrollView>(null);

  const profile = myProfile?.data.profile;
  const property = profile?.property;
  const resource = myProfile?.meta?.resource;
  const address = getFormattedAddress(property?.geolocation);
  const locationTitle = isJapan ? t('활동 지역.t') : t('위치.t');
  const introduction = property?.introduction;
  const tagNames = getEditTagCategoryMap();

  useAppForegroundBackground({
    onForeground: () => setTimeout(() => void refetch(), REFRESH_DELAY_MS),
  });

  useEffect(() => {
    if (!isScrollToEnd) return;
    const timer = setTimeout(
      () => scroll.current?.scrollToEnd({ animated: true }),
      SCROLL_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [isScrollToEnd]);

  const askForChanges = useEffectEvent(() =>
    toast.open({ type: 'negative', message: t('프로필 수정이 필요해요.t') }),
  );
  useEffect(() => {
    if (isRejected) askForChanges();
  }, [isRejected]);

  const habit = (options: Parameters<typeof findHabitLabel>[0], stored: string | undefined) => {
    const label = findHabitLabel(options, stored);
    return label ? t(label) : stored;
  };

  return (
    <ScrollView ref={scroll} contentContainerStyle={{ paddingBottom: bottom + 16 }}>
      <ProfileEditPhotoGrid
        imagePaths={getPhotoSlots(profile?.images)}
        onPress={open(ScreenName.EditProfileImageScreen)}
      />
      <Touchable
        role="link"
        label={t('호감가는 프로필을 위한 Tip.t')}
        onPress={() =>
          safeRouter.navigate({
            pathname: ScreenName.ModalCommonWebViewScreen,
            params: { uri: external.profileGuideline, showProgress: 'true' },
          })
        }
        style={({ pressed }) => [styles.tip, pressed && styles.pressed]}
      >
        <Typography variant="subButtonSb" color="black-op-60" style={styles.underlined}>
          {t('호감가는 프로필을 위한 Tip.t')}
        </Typography>
      </Touchable>

      <Group>
        <ProfileEditItem
          title={t('닉네임.t')}
          value={profile?.nickname}
          isLock={isNicknameLocked(consumableItem)}
          onPress={open(ScreenName.ProfileEditNicknameScreen)}
        />
      </Group>

      <Group>
        <ProfileEditPersonalityTestSection
          mbti={property?.mbti}
          personalityTestDetails={myProfile?.custom.personalityTestDetails ?? []}
          onPressTitle={open(ScreenName.PersonalityTestEditScreen)}
        />
      </Group>

      <Group>
        <ProfileEditTitleItem>{t('자기소개.t')}</ProfileEditTitleItem>
        <Touchable
          label={[t('자기소개.t'), introduction].filter(Boolean).join(', ')}
          onPress={open(ScreenName.IntroductionEditScreen)}
          style={({ pressed }) => [styles.introduction, pressed && styles.pressed]}
        >
          <Typography variant="bigBody1B" color={introduction ? 'black' : 'black-op-20'}>
            {introduction || t('회원님의 매력을 소개해줄래요?.t')}
          </Typography>
        </Touchable>
        <Typography variant="caption1M" color="gray-500" style={styles.caption}>
          {t(
            '자기소개를 작성하면 {{value}} 단, SNS 아이디 등 연락처 입력 시 서비스 이용이 제한될 수 있어요.t',
            { value: t(getIntroductionPromise(profile?.gender)) },
          )}
        </Typography>
      </Group>

      <Group>
        <ProfileEditPromptSection />
      </Group>

      <Group>
        <ProfileEditItem title={t('생일.t')} value={profile?.birthday.split(' ')[0]} />
        <ProfileEditItem
          title={t('성별.t')}
          value={profile?.gender === 'M' ? t('남성.t') : t('여성.t')}
        />
        {isJapan && address && !property?.isLocationVisible ? (
          <ProfileEditLocationItemHidden
            title={locationTitle}
            address={address}
            onPress={open(ScreenName.ProfileEditGeolocationScreen)}
          />
        ) : (
          <ProfileEditItem
            title={locationTitle}
            value={address}
            onPress={open(ScreenName.ProfileEditGeolocationScreen)}
          />
        )}
      </Group>

      <Group>
        <ProfileEditItem
          title={t('직장.t')}
          value={property?.company}
          onPress={openText('company')}
        />
        <ProfileEditItem title={t('직업.t')} value={property?.job} onPress={openText('job')} />
        <ProfileEditItem
          title={t('학교.t')}
          value={property?.education}
          onPress={openText('education')}
        />
      </Group>

      <Group>
        <ProfileEditItem
          title={t('키.t')}
          value={property?.height ? `${property.height}cm` : undefined}
          onPress={open(ScreenName.ProfileEditHeightScreen)}
        />
        <ProfileEditItem
          title={t('음주.t')}
          value={habit(drinkingOptions, property?.drinking)}
          onPress={openChoice('drinking')}
        />
        <ProfileEditItem
          title={t('흡연.t')}
          value={habit(smokingOptions, property?.smoking)}
          onPress={openChoice('smoking')}
        />
        {isKorea && (
          <ProfileEditItem
            title={t('종교.t')}
            value={property?.religion && resource?.religion?.[property.religion]}
            onPress={openChoice('religion')}
          />
        )}
      </Group>

      <Group>
        <ProfileEditTagSection
          title={tagNames.datingStyle.name}
          icon="HeartOverlap"
          names={getDatingStyleNames(property?.datingStyle, resource?.datingStyle)}
          onPress={openTags('datingStyle')}
        />
        <ProfileEditTagSection
          title={tagNames.interest.name}
          icon="RatingUp"
          names={property?.interests ?? []}
          onPress={openTags('interest')}
        />
        <ProfileEditTagSection
          title={tagNames.avoid.name}
          icon="RatingDown"
          names={property?.avoid ?? []}
          onPress={openTags('avoid')}
        />
        <ProfileEditTagSection
          title={tagNames.lifestyle.name}
          icon="HomeSimple"
          names={property?.lifestyles ?? []}
          onPress={openTags('lifestyle')}
        />
      </Group>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 24 },
  tip: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  underlined: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.6 },
  introduction: {
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    borderTopLeftRadius: 2,
    backgroundColor: MirvoColor.Gray200,
  },
  caption: { marginTop: 8, marginHorizontal: 16 },
});
