/*
 * Checks that a giveaway still renders when its cohorts and its highest entry count are null, in
 * two variants of the global settings.
 */
import { screen } from '@testing-library/react-native';
import { answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore } from '@/testing/testStore';
import { GiveawayScreen } from './GiveawayScreen';

test.each([
  ['no cohorts', null],
  ['empty lists of cohorts', { subscribed_cohorts: null, eligible_cohorts: null }],
])('a giveaway with %s and no highest count is shown', async (_, global) => {
  const app = await startTestStore();
  await app.signIn(phones.ava);
  // The far-apart start and end keep the giveaway running, which matters because the entry count
  // is not drawn once it has ended.
  const mend = answerWith(/marketing-giveaways.7$/, {
    start_time_utc: '2020-01-01T00:00:00Z',
    end_time_utc: '2099-01-01T00:00:00Z',
    giveaway_slugs: [{ slug: 'weekend', max_entries: null }],
    giveaway_config: { 'en-US': { title: 'Win a weekend', entry_count_text: 'Your entries' }, global },
  });
  renderWithWrappers(<GiveawayScreen />, app, { params: { giveawayId: 7 } });
  expect(await screen.findByText('Win a weekend')).toBeTruthy();
  // The zero after the slash comes from a `max_entries` of null.
  expect(screen.getByText('0/0')).toBeTruthy();
  mend();
  await app.stop();
});
