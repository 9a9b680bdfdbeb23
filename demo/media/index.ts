export { handlePicture } from './pictures/handlePicture.ts'
export { handleStream } from './streams/handleStream.ts'
export type * from './types.ts'
