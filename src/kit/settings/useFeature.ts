import { type Features, type ServiceConfig, useAppSettingsData } from './AppSettingsData';

/** Names may come from outside; what each record inherits is no setting. */
const findOwn = <Entries extends object, Name extends keyof Entries>(
  entries: Entries | null | undefined,
  name: Name,
) => (entries && Object.hasOwn(entries, name) ? (entries[name] ?? undefined) : undefined);

/** A section of the application's settings, which must be there. */
export function useSettings<Name extends keyof ServiceConfig>(
  name: Name,
): NonNullable<ServiceConfig[Name]> {
  const section = findOwn(useAppSettingsData().serviceConfigData.data, name);
  if (section === undefined) {
    throw new Error(
      `Settings '${name}' is missing. Ensure the settings is provided by the Corvane or set in the unvexa configuration file.`,
    );
  }
  return section;
}

/** A feature as it was set, switched off or not, or the fallback while nobody has set it. */
export function useFeature<Name extends keyof Features>(
  name: Name,
): NonNullable<Features[Name]> | undefined;
export function useFeature<Name extends keyof Features>(
  name: Name,
  fallback: NonNullable<Features[Name]>,
): NonNullable<Features[Name]>;
export function useFeature<Name extends keyof Features>(name: Name, fallback?: Features[Name]) {
  return findOwn(useAppSettingsData().serviceConfigData.data?.features, name) ?? fallback;
}
