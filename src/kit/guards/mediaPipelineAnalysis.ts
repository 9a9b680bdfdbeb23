/*
 * Describes the settings and the provider of a media analysis. Nothing is required at either
 * level, so an empty record fits, but an import switch that is present must be a boolean.
 */
import * as t from 'io-ts';
import { createGuard, nullable } from './guardKit';

export const MediaPipelineAnalysisGuard = createGuard('MediaPipelineAnalysis', null, {
  config: createGuard('Config', null, {
    location: nullable(t.string),
    accountId: nullable(t.string),
    importFaces: t.boolean,
    importLabels: t.boolean,
    importTopics: t.boolean,
    importEmotions: t.boolean,
    importKeywords: t.boolean,
    importSentiments: t.boolean,
    importNamedPeople: t.boolean,
    minimumConfidence: nullable(t.string),
  }),
  provider: nullable(t.string),
});
