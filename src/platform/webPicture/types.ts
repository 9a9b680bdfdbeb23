export interface WebPictureProps {
  /** An address, or a picture that the app brings. */
  source: string | number;
  /** The address of the picture at a width; without it there is one size. */
  getSizedAddress?: (width: number) => string;
  /** How wide the picture stands in the page, as browsers write it. */
  sizes: string;
  fit: 'cover' | 'contain' | 'fill' | 'scale-down' | 'none';
  /** Loads at once, not only near the view. */
  isUrgent: boolean;
  label: string;
  testID?: string;
  draggable?: boolean;
  onLoad: () => void;
  onError: () => void;
  onClick: (event: unknown) => void;
  onMouseEnter?: (event: unknown) => void;
}
