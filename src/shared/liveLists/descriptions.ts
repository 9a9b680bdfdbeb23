import { Device } from '@/base/device';
import { getHoursAndMinutes } from '@/base/time/digits';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items';
import { getAssetTitle, getProgressPercentage } from '@/models/rules/assetHelpers';

export interface ProgramDescription {
  startTime: string;
  title: string;
}

interface ProgramRowDescription {
  title: string;
  subtitle: string;
  /** In percent. */
  progress: number;
}

const LONGEST_SUBTITLE = 30;
const CUT_SUBTITLE = Device.isTablet ? 20 : 35;

// Lists also describe programmes that the back end left out: those have neither times nor title.

const getTime = (time: number | undefined): string => (time ? getHoursAndMinutes(time) : '');

const withSeparator = (text: string | undefined): string => (text ? ` | ${text}` : '');

function getProgramTitle(program: ProgramModel, hideCategory: boolean): string {
  return program.getTitle() + (hideCategory ? '' : withSeparator(program.getCategory()));
}

export const createLiveDescription = (
  program: ProgramModel,
  hideCategory = false,
): ProgramDescription => ({
  startTime: getTime(program.getStartTime()),
  title: getProgramTitle(program, hideCategory),
});

export const createNextDescription = (
  program: ProgramModel,
  hideCategory = false,
): ProgramDescription => ({
  startTime: getTime(program.getStartTime()),
  title:
    getProgramTitle(program, hideCategory) +
    withSeparator(program.getMetaData().getParentalRatingString()),
});

export const createAdultLockedDescription = (program: ProgramModel): ProgramDescription => ({
  startTime: getTime(program.getStartTime()),
  title: t('COMMON.LOCKED_ADULT_CONTENT'),
});

export function createProgramDescription(program: ProgramModel): ProgramRowDescription {
  const [start, end] = [getTime(program.getStartTime()), getTime(program.getEndTime())];
  const text = (start && end ? `${start}-${end}` : '') + withSeparator(program.getCategory());
  return {
    title: getAssetTitle(program),
    subtitle: text.length > LONGEST_SUBTITLE ? `${text.slice(0, CUT_SUBTITLE)}... ` : text,
    progress: getProgressPercentage(program),
  };
}
