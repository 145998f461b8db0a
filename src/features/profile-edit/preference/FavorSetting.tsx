import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MyProfileRecord, ProfilePreference } from '@/core/api/records/profile';
import { useMyProfile } from '@/core/session';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { Divider } from '@/ui/components/Divider';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { getShownAgeRange } from './ageRange';
import { AgeRangeSection } from './AgeRangeSection';
import { AreaOfActivitySection } from './AreaOfActivitySection';
import { DesiredRelationshipSection } from './DesiredRelationshipSection';
import { GenderSelectSection, type GenderChoice } from './GenderSelectSection';
import { LocationSection } from './LocationSection';
import { useFavorPreference } from './useFavorPreference';

const getGenderChoice = (genders: ProfilePreference['genders'] = []): GenderChoice | undefined =>
  genders.length > 1 ? 'ALL' : genders[0];

const Caption = ({ children }: { children: string }) => (
  <Typography variant="caption1M" color="black-op-40">
    {children}
  </Typography>
);

const line: ReactNode = <Divider weight={0.5} color={MirvoColor.BlackOp20} />;

function FavorForm({ profile }: { profile: MyProfileRecord }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const preference: Partial<ProfilePreference> = profile.preference ?? {};
  const changePreference = useFavorPreference(profile.preference);
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View style={styles.guide}>
        <Caption>{t('선호에 맞춰 케미가 좋을 것 같은 유저를 추천드려요.t')}</Caption>
        <Caption>{t('지나치게 한정적으로 설정하면 추천이 원활하지 않을 수 있어요.t')}</Caption>
      </View>
      <GenderSelectSection
        defaultValue={getGenderChoice(preference.genders)}
        onChange={({ value }) =>
          changePreference({ genders: value === 'ALL' ? ['F', 'M'] : [value] })
        }
      />
      <DesiredRelationshipSection />
      {line}
      <AgeRangeSection
        defaultValue={getShownAgeRange(preference)}
        onChange={({ min, max }) => changePreference({ minAge: min, maxAge: max })}
      />
      {line}
      <View style={styles.place}>
        <CountryVariant
          KR={
            <LocationSection
              address={profile.property.geolocation?.join(' ') ?? ''}
              userId={profile.userId}
            />
          }
          JP={
            <AreaOfActivitySection
              geolocation={[preference.geolocation ?? ''].flat()[0] ?? ''}
              onChange={(geolocation) => changePreference({ geolocation })}
            />
          }
        />
      </View>
      <View style={{ height: bottom }} />
    </ScrollView>
  );
}

/** Whom the user wants to meet. Each change is saved by itself. */
export function FavorSetting() {
  const { data: myProfile } = useMyProfile({ enabled: true, staleTime: 0 });
  const profile = myProfile?.data.profile;
  // The form takes what it shows when it opens, so it opens anew should the preference come late.
  return profile && <FavorForm key={profile.preference ? 'known' : 'new'} profile={profile} />;
}

const styles = StyleSheet.create({
  place: { paddingTop: 8 },
  guide: {
    gap: 2,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.Gray200,
  },
});
