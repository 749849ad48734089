/*
 * Three effects driven by store state. The first starts the chat after the first content has
 * painted, the second logs in a shopper who isn't a guest once the chat is ready, and the third
 * consumes a pending article link. The ready flag joins the first two, so the login follows the
 * start without either effect calling the other.
 */
import { useEffect } from 'react';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { selectIsChatReady } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { resetFAQLinkUrl, selectArticleToOpen } from '@/navigation/routes/deepLinkSlice';
import { initializeZendesk, performZendeskLogin } from './supportChat';

/** While somebody is signed in: gets the support chat ready, and opens the help article that a push message named. */
export function useSupportServices(): void {
  const dispatch = useAppDispatch();
  const isStartOver = useAppSelector(selectIsFirstContentPainted);
  const isChatReady = useAppSelector(selectIsChatReady);
  const isGuest = useIsAGuestUser();
  useEffect(() => {
    if (isStartOver && !isChatReady) void initializeZendesk(dispatch);
  }, [dispatch, isChatReady, isStartOver]);
  useEffect(() => {
    if (isChatReady && !isGuest) void performZendeskLogin();
  }, [isChatReady, isGuest]);

  const article = useAppSelector(selectArticleToOpen);
  useEffect(() => {
    if (!article) return;
    // Clearing before opening makes the link one-shot: the next run finds no article and returns.
    // A link that isn't http or https is cleared too, but not opened.
    dispatch(resetFAQLinkUrl());
    if (/^https?:\/\//i.test(article)) void openUrl(article);
  }, [article, dispatch]);
}
