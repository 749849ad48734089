import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Row } from '@/components/page/Row';
import { rewardsStyles } from './rewardsStyles';

/** What can be spent, in cents, as soon as that is known, and the way to it. */
export function SpendView({ vorplaSpend }: { vorplaSpend?: number }) {
  const navigation = useNavigation();
  return (
    <View style={[rewardsStyles.card, rewardsStyles.rows]}>
      <Row
        title={i18n.t('vorplaRewards.vorplaSpend')}
        value={vorplaSpend === undefined ? undefined : i18n.formatCents(vorplaSpend)}
        onPress={() => {
          GAEventCatalog.BalancePageWithoutRewardFunnel.VorplaSpendBalanceClicked();
          navigation.navigate('VorplaSpend');
        }}
      />
    </View>
  );
}
