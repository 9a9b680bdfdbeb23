export { InfoPage as default, InfoPage } from './InfoPage';
