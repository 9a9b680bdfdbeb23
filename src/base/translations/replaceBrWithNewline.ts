export const replaceBrWithNewline = (text = ''): string =>
  // Most texts hold no tag, and a guide page asks for thousands of them.
  text.includes('<') ? text.replace(/<br[^>]*>/gi, '\n').replace(/<\/br[^>]*>/gi, '') : text;
