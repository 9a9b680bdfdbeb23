/** What the server hands to the streams and pictures, and what it gets back. */
export interface MediaRequest {
  /** Path after the mount: "/live/7/MARK/master.m3u8", "/film/1001-poster.png". */
  path: string;
  query: URLSearchParams;
  /** Address of the back end as the client reached it, without a closing "/". */
  baseUrl: string;
  /** The back end's own clock, in ms. */
  now: number;
  catalogue: MediaCatalogue;
  signal?: AbortSignal;
}

export interface MediaResponse {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

interface MediaChannel {
  id: number;
  name: string;
  /** How far a viewer can go back in the live stream. */
  liveWindowSeconds: number;
  kind?: string;
}

export interface MediaProgramme {
  scheduleId: number;
  channelId: number;
  title: string;
  start: number;
  end: number;
  genre?: string;
  thumbnailsEnabled: boolean;
}

interface MediaFilm {
  id: number;
  title: string;
  durationSeconds: number;
  genre?: string;
  thumbnailsEnabled: boolean;
  /** Languages; missing: all that streams have. */
  dubbed?: readonly string[];
  subtitles?: readonly string[];
  /** A further sound with six channels. */
  hasSurroundSound?: boolean;
}

export interface MediaCatalogue {
  channel(id: number): MediaChannel | undefined;
  programme(scheduleId: number): MediaProgramme | undefined;
  film(id: number): MediaFilm | undefined;
  /** Lettering of series posters; without it they carry none. */
  series?(id: number): { title: string; genre?: string } | undefined;
  recording(id: number): { scheduleId: number } | undefined;
}
