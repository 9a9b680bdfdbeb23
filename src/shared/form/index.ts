export { FormField } from './FormField';
export { FormPage, FormText } from './FormPage';
export { FormScreen } from './FormScreen';
export { submitOnEnter } from './submitOnEnter';
export { useRequest } from './useRequest';
