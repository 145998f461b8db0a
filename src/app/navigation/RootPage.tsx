import { Redirect } from 'expo-router';

import { ScreenName } from '@/core/navigation/ScreenName';

export const RootPage = () => <Redirect href={`/${ScreenName.HomeTabScreen}`} />;
