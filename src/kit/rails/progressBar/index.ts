export { ProgressBar_Tarsil as default, ProgressBar_Tarsil as View } from './ProgressBarTarsil';
export { getLinearGradientStyles, getProgressBarStyles } from './progressBarStyles';
