import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useRouteParams } from '@/navigation/routes/hooks';
import { PlanBackdrop } from '../../common/PlanHero';
import { PremiumJoinSubscriptionBottomSheet } from './JoinSubscriptionBottomSheets';

/** A store's invitation to premium, for an opener that has no sheet of its own to put it in. */
export function PremiumInvitationScreen() {
  const navigation = useNavigation();
  const { merchant } = useRouteParams<'PremiumJoinSubscriptionBottomSheet'>();
  return (
    <View style={styles.page}>
      <PlanBackdrop plan="premium" />
      <PremiumJoinSubscriptionBottomSheet merchant={merchant} onClose={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'flex-end' } });
