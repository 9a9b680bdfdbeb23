import { createScriptedPrimetime } from '@/platform/primetime/scripted';

/** The film that the viewer's pay-TV provider doesn't let him watch. */
const REFUSED_FILM = '1022';

export const provider = createScriptedPrimetime({
  refusals: { [REFUSED_FILM]: { code: 'Z100', details: 'This film is not in your package.' } },
});
