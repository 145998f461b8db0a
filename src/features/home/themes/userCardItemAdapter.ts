import type { IrregularCardItem } from '@/core/api/records/recommendation';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { translate } from '@/core/i18n';
import { getFormatDistance } from '@/people/cards/getFormatDistance';

import type { SimpleCardItem } from './SimpleUserCard';

const isText = (text: string | undefined): text is string => Boolean(text);

/** What a theme tells of a person: why they are in it, beside their age and distance. */
export function userCardItemAdapter({
  theme,
  item,
}: {
  theme: string;
  item: IrregularCardItem;
}): SimpleCardItem {
  const { images, isProfileUnlock, createdAt, lastActivityAt, personalityTestResults } = item;
  const age = `${item.age}${translate('세.t')}`;
  // Empty for people who don't tell where they are.
  const distance = getFormatDistance(item.distance);
  const since = (
    key: '{{value}} 가입.t' | '{{value}} 접속.t',
    time: string | undefined,
  ): string | undefined => time && translate(key, { value: getFormatTimeAgo(time) });
  const person = { images, isProfileUnlock };

  switch (theme) {
    case 'personality_test_yasu':
      return {
        ...person,
        basicInfos: [age, distance].filter(isText),
        tag: personalityTestResults[0]?.title,
      };
    case 'recently_join':
      return {
        ...person,
        basicInfos: [age],
        subInfos: [distance, since('{{value}} 가입.t', createdAt)].filter(isText),
      };
    case 'recently_connect':
      return {
        ...person,
        basicInfos: [age],
        subInfos: [distance, since('{{value}} 접속.t', lastActivityAt)].filter(isText),
      };
    default:
      return { ...person, basicInfos: [age], subInfos: [distance].filter(isText) };
  }
}
