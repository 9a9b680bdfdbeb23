export { cutHtml, getTextLength } from './htmlRuns';
export { HtmlParagraphs, renderHTMLText } from './renderHTMLText';
export { useHtml } from './useHtml';
