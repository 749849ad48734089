/*
 * Lists the cashback that was disqualified, page by page, under a note that links to the browser
 * extension's page. One infinite query feeds everything: its flags drive the loading and failure
 * display, its data the rows, and loadMore gets the whole query when the end of the list is
 * reached. The link opens through openSite with an address that has the locale added.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { Alert } from '@/components/messages/Alert';
import { ListPage } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { openSite } from '@/navigation/routes/openSite';
import { VorplaSpendPendingCancelled } from '../details/VorplaSpendPendingCancelled';
import { loadMore, useGetDisqualifiedVorplaSpendInfinite } from '../rewardQueries';

/** Cashback that came to nothing, and how to keep that from happening again. */
export function CancelledVorplaSpendsScreen() {
  const navigation = useNavigation();
  const query = useGetDisqualifiedVorplaSpendInfinite();
  // The query is also kept whole, because loadMore takes it as its argument.
  const { data, isFetchingNextPage, fetchNextPage, isLoading, isError, refetch } = query;
  // The address is read from the current configuration at the press, not when the screen renders.
  const openExtensionPage = () =>
    openSite(navigation, {
      website: addLocaleToUrl(ConfigMap.getCurrent().urls.vorplaSpendBrowserExtensionURL),
      displayCardButton: false,
    });
  // A retry depends on what is there already. With rows in the list the next page is asked for
  // again, so the loaded ones stay; with none, the first load is repeated. The index is part of
  // each key because two entries can have the same date. The link is a text inside the note's
  // text, so it wraps with the sentence, and the spaces around it are in the strings on both
  // sides.
  return (
    <ListPage
      isLoading={isLoading || isFetchingNextPage}
      hasFailed={isError}
      failedText={i18n.t('vorplaSpend.notLoaded')}
      onRetry={() => void (data?.length ? fetchNextPage() : refetch())}
      top={
        <Alert
          color="info"
          iconName="info-outline"
          iconsProps={{ iconSize: 20 }}
          alignIconToTop
          containerStyle={styles.note}
          subTitle={
            <VorplaTextV2 dynamicType="Footnote" fontWeight="normal" style={styles.text}>
              {`${i18n.t('vorplaSpend.cancelled.note1')} `}
              <VorplaTextV2
                dynamicType="Footnote"
                color="secondary"
                accessibilityRole="link"
                onPress={openExtensionPage}
                style={styles.link}
              >
                {i18n.t('vorplaSpend.tapHere')}
              </VorplaTextV2>
              {` ${i18n.t('vorplaSpend.cancelled.note2')}`}
            </VorplaTextV2>
          }
        />
      }
      data={data}
      keyExtractor={({ date }, i) => `${date} ${i}`}
      renderItem={({ item }) =>
        item ? <VorplaSpendPendingCancelled spendItem={item} containerStyle={styles.row} /> : null
      }
      onEndReached={() => loadMore(query)}
      empty={
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.empty}>
          {i18n.t('nospend')}
        </VorplaTextV2>
      }
    />
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: Spacing.SIXTEEN },
  text: { color: theme.colors.alerts.info.copy },
  link: { textDecorationLine: 'underline' },
  row: { marginBottom: Spacing.EIGTH },
  empty: { textAlign: 'center' },
});
