export { DotBadge } from './DotBadge';
export { NumberBadge } from './NumberBadge';
