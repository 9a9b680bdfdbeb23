export { InfoPage as default, InfoPage, type InfoPageProps } from './InfoPage';
