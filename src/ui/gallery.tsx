/*
 * Joins the sample sections of four modules into one list, buttons first and content last, and
 * loads the sample texts when it is imported.
 */
import type { GallerySection } from '@/kit/gallerySamples/frames';
import { buttonSections } from './gallerySamples/buttons';
import { contentSections } from './gallerySamples/content';
import { dialogSections } from './gallerySamples/dialogs';
import { inputSections } from './gallerySamples/inputs';
import { loadSampleTexts } from './gallerySamples/texts';

loadSampleTexts();

export const sections: GallerySection[] = [
  ...buttonSections,
  ...inputSections,
  ...dialogSections,
  ...contentSections,
];
