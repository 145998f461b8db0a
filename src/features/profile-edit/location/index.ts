export { AreaOfActivityForm } from './AreaOfActivityForm';
export { LocationMapField } from './LocationMapField';
export { StaticLocationMap } from './StaticLocationMap';
