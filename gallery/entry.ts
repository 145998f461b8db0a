import '@/platform/page-frame';

import './lateParts';
import 'expo-router/entry';

import { launchScreen } from '@/platform/launch-screen';

// No splash takes its place here.
launchScreen.hide();
