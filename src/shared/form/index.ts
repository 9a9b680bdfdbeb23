export { FormField } from './FormField';
export { FormPage, FormText } from './FormPage';
export { FormScreen } from './FormScreen';
export { LoadingPage } from './LoadingPage';
export { NotLoaded } from './NotLoaded';
export { submitOnEnter } from './submitOnEnter';
export { useLoad } from './useLoad';
export { useLookUp } from './useLookUp';
export { useRequest } from './useRequest';
