import { getModalStyles } from '../../controls/modal/KitModal';
import { createThemedStyles } from '../../theme/createThemedStyles';

/** The page behind shows through, darkened by the colour of the theme. */
export const getTransparentModalStyles = createThemedStyles((_reading, theme) => {
  const sheet = getModalStyles(theme);
  return {
    ...sheet,
    fixedBackground: { ...sheet.fixedBackground, backgroundColor: 'transparent' },
  };
});
