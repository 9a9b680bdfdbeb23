export { makeApplication } from './application';
export * from './builtInCms';
export * from './labels';
