/*
 * Turns a Refused into the status and JSON body that a client receives. The localised message is
 * the refusal's own wording for the locale if it has one, else the documents' text for its code.
 */
import type { Documents, Language } from '../data/types.ts';
import type { Answer, Refused } from './answer.ts';

export interface Refusal {
  success: false;
  errorCode: string;
  errorMessage: string;
  localizedMessage: string;
}

export function describeRefusalFields(
  refused: Refused,
  documents: Documents,
  locale: Language,
): Refusal {
  return {
    success: false,
    errorCode: refused.code,
    errorMessage: refused.message,
    localizedMessage: refused.words?.[locale] ?? documents.refusalText(refused.code),
  };
}

export function answerRefusal(refused: Refused, documents: Documents, locale: Language): Answer {
  return { status: refused.status, body: describeRefusalFields(refused, documents, locale) };
}
