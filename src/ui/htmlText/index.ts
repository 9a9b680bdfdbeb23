export { renderHTMLText } from './renderHTMLText';
