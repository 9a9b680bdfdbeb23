import { isFactorTv } from '../../runtime/flags';
import { MobileDateTimePicker } from './MobileDateTimePicker';
import { TvDateTimePicker } from './TvDateTimePicker';

/** Each device ignores what only the other form knows. */
export const DateTimePicker = (
  isFactorTv ? TvDateTimePicker : MobileDateTimePicker
) as typeof MobileDateTimePicker;
