export { cutHtml, getTextLength, readHtml } from './readHtml';
export { HtmlParagraphs, renderHTMLText } from './renderHTMLText';
