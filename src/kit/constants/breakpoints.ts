/** Widths of the screen in pixels; answers names by value as well. */
export const Breakpoint = {
  XXS: 320,
  XS: 400,
  SM: 576,
  MD: 768,
  WEIRD_MD: 801,
  L: 992,
  XL: 1200,
  XXL: 1920,
  320: 'XXS',
  400: 'XS',
  576: 'SM',
  768: 'MD',
  801: 'WEIRD_MD',
  992: 'L',
  1200: 'XL',
  1920: 'XXL',
} as const;

export const BreakpointDirection = { MAX: 'max', MIN: 'min' } as const;
