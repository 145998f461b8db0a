import type { Gender } from '@/core/api/records/common';

export const genderLabels = { F: '여성.t', M: '남성.t' } as const satisfies Record<Gender, string>;

export const otherGender = (gender: Gender): Gender => (gender === 'F' ? 'M' : 'F');
