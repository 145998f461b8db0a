import { firebaseMessaging } from './firebaseMessaging';
import { quitOrBackgroundNotificationHandler } from './quitOrBackgroundNotificationHandler';

// A message can start the app without any screen: its handler has to be there once the code is loaded.
firebaseMessaging.setBackgroundMessageHandler(quitOrBackgroundNotificationHandler);
