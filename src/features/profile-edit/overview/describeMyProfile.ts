import type { TextKey } from '@/core/i18n';
import type { ConsumableItem } from '@/core/api/records/store';
import type { DatingStyleResource } from '@/core/api/records/resource';

const PHOTO_SLOTS = 6;

/** The first photos, followed by empty places. */
export const getPhotoSlots = (images: readonly { path: string }[] = []): string[] =>
  Array.from({ length: PHOTO_SLOTS }, (_, index) => images[index]?.path ?? '');

/** The relationships that the user wants, then the kinds of dates; words that are no longer offered stay hidden. */
export const getDatingStyleNames = (
  stored: readonly string[] = [],
  { desiredRelationship = [], dateStyle = [] }: Partial<DatingStyleResource> = {},
): string[] =>
  [desiredRelationship, dateStyle].flatMap((offered) =>
    stored.filter((name) => offered.includes(name)),
  );

/** Only a free change opens the lock of the nickname. */
export const isNicknameLocked = ({ isConsumable, itemCategory, balance = 0 }: ConsumableItem) =>
  !(isConsumable && itemCategory === 'goods' && balance > 0);

/** What an introduction brings. */
export const getIntroductionPromise = (gender: string | undefined): TextKey =>
  gender === 'M' ? '매칭률이 높아져요.t' : '더 매력적인 친구를 만날 확률이 높아져요.t';
