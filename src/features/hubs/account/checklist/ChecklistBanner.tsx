/*
 * Shows how far the account's set-up has come and leads to the checklist when pressed. All of its
 * numbers come from the steps hook, which also starts loading the payment methods if they aren't
 * known, so mounting the banner can send a request.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CompleteShopperProfileProgressBar } from './CompleteShopperProfileProgressBar';
import { useShopperProfileSteps } from './useShopperProfileSteps';

/** The way to the checklist, for as long as a step of it is open. */
export function ChecklistBanner() {
  const { navigate } = useNavigation();
  const { colors } = useAppTheme();
  const { steps, toGo, isKnown } = useShopperProfileSteps();
  // Steps that aren't loaded count as open, so before isKnown a finished account would briefly get
  // a banner. With nothing left to do there is none either.
  if (!isKnown || !toGo) return null;
  // With 7 steps and 2 to go, the bar gets 5 completed of 7.
  return (
    <Card shadow="none" onPress={() => navigate('CompleteShopperProfile')} testID="checklistBanner">
      <View style={styles.heading}>
        <VorplaTextV2 dynamicType="Headline" style={styles.title}>
          {i18n.t('accountPage.finishSetUp')}
        </VorplaTextV2>
        <MaterialIcon name="chevron-right" size={24} color={colors.grayIcon} style={styles.arrow} />
      </View>
      <CompleteShopperProfileProgressBar
        totalStepsCompleted={steps.length - toGo}
        totalSteps={steps.length}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  arrow: { marginRight: -6 },
});
