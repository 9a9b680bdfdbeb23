import type { ViewStyle } from 'react-native';

const SIZE = 30;
const SMALL_SIZE = 26;

export function getTopRightButtonStyle(isModalOpen: boolean, small = false) {
  const size = small ? SMALL_SIZE : SIZE;
  const container: ViewStyle = {
    display: isModalOpen ? 'none' : 'flex',
    paddingTop: small ? 2 : 6,
  };
  return { container, icon: { width: size, height: size } };
}

export const getAirplayButtonStyles = (isModalOpen: boolean) => getTopRightButtonStyle(isModalOpen);
