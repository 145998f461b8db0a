export { firebaseMessaging } from './firebaseMessaging';
