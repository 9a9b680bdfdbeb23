import type { MenuEntry } from '@/models/cms/menuEntry';

/** Name of a section or tab. Editors may leave it out, or give a blank. */
export const getEntryLabel = ({ label, slug }: MenuEntry): string => (label?.trim() ? label : slug);
