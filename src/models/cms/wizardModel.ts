import type { WizardAnswer, WizardButton } from '../records/notices';

export interface WizardSlide {
  image: string;
  buttonsInOrder: WizardButton[];
}

/** A short sequence of slides, each a picture with buttons. */
export class WizardModel {
  readonly locale: string;
  /** For phones. */
  readonly portraitSlides: WizardSlide[];
  /** For tablets and the web. */
  readonly lanscapeSlides: WizardSlide[];

  constructor({ slides }: WizardAnswer, locale: string) {
    this.locale = locale;
    const ordered = slides.map((slide) => ({
      ...slide,
      buttonsInOrder: [...slide.buttons].sort((a, b) => a.order - b.order),
    }));
    this.portraitSlides = ordered.map(({ imagePortrait, buttonsInOrder }) => ({
      image: imagePortrait,
      buttonsInOrder,
    }));
    this.lanscapeSlides = ordered.map(({ imageLandscape, buttonsInOrder }) => ({
      image: imageLandscape,
      buttonsInOrder,
    }));
  }
}
