import type { TextKey } from '@/core/i18n';

type TextField = { title: TextKey; name: TextKey };

/** The fields of the profile that are answered in a few words. */
export const textFields = {
  company: { title: '직장을 알려주세요.t', name: '직장.t' },
  job: { title: '직업을 알려주세요.t', name: '직업.t' },
  education: { title: '학교를 알려주세요.t', name: '학교.t' },
} satisfies Record<string, TextField>;

export type TextFieldKey = keyof typeof textFields;
