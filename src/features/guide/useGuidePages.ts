/*
 * Joins the reducer of the guide's pages to the network. The chosen list and the favourites go in
 * as actions, and the resulting state carries a request. While the screen has focus and the state
 * is loading, that request is fetched once and its outcome is dispatched back, which may lead to
 * the next.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { EPG_FETCH_STATE } from '@/models/rules/epgHelpers';
import { useFavoriteChannelsContext } from '@/state/contexts';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { useStoreApi } from '@/state/store';
import { loadPage } from './fetchGuidePage';
import { type GuideList, openGuidePages, type PageRequest, reduceGuidePages } from './guidePages';

/** Loads what the state of the pages asks for, while the guide is on screen. */
export function useGuidePages(list: GuideList) {
  const store = useStoreApi();
  const { setError } = useAppErrorHandler();
  const favorites = useFavoriteChannelsContext((context) => context.favoriteChannels);
  const isFocused = useIsFocused();
  const [pages, dispatch] = useReducer(reduceGuidePages, list, (first) => openGuidePages(first));
  // The request object last sent, compared by identity; it is a ref because changing it needs no
  // render.
  const asked = useRef<PageRequest>(undefined);

  useEffect(() => dispatch({ type: 'listChosen', list }), [list]);
  useEffect(() => dispatch({ type: 'favoritesChanged', favorites }), [favorites]);

  const load = useEffectEvent(async () => {
    const { appManager, userData } = store.getState();
    const result = await loadPage(appManager.getApi(), pages, Boolean(userData));
    // Dispatched even for an outdated request, so sorting out late results is left to the reducer;
    // only the error below is held back here.
    dispatch(result);
    // Nobody waits for what was asked before the last choice.
    if (result.type === 'pageFailed' && asked.current === result.request) {
      setError({ error: result.error, screenId: 'epg', context: 'epg', isToldByPage: true });
    }
  });

  const { request } = pages;
  const isWanted = isFocused && pages.fetchState === EPG_FETCH_STATE.LOADING;
  useEffect(() => {
    // Leaving the guide and returning during a load runs this effect again with the same request,
    // which must not be fetched twice.
    if (!isWanted || asked.current === request) return;
    asked.current = request;
    void load();
  }, [isWanted, request]);

  return {
    pages,
    onEndReached: (missing: number) => dispatch({ type: 'endReached', missing }),
    onRetry: () => dispatch({ type: 'retried' }),
  };
}
