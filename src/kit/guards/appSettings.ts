/*
 * Describes the document that configures one application. All four top sections must be there, yet
 * the fields inside `application` and `theming` are optional, so an empty record is enough for
 * either. The sections are constants built when the module loads, so each has to stand above
 * AppSettingsGuard, which takes them in.
 */
import * as t from 'io-ts';
import { Apis } from '../constants/modelEnums';
import { AppSettingsFeaturesGuard } from './appFeatures';
import { createEnum, createGuard, nullable } from './guardKit';
import { ImageGuard } from './image';

/**
 * `{ name: null }` passes, but `{ enabled: null }` does not: without `nullable` a field may be
 * missing, not null.
 */
export const AppSettingsApplicationGuard = createGuard('Application', null, {
  name: nullable(t.string),
  enabled: t.boolean,
});

/** Any record passes; the other two tell what the CMS writes into it. */
export const AppSettingsApiGuard = createGuard(
  'Api',
  t.union([
    t.UnknownRecord,
    t.record(
      createEnum(Apis, 'Apis'),
      createGuard('ApiSettings', null, { externalServices: t.UnknownArray }),
    ),
    createGuard('ApiMetadata', null, {
      namespace: t.string,
      externalMetadataIntegration: t.boolean,
    }),
  ]),
);

const Colors = createGuard('Colors', null, {
  accent: nullable(t.string),
  primary: nullable(t.string),
  tertiary: nullable(t.string),
  secondary: nullable(t.string),
  background: nullable(t.string),
  textPrimary: nullable(t.string),
  textSecondary: nullable(t.string),
});

/**
 * Images come as lists, even for one logo.
 */
export const AppSettingsThemingGuard = createGuard('Theming', null, {
  colors: Colors,
  background: t.array(ImageGuard),
  logo: t.array(ImageGuard),
});

/** The document of the CMS that configures one application. */
export const AppSettingsGuard = createGuard('AppSettings', {
  application: AppSettingsApplicationGuard,
  api: AppSettingsApiGuard,
  features: AppSettingsFeaturesGuard,
  theming: AppSettingsThemingGuard,
});
export type AppSettings = t.TypeOf<typeof AppSettingsGuard>;
