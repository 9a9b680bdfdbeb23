export { createExpoVideoDriver as createDriver } from './expo/expoVideoDriver';
