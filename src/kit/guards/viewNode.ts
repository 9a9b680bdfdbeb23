import { createTypeWithNoValidation } from './guardKit';

/** A drawn element that travels among data. */
export const ViewNodeGuard = createTypeWithNoValidation('ViewNodeType');
