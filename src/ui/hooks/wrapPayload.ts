export { wrapPayload } from './routeParams';
