/** Tables that many screens need, under the names by which they take them. */
export { createQueryKey } from '@/core/api';
export { APP_SCHEME } from '@/core/config/appScheme';
export { ScreenName } from '@/core/navigation/ScreenName';
export { getMbti } from '@/ui/components/getMbti';
export { MirvoColor as Color } from '@/ui/tokens/colors';
export { TextInputColors } from '@/ui/tokens/textInputColors';
