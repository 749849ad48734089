import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { LoyaltyRules } from '@/features/shopper/profile/model/accountTypes';

type Props = { isVisible: boolean; rules: LoyaltyRules; onClose: () => void };

const COIN = 120;

/** What points are given for. */
export function HowToEarnSheet({ isVisible, rules, onClose }: Props) {
  const navigation = useNavigation();
  const title = i18n.t('vorplaRewards.howToEarn');
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={
        <PageButton
          title={i18n.t('startShopping')}
          onPress={() => {
            onClose();
            navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: true } });
          }}
        />
      }
    >
      <View style={styles.centred} aria-hidden>
        <SpendTokenIcon width={COIN} height={COIN} />
      </View>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {i18n.t('vorplaRewards.howToEarnText')}
      </VorplaTextV2>
      <View>
        {rules.map(({ event_type, description, points }) => (
          <Row key={event_type} title={description} value={`+${points}`} />
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' }, text: { textAlign: 'center' } });
