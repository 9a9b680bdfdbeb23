import { createContext, use } from 'react';
import { DEFAULT_BACKGROUND } from '@/base/constants/images';
import type { Asset } from '../guards/asset';
import type { ImageSource } from '../primitives/imageUrl';
import type { ClientProviderProps } from './clientProvider';

interface WantedImage {
  imagePath: string;
  /** In one direction only; the other follows from the picture. */
  width?: number;
  height?: number;
}

export interface ImageServiceClient {
  /** The address of a picture for that size. */
  getImageUrl: (wanted: WantedImage, images?: Asset['images']) => string;
  /** Stands in place of a picture that the viewer must not see yet. */
  getObscuredImage: (item: Asset) => ImageSource;
}

/** For services that take their pictures from one address. */
export class AbstractImageServiceClient {
  readonly baseURI: string;

  constructor({ baseURI }: { baseURI: string }) {
    this.baseURI = baseURI;
  }
}

const standIn: ImageServiceClient = {
  getImageUrl: ({ imagePath }) => imagePath,
  getObscuredImage: () => DEFAULT_BACKGROUND,
};

export const ImageServiceContext = createContext(standIn);
export const useImage = () => use(ImageServiceContext);

export const ImageServiceProvider = ({
  client = standIn,
  children,
}: ClientProviderProps<ImageServiceClient>) => (
  <ImageServiceContext value={client}>{children}</ImageServiceContext>
);
