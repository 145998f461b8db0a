import { translate } from '@/core/i18n';

const KILOMETRE = 1000;
const FAR = 1000 * KILOMETRE;

/** How far away a person is, never more exact than the app wants to tell. Takes metres. */
export function getFormatDistance(distance?: number | null): string {
  if (distance === undefined || distance === null) return '';
  if (distance <= 100) return translate('100m 이내.t');
  if (distance < KILOMETRE) return `${Math.floor(distance / 10) * 10}m`;
  if (distance <= FAR) return `${Math.floor(distance / 100) / 10}km`;
  const kilometres = String(Math.floor(distance / KILOMETRE));
  return `${kilometres.replace(/\B(?=(\d{3})+$)/g, ',')}km`;
}
