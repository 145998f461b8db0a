import '@/platform/page-frame';

import './lateParts';
import 'expo-router/entry';
