// A tag that is never closed takes the rest of the text with it.
const TAGS_AND_SIGNS = /<[^>]*>?|&(?:nbsp|zwnj|raquo|laquo|gt);/g;

export const stripHtmlTags = (text: string): string => text.replace(TAGS_AND_SIGNS, '');
