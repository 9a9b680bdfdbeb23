/**
 * Lets image and font files be imported; what comes out is typed `any`.
 */
declare module '*.png';
declare module '*.jpg';
declare module '*.ttf';
