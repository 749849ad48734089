/*
 * Draws a bordered card with a header, a line of text and a button that invites the shopper to go
 * on. One flag picks the group of texts; layout and press handler are the same for both groups, so
 * the caller's onPress has to suit a guest as well as a simple account.
 */
import { StyleSheet } from 'react-native';
import { useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Card } from '@/components/containers/Card';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Invites a guest to sign in, and whoever signed up the short way to complete the account. */
export function SignInBanner({ onPress }: { onPress: () => void }) {
  // Forms the middle of the text keys, as in accountPage.signInBanner.header. Each group needs a
  // header, a subHeader and a button text.
  const banner = useIsSimpleSignupUser() ? 'completeProfileBanner' : 'signInBanner';
  return (
    <Card hasBorder contentStyle={styles.card}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
        {i18n.t(`accountPage.${banner}.header`)}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {i18n.t(`accountPage.${banner}.subHeader`)}
      </VorplaTextV2>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t(`accountPage.${banner}.button`)}
        onPress={onPress}
        containerStyle={styles.button}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
  button: { marginTop: Spacing.EIGTH, alignSelf: 'stretch' },
});
