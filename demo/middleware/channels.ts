/*
 * Serves a brief and a detailed channel list. Both start from channelsOf, which turns a list name
 * into channels; the detailed one then narrows them by the asked ids and by a programme filter.
 * The page is cut last, so totalCount counts the matches of all pages. The exported helpers let
 * other endpoints choose channels by the same rules.
 */
import type { Channel } from '../data/types.ts';
import { cutPage, readId, readPaging } from '../server/query.ts';
import { favouritesOf } from '../state/devices.ts';
import { type Call, type Endpoints, orderedChannels } from './call.ts';
import { meetsGuideFilter, readGuideFilter } from './guideFilter.ts';
import { toChannelRecord, toProgramDetail } from './records/programme.ts';

const LISTS = ['ALL', 'LIVE', 'FAVORITES'] as const;
type ChannelList = (typeof LISTS)[number];

export const CHANNEL_ENDPOINTS: Endpoints = {
  'GET /television/channelsBrief': (call) => {
    const channels = channelsOf(call, call.request.query.requiredChoice('list', LISTS));
    return {
      items: channels.map((channel) => toChannelRecord(channel, call.form)),
      totalCount: channels.length,
    };
  },
  'GET /v2/television/channels': listChannels,
};

export function readList({ request }: Call): ChannelList | undefined {
  return request.query.choice('list', LISTS);
}

export function channelsOf(call: Call, list: ChannelList): readonly Channel[] {
  if (list === 'FAVORITES')
    return pickChannels(call, favouritesOf(call.viewer, call.session.deviceId));
  const channels = orderedChannels(call);
  return list === 'LIVE' ? channels.filter(({ inLiveList }) => inLiveList) : channels;
}

/** In the order of the ids; unknown and repeated ones are passed over. */
export function pickChannels({ backend }: Call, ids: readonly number[]): Channel[] {
  // The Set keeps the first place of a repeated id, and flatMap removes the empty array of an
  // unknown one: 9, 5, 9 gives channels 9 and 5.
  return [...new Set(ids)].flatMap((id) => backend.catalogue.channel(id) ?? []);
}

function listChannels(call: Call): object {
  const { backend, request, now, form } = call;
  const { query } = request;
  const scope = query.choice('queryScope', ['LIVE', 'NEXT']);
  const conditions = readGuideFilter(query.text('filter') ?? '', backend.catalogue);
  const named = query.list('channelIds').map((id) => readId(id, 'channelIds'));

  let channels = channelsOf(call, readList(call) ?? 'ALL');
  if (named.length > 0) {
    // Ids narrow the chosen list and bring their own order. The Set compares by identity, so this
    // relies on both ways handing out the same channel objects.
    const listed = new Set(channels);
    channels = pickChannels(call, named).filter((channel) => listed.has(channel));
  }
  if (conditions.length > 0) {
    channels = channels.filter(({ id }) => {
      const { live, next } = backend.catalogue.onAir(id, now);
      // Without a scope the live programme is tested. A channel with nothing in the tested slot
      // drops out.
      const programme = scope === 'NEXT' ? next : live;
      return programme !== undefined && meetsGuideFilter(programme, conditions);
    });
  }
  const items = cutPage(channels, readPaging(query)).map((channel) => {
    const { live, next } = backend.catalogue.onAir(channel.id, now);
    return {
      channel: toChannelRecord(channel, form),
      live: live && scope !== 'NEXT' ? toProgramDetail(live, channel, form) : undefined,
      next: next && scope !== 'LIVE' ? toProgramDetail(next, channel, form) : undefined,
    };
  });
  return { items, totalCount: channels.length };
}
