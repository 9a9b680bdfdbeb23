import type { MediaRequest, MediaResponse } from '../types.ts'

export async function handleStream(_request: MediaRequest): Promise<MediaResponse | undefined> {
  return undefined
}
