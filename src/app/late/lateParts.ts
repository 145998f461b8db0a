/**
 * What nobody needs for the first page. Browsers load it as one file: what two such files share, the
 * bundler would put into the first page.
 */
export { checkRequestData } from '@/core/bridge/requestSchemas';
export { LabFab } from '@/features/lab/LabFab';
export { StoreConnection } from '@/features/store/core/StoreConnection';
export { InternalNotificationBanner } from '@/ui/overlays/InternalNotificationBanner';
export * as sheetParts from '@/ui/sheets/sheetParts';

export * as pageSheets from './pageSheets';
export * as screens from '../screens/laterScreens';
