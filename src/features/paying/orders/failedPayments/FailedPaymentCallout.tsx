/*
 * Shows a banner about a payment that needs the shopper, with texts that the caller can replace
 * and a button that can be left out. It reports to analytics when it appears and when its button
 * is pressed.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Banner } from '@/components/banners/Banner';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { NavigationService } from '@/navigation/routes/service';

type FailedPaymentCalloutProps = {
  /** In place of opening the list of orders. */
  onPress?: () => void;
  /**
   * Left undefined, both texts fall back to the general ones about a failed payment.
   */
  title?: string;
  subTitle?: string;
  /**
   * Without the button nothing calls press, so onPress has no effect then.
   */
  hideButton?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Something to know, not an error. */
  infoCallout?: boolean;
};

/** Tells the shopper that a payment needs them. */
export function FailedPaymentCallout({
  onPress,
  title = i18n.t('failedPaymentCallout.defaultTitle'),
  subTitle = i18n.t('failedPaymentCallout.defaultSubtext'),
  hideButton = false,
  containerStyle,
  infoCallout = false,
}: FailedPaymentCalloutProps) {
  const { colors } = useAppTheme();
  // Colours the icon and the title alike.
  const color = infoCallout ? 'primary' : 'error';
  // The empty list of dependencies counts one display per mount, not one per render.
  useEffect(() => {
    GAEventCatalog.FailedPaymentCallout.Displayed();
  }, []);

  // A given onPress replaces the navigation instead of adding to it. The press is reported either
  // way, after the action has run, so an action that throws goes unreported.
  const press = () => {
    if (onPress) onPress();
    else NavigationService.navigate({ routeName: 'OrdersList' });
    GAEventCatalog.FailedPaymentCallout.Pressed();
  };
  return (
    <Banner
      hasBorder
      iconProps={{ icon: 'error-outline', iconSize: 24, color }}
      title={title}
      titleProps={{ color }}
      subTitle={subTitle}
      buttonsOrientation="horizontal"
      actions={hideButton ? undefined : [{ title: i18n.t('failedPaymentCallout.button'), onPress: press }]}
      containerStyle={[styles.banner, { borderColor: colors.divider }, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  banner: { marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.SIXTEEN },
});
