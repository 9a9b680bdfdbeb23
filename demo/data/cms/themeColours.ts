/**
 * Defines the colours of the theme as one flat map whose values come in three forms: plain
 * strings, blur objects and gradient objects. The two tables and the gradient helper are merged
 * into themeColours when the module loads, and it is the single export. A name used twice would
 * keep the value that is spread last, so names have to be unique across the groups.
 */
const plain = {
  background1: '#000000',
  primary1: '#E20074',
  primary2: '#C70066',
  primary3: '#B2005C',
  primary4: '#7A0040',
  lighter1: '#FFFFFF',
  lighter2: '#EBEBEB',
  lighter3: '#C8C8C8',
  lighter4: '#A4A4A4',
  darker1: '#100E12',
  darker2: '#1B181E',
  darker3: '#262626',
  darker4: '#3A373D',
  contrast1: '#00A0DE',
  contrast2: '#0080B2',
  contrast3: '#6BB324',
  contrast4: '#6C6C6C',
  contrast5: '#4B4B4B',
  error: '#FF5A5F',
  warning: '#F5B63F',
  success: '#6BB324',
  textPrimary: '#EBEBEB',
  textSecondary: '#A4A4A4',
  textButtonPrimary: '#FFFFFF',
  textButtonSecondary: '#EBEBEB',
  textButtonTertiary: '#00A0DE',
  buttonPrimary: '#E20074',
  buttonSecondary: '#262626',
  buttonTertiary: 'rgba(0, 0, 0, 0)',
  labelPrimary: '#E20074',
  labelSecondary: '#4B4B4B',
  progressBarAccent: '#E20074',
  progressBarPreAccent: '#7A0040',
  progressBarLive: '#00A0DE',
  progressBarBackground: 'rgba(255, 255, 255, 0.3)',
  menuFocus: '#E20074',
  menuItemActive: '#FFFFFF',
  menuItemInactive: '#A4A4A4',
  epgRowActive: '#262626',
  epgRowInactive: '#100E12',
  epgRowActiveWhole: '#3A373D',
  epgRowActivePassed: '#4E1033',
  epgTop: '#100E12',
  epgSide: '#1B181E',
  epgBackground: '#000000',
  tileMainButton: '#E20074',
  statusBarTheme: 'light-content',
};

/** Each blurred colour has a plain one beside it for devices that cannot blur. */
const blurred: Readonly<Record<string, readonly [colour: string, blur: number, fallback: string]>> =
  {
    primaryBlur1: ['rgba(226, 0, 116, 0.6)', 12, '#B2005C'],
    primaryBlur2: ['rgba(226, 0, 116, 0.3)', 24, '#7A0040'],
    lighterBlur1: ['rgba(255, 255, 255, 0.2)', 12, '#3A373D'],
    lighterBlur2: ['rgba(255, 255, 255, 0.1)', 24, '#262626'],
    darkerBlur1: ['rgba(16, 14, 18, 0.8)', 12, '#100E12'],
    darkerBlur2: ['rgba(16, 14, 18, 0.5)', 24, '#1B181E'],
    contrastBlur1: ['rgba(0, 160, 222, 0.6)', 12, '#0080B2'],
    contrastBlur2: ['rgba(0, 160, 222, 0.3)', 24, '#004E6C'],
  };

/**
 * Returns the gradient both as finished CSS and as separate colours and percentages, computed from
 * the same list so that they agree. The angle is in degrees.
 */
function gradient(angle: number, ...colors: string[]) {
  // Spreads the colours evenly from 0 to 100: three give 0, 50 and 100. At least two are needed,
  // because the number of gaps is the divisor.
  const percentages = colors.map((_, index) => Math.round((100 * index) / (colors.length - 1)));
  const stops = colors.map((color, index) => `${color} ${percentages[index]}%`).join(', ');
  return { color: `linear-gradient(${angle}deg, ${stops})`, colors, percentages, type: 'gradient' };
}

/**
 * Each blurred entry becomes two: primaryBlur1 holds the colour with blur 12, and
 * primaryBlur1Fallback holds #B2005C as a plain string.
 */
export const themeColours = {
  ...plain,
  ...Object.fromEntries(
    Object.entries(blurred).flatMap(([name, [color, blur, fallback]]) => [
      [name, { color, type: 'blur', blur }],
      [`${name}Fallback`, fallback],
    ]),
  ),
  gradient1: gradient(90, '#E20074', '#7A0040'),
  gradient2: gradient(180, 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)', '#000000'),
  gradient3: gradient(0, '#100E12', '#262626'),
};
