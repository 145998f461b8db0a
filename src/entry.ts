import '@/platform/page-frame';
// Before whoever stores something.
import '@/platform/page-storage';
// Both read the browser's history before the router does.
import '@/platform/browser-history';
import '@/platform/opening-link';
import 'expo-router/entry';
import '@/core/push/registerBackgroundHandler';
