/*
 * A sheet with a picture, a heading and one button that leads to the payment methods. It has no
 * visibility state: the parent opens it by mounting it and has to unmount it in `onClose`, which
 * the button calls too.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { theme } from '@/components/styles/theme';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { JoinSpendingPowerPicture } from '../JoinSpendingPowerPicture';

const { colors } = theme;

/** Asks for the payment methods that spending power needs. Shown while it is mounted. */
export function FinishYourProfileView({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  // Used twice, since the sheet hides its own title and `ViewHeading` shows it.
  const title = i18n.t('joinSP.modal.title');
  function connect() {
    // The sheet is visible as long as it is mounted, so navigating without this call would leave
    // it open. `navigation` is held by the closure and still works afterwards.
    onClose();
    navigation.navigate('PaymentMethods');
    GAEventCatalog.SpendingPower.ConnectYourPaymentMethodtClicked('spending_power');
  }
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t('joinSP.connectPaymentMethod')} onPress={connect} />}
    >
      <LinearGradient
        colors={[colors.gradientLeftPurpleTransparent, colors.backgroundSecondary]}
        style={styles.band}
      >
        <JoinSpendingPowerPicture width={245} height={146} />
      </LinearGradient>
      <ViewHeading title={title} text={i18n.t('joinSP.modal.subTitle')} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ band: { alignItems: 'center', paddingVertical: 12, borderRadius: 16 } });
