export { Chip as BaseChip } from './Chip';
export { MbtiChip } from './MbtiChip';
