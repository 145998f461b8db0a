import type { Gender, Market } from '@/core/api/records/common';
import { translate } from '@/core/i18n';
import { getFormattedAddress } from '@/core/profile/getFormattedAddress';
import { formatWeekDeadlineMessage } from '@/people/cards/formatWeekDeadlineMessage';
import { getFormatDistance } from '@/people/cards/getFormatDistance';
import { getFormattedSyncSummary } from '@/people/cards/getFormattedSyncSummary';
import type { SyncAnswers } from '@/people/cards/selectSyncTags';

export type StationInfo = {
  geolocation?: readonly string[];
  /** Metres. */
  distance?: number;
  job?: string;
  /** Of a like that can still be accepted. */
  createdAt?: string;
  syncAnswers?: SyncAnswers;
  isMutualHighRating: boolean;
  isLocationVisible?: boolean;
};

type Viewer = { country: Market; gender?: Gender };
type InfoText = { text: string; isStrong?: boolean };

/** The two things about a person that count most in a row of the station. */
export function selectStationInfo(person: StationInfo, { country, gender }: Viewer): InfoText[] {
  const { job, createdAt, syncAnswers, isMutualHighRating, isLocationVisible } = person;
  const isMan = gender === 'M';
  const address = getFormattedAddress(person.geolocation);
  const isWholeAddress = country === 'KR' || isLocationVisible;
  const place = isWholeAddress ? address : address.split(' ')[0];
  const distance = country === 'KR' ? getFormatDistance(person.distance) : undefined;

  const whereabouts = isMan ? (distance ?? place) : place;
  const fact = isMan ? whereabouts : job || place;
  const summary = getFormattedSyncSummary({ syncAnswers });
  const strong = (text: string) => ({ text, isStrong: true });
  const texts = (first: string | InfoText = '', second = ''): InfoText[] =>
    [typeof first === 'string' ? { text: first } : first, { text: second }].filter(
      ({ text }) => text !== '',
    );

  if (createdAt)
    return texts(summary ? strong(summary) : whereabouts, formatWeekDeadlineMessage(createdAt));
  if (isMutualHighRating) {
    const mutual = isMan ? translate('서로 호감있어요.t') : translate('나에게 관심있어요.t');
    return texts(strong(mutual), fact);
  }
  if (summary) return texts(strong(summary), fact);
  return texts(place, isMan ? distance : job);
}
