import type { TextKey } from '@/core/i18n';
import type { Country } from '@/core/market';

export const anyGenderLabels: Record<Country, TextKey> = { KR: '모두.t', JP: '지정 안 함.t' };
