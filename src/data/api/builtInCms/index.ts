export * from './builtInCms';
export * from './labels';
