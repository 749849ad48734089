/*
 * Shows messages in three places: over a page, within it and instead of it. OverThePage raises its
 * messages from buttons: two dispatch to the store, for the snack bar and the toast, and two call
 * the alert helpers directly. The other stories put their message components straight into the
 * tree, with log supplying the handlers.
 */
import { useDispatch } from 'react-redux';

import { showError, showSuccess } from '@/core/utils/alertHelper';
import { LinkButton } from '@/components/buttons/LinkButton';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { LegalText } from '@/components/links/LegalText';
import { FormStatus } from '@/components/messages/FormStatus';
import { RetryNote } from '@/components/messages/RetryNote';
import { ToastHost } from '@/components/modals/ToastHost';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { setToastMessage } from '@/components/snackBar/snackBarSlice';

import { fillerClause } from '../fillers';
import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

/**
 * Needs a store provider above it, since useDispatch throws without one. ToastHost is a sibling of
 * Page, not a child, so it is no part of the page's content.
 */
function OverThePage() {
  const dispatch = useDispatch();
  return (
    <>
      <Page>
        <PageButton
          kind="secondary"
          title="Snack bar of the whole app"
          onPress={() =>
            dispatch(
              setGlobalSnackBar({
                text: 'Saved to your list',
                action: { label: 'Undo', onPress: log('Undo') },
              }),
            )
          }
        />
        <PageButton
          kind="secondary"
          title="Toast of this page"
          onPress={() => dispatch(setToastMessage('Copied'))}
        />
        <PageButton kind="secondary" title="Alert: it worked" onPress={() => showSuccess('success')} />
        <PageButton
          kind="secondary"
          title="Alert: it failed"
          onPress={() => showError('We couldn’t save your card. Please try again.')}
        />
      </Page>
      <ToastHost bottom={16} />
    </>
  );
}

export const messageStories: StoryGroup = {
  title: 'Messages',
  stories: [
    { name: 'Over the page', render: () => <OverThePage /> },
    {
      name: 'Within the page',
      // LegalText takes plain strings mixed with pressable parts, one with a url and one with
      // onPress. The strings carry their own spaces and stops: the first ends in '. ' and the
      // middle one is ' or ', so words would run together if these were trimmed.
      render: () => (
        <Page>
          <FormStatus text="These two names differ. Please check them." />
          <RetryNote text="We couldn’t load your offers." onRetry={log('Retry')} />
          <LegalText
            parts={[
              `${fillerClause}. `,
              { text: 'See the terms', url: 'https://www.vorpla.example/terms' },
              ' or ',
              { text: 'ask us', onPress: log('Ask us') },
              '.',
            ]}
          />
          <LinkButton title="A link of its own" onPress={log('Link')} />
        </Page>
      ),
    },
    { name: 'In place of the page', render: () => <NotLoaded onRetry={log('Retry')} /> },
  ],
};
