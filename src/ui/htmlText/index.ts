export { cutHtml, getTextLength } from './htmlRuns';
export { makeLinkProps } from './linkProps';
export { HtmlParagraphs, renderHTMLText } from './renderHTMLText';
export { useHtml } from './useHtml';
