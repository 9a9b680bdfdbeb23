export { View as Slide } from '../../primitives/View';
export { Main, Main as default, useViewModel } from './Main';
export { SingleRow as View } from './SingleRow';
export { SingleRowLayout as Layout } from './SingleRowLayout';
export { SingleRowTextUnderRow } from './SingleRowTextUnderRow';
export { getSingleRowStyles } from './singleRowStyles';
