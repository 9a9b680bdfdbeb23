import type { MediaRequest, MediaResponse } from '../types.ts'

export async function handlePicture(_request: MediaRequest): Promise<MediaResponse | undefined> {
  return undefined
}
