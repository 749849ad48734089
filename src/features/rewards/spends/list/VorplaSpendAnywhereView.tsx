/*
 * Shows the single spends behind one joined entry, each with its expiry and what remains of it,
 * under their total. All of it comes from the route's parameters: the screen loads nothing itself,
 * so it shows the amounts as they were handed over. The button at the foot leads to the store
 * directory, and the header has the way back and the explanation.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { backAction, iconAction } from '@/components/modals/headerActions';
import { ListPage } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { MerchantIcon } from '../details/MerchantIcon';
import { expiryText } from '../spendTexts';

/** The credits that count everywhere, one by one. */
export function VorplaSpendAnywhereView() {
  const navigation = useNavigation();
  // Whoever navigates here must pass the whole group, with its associatedSpends. The total is the
  // group's own figure and isn't added up again, so it has to belong to the same spends.
  const { spendSummary } = useRouteParams<'VorplaSpendAnywhereView'>();
  // The token is the row's key and must be unique within the group. The icon gets an empty
  // merchants list because these credits name no store. The directory is a screen inside Shop,
  // hence the nested screen and params.
  return (
    <ListPage
      fsClass="fs-unmask"
      header={{
        title: i18n.t('vorplaSpend.anywhereTitle'),
        actionLeft: backAction(navigation.goBack),
        actionRight: iconAction(
          'info-outline',
          () => navigation.navigate('VorplaSpendLearnMore'),
          i18n.t('aboutVorplaSpend'),
        ),
      }}
      top={
        <View style={[styles.row, styles.total]}>
          <VorplaTextV2 dynamicType="Callout" style={styles.text}>
            {i18n.t('totalHeader')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Callout">
            {i18n.formatCents(spendSummary.remaining_amount_in_cents)}
          </VorplaTextV2>
        </View>
      }
      data={spendSummary.associatedSpends}
      keyExtractor={({ token }) => token}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <MerchantIcon merchants={[]} iconSize="medium" />
          <VorplaTextV2 dynamicType="Footnote" numberOfLines={1} style={styles.text}>
            {expiryText(item.expires_at)}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Subhead">
            {i18n.formatCents(item.remaining_amount_in_cents)}
          </VorplaTextV2>
        </View>
      )}
      empty={<View />}
      foot={
        <PageButton
          title={i18n.t('goShopping')}
          onPress={() =>
            navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: false } })
          }
        />
      }
    />
  );
}

/**
 * The total is laid out like a row, with a line below it. text takes the free width in both, which
 * puts the amounts at the right edge, one under the other.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
  },
  total: { borderBottomWidth: 1, borderColor: theme.colors.divider },
  text: { flex: 1 },
});
