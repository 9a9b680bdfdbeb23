export {
  KitProgressBar as default,
  ProgressBar,
  ProgressBar as NativeProgressBar,
} from './ProgressBar';
