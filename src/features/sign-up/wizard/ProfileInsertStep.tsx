import type { Gender } from '@/core/api/records/common';

import { LocationStep } from '../location/LocationStep';
import type { ProfileDraft } from '../state/signupAtoms';
import type { ProfileInsertStepKey } from './profileInsertStepKeys';
import { BirthdayStep } from './steps/BirthdayStep';
import { EducationStep } from './steps/EducationStep';
import { EmailStep } from './steps/EmailStep';
import { GenderStep } from './steps/GenderStep';
import { DrinkingStep, SmokingStep } from './steps/HabitSteps';
import { HeightStep } from './steps/HeightStep';
import { JobStep } from './steps/JobStep';
import { NicknameStep } from './steps/NicknameStep';
import { PreferredGenderStep } from './steps/PreferredGenderStep';
import { ReligionStep } from './steps/ReligionStep';

type ProfileInsertStepProps = {
  stepKey: ProfileInsertStepKey;
  isActive: boolean;
  draft: ProfileDraft;
  onChangeDraft: (fields: Partial<ProfileDraft>) => void;
  onChangeGender: (gender: Gender) => void;
  onNext: () => void;
};

/** The page that asks for one field of the draft. */
export function ProfileInsertStep({
  stepKey,
  isActive,
  draft,
  onChangeDraft,
  onChangeGender,
  onNext,
}: ProfileInsertStepProps) {
  const frame = { isActive, onNext };
  switch (stepKey) {
    case 'gender':
      return <GenderStep {...frame} value={draft.gender} onChange={onChangeGender} />;
    case 'preferredGenders':
      return (
        <PreferredGenderStep
          {...frame}
          userGender={draft.gender}
          value={draft.preferredGenders}
          onChange={(preferredGenders) => onChangeDraft({ preferredGenders })}
        />
      );
    case 'birthday':
      return (
        <BirthdayStep
          {...frame}
          value={draft.birthday}
          onChange={(birthday) => onChangeDraft({ birthday })}
        />
      );
    case 'nickname':
      return (
        <NicknameStep
          {...frame}
          value={draft.nickname}
          onChange={(nickname) => onChangeDraft({ nickname })}
        />
      );
    case 'email':
      return (
        <EmailStep {...frame} value={draft.email} onChange={(email) => onChangeDraft({ email })} />
      );
    case 'location':
      return (
        <LocationStep
          {...frame}
          value={draft.geolocation}
          coordsValue={draft.locationCoords}
          isLocationVisible={draft.isLocationVisible}
          onChange={({ geolocation, coords, isLocationVisible }) =>
            onChangeDraft({
              geolocation,
              ...(coords && { locationCoords: coords }),
              ...(isLocationVisible !== undefined && { isLocationVisible }),
            })
          }
        />
      );
    case 'job':
      return (
        <JobStep
          {...frame}
          value={draft.job ?? undefined}
          onChange={(job) => onChangeDraft({ job })}
        />
      );
    case 'height':
      return (
        <HeightStep
          {...frame}
          value={draft.height ?? undefined}
          onChange={(height) => onChangeDraft({ height })}
        />
      );
    case 'education':
      return (
        <EducationStep
          {...frame}
          value={draft.education ?? undefined}
          onChange={(education) => onChangeDraft({ education })}
        />
      );
    case 'drinking':
      return (
        <DrinkingStep
          {...frame}
          value={draft.drinking}
          onChange={(drinking) => onChangeDraft({ drinking })}
        />
      );
    case 'smoking':
      return (
        <SmokingStep
          {...frame}
          value={draft.smoking}
          onChange={(smoking) => onChangeDraft({ smoking })}
        />
      );
    case 'religion':
      return (
        <ReligionStep
          {...frame}
          value={draft.religion}
          onChange={(religion) => onChangeDraft({ religion })}
        />
      );
  }
}
