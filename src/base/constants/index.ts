export { APP_CONSTANTS } from './appConstants';
