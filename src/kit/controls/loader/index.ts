export { getLoaderStyles, Loader as View, Loader as default } from './Loader';
