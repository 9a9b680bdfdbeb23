import type { ComponentType } from 'react';
import { Slider as PlatformSlider, type SliderProps } from '@/platform/slider';
import { isFactorTv } from '../../runtime/flags';
import { TvSlider } from './TvSlider';

/** Televisions ignore what only the control of phones knows. */
export const Slider = (isFactorTv ? TvSlider : PlatformSlider) as ComponentType<SliderProps>;
