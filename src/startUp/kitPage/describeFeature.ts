/** "pinProtection" and "binge_watching" as a person writes them. */
const toWords = (name: string): string => {
  const words = name.replace(/_/g, ' ').replace(/([a-z])([A-Z])/g, '$1 $2');
  // "pin Protection" becomes "Pin protection". Capitals in a row are not split and lose their
  // case: "useTVMode" ends as "Use tvmode".
  return words.charAt(0).toUpperCase() + words.slice(1).toLowerCase();
};

/**
 * Calls itself for lists and nested objects, so `{ profileManagement: 5 }` gives "Profile
 * management 5".
 */
function write(value: unknown): string {
  if (typeof value === 'boolean') return value ? 'yes' : 'no';
  if (Array.isArray(value)) return value.map(write).join(', ');
  // Null has the type 'object' and must be caught here, because `Object.entries` throws on it.
  if (typeof value !== 'object' || value === null) return String(value);
  return Object.entries(value)
    .map(([name, part]) => `${toWords(name)} ${write(part)}`)
    .join(', ');
}

interface FeatureDescription {
  name: string;
  /** Undefined for a feature without a switch. */
  isOn?: boolean;
  details: string[];
}

export function describeFeature(name: string, feature: unknown): FeatureDescription {
  if (typeof feature !== 'object' || feature === null)
    return { name: toWords(name), details: [write(feature)] };
  // The switch is taken out, so that it doesn't appear among the details again.
  const { enabled, ...rest } = feature as Record<string, unknown>;
  return {
    name: toWords(name),
    isOn: typeof enabled === 'boolean' ? enabled : undefined,
    details: Object.entries(rest).map(([part, value]) => `${toWords(part)}: ${write(value)}`),
  };
}
