export const AirPlayTouch = () => null;
