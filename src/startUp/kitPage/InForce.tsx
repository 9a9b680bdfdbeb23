/*
 * Shows what the running kit application is set to: its features, its language and its theme, side
 * by side in a wide window and stacked in a narrow one. The values come from the kit's settings,
 * from i18next and from the theme context, so the page must be drawn beneath their providers.
 * Nothing is passed down from InForce; each section reads what it shows through hooks, and the
 * parts share one style sheet derived from the current theme.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { Text, View } from '@/kit/primitives';
import { useSettings } from '@/kit/settings/useFeature';
import { type FontVariantName, readTheme, useTheme } from '@/kit/theme';
import { describeFeature } from './describeFeature';
import { getInForceStyles } from './inForceStyles';

/**
 * Window width, not screen width: at 900 there are two columns, at 899 one.
 */
const TWO_COLUMNS_FROM = 900;

/**
 * The styles are asked for anew on each drawing, so they follow a change of theme.
 */
const useSheet = () => getInForceStyles(useTheme().theme);

function Section({ title, children }: { title: string; children: ReactNode }) {
  const sheet = useSheet();
  return (
    <View style={sheet.section}>
      <Text style={sheet.sectionTitle} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  );
}

function Feature({ name, feature }: { name: string; feature: unknown }) {
  const { t } = useTranslation();
  const sheet = useSheet();
  // describeFeature turns a setting of unknown shape into texts. isOn has three cases: true and
  // false are written out as on and off, undefined leaves the word away. The details double as
  // React keys, so they should differ within one feature.
  const { name: title, isOn, details } = describeFeature(name, feature);
  return (
    <View style={sheet.row}>
      <View style={sheet.rowTexts}>
        <Text style={sheet.name}>{title}</Text>
        {details.map((detail) => (
          <Text key={detail} style={sheet.detail}>
            {detail}
          </Text>
        ))}
      </View>
      {isOn === undefined ? null : (
        <Text style={isOn ? sheet.on : sheet.off}>{t(isOn ? 'common.on' : 'common.off')}</Text>
      )}
    </View>
  );
}

function Features() {
  // Named only to keep it out of the rest, which is listed below. ThemeInForce shows the theme
  // from useTheme instead.
  const { themes: _shownAsTheme, ...features } = useSettings('features');
  return (
    <Section title="Features">
      {Object.entries(features).map(([name, feature]) => (
        <Feature key={name} name={name} feature={feature} />
      ))}
    </Section>
  );
}

function Language() {
  // The language code completes the key: "en" asks for "settings.language.en". The bare code
  // stands beside the name.
  const { t, i18n } = useTranslation();
  const sheet = useSheet();
  return (
    <Section title={t('settings.language.title')}>
      <View style={sheet.row}>
        <Text style={sheet.name}>{t(`settings.language.${i18n.language}`)}</Text>
        <Text style={sheet.off}>{i18n.language}</Text>
      </View>
    </Section>
  );
}

/**
 * Each variant is looked up in sheet.samples, so one added here needs a style there as well.
 */
const SAMPLES: FontVariantName[] = ['h2', 'h3', 'h4', 'body1', 'body2'];

function Colours() {
  const sheet = useSheet();
  const { color } = readTheme(useTheme().theme);
  const { primary1, primary3, primary4, contrast1, success, warning, error } = color;
  const { lighter1, lighter3, contrast4, darker4, darker2 } = color;
  // Seven accents come first, then five shades from light to dark names, twelve swatches in all.
  // Each colour is its own React key, so the chosen ones should differ.
  const accents = [primary1, primary3, primary4, contrast1, success, warning, error];
  return (
    <View style={sheet.colours}>
      {[...accents, lighter1, lighter3, contrast4, darker4, darker2].map((backgroundColor) => (
        <View key={backgroundColor} style={[sheet.colour, { backgroundColor }]} />
      ))}
    </View>
  );
}

function ThemeInForce() {
  const { t } = useTranslation();
  const sheet = useSheet();
  const { theme } = useTheme();
  return (
    <Section title={t('settings.theme.title')}>
      <View style={sheet.row}>
        <Text style={sheet.name}>{theme?.name}</Text>
        <Text style={sheet.off}>{theme?.id}</Text>
      </View>
      <Colours />
      {SAMPLES.map((variant) => (
        <Text key={variant} style={sheet.samples[variant]} numberOfLines={1}>
          {t('appStart.landing.title')}
        </Text>
      ))}
    </Section>
  );
}

/** Features, language and theme with which this application runs. */
export function InForce() {
  const sheet = useSheet();
  const isWide = useWindowDimensions().width >= TWO_COLUMNS_FROM;
  return (
    <View style={isWide ? sheet.columns : sheet.column}>
      <View style={isWide ? sheet.half : undefined}>
        <Features />
      </View>
      <View style={[isWide ? sheet.half : undefined, sheet.column]}>
        <Language />
        <ThemeInForce />
      </View>
    </View>
  );
}
