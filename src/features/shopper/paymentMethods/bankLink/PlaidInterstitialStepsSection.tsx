/*
 * Lists the three steps of linking a bank account in a tinted panel, with a separator between each
 * two. The rows come from a constant table, so a step is added or moved there and not in the
 * markup. Mounting the panel also reports that the page was shown.
 */
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { IconName } from '@/components/icons/MaterialIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SeperatorIcon } from './SeperatorIcon';

/**
 * The order here is the order on the screen. Each text key also serves as the React key, so it
 * must not occur twice.
 */
const steps: { icon: IconName; text: TextKey }[] = [
  { icon: 'account-balance', text: 'plaidInterstitialView.selectCheckingAccount' },
  { icon: 'lock-outline', text: 'plaidInterstitialView.accountInfo' },
  { icon: 'shopping-bag', text: 'plaidInterstitialView.utilizeBank' },
];

/** What linking a bank account takes. */
export function PlaidInterstitialStepsSection() {
  const { colors } = useAppTheme();
  useEffect(() => GAEventCatalog.PaymentMethodManagement.PlaidInterstitial.InterstitialShown(), []);
  return (
    <View style={[styles.panel, { backgroundColor: colors.backgroundGrayTransparent }]}>
      {steps.map(({ icon, text }, index) => (
        <Fragment key={text}>
          {index > 0 ? <SeperatorIcon style={styles.line} /> : null}
          <View style={styles.row}>
            <VorplaIcon
              icon={icon}
              iconSize={32}
              variant="standard"
              color="secondary"
              containerStyle={styles.circle}
            />
            <VorplaTextV2 style={styles.text}>{i18n.t(text)}</VorplaTextV2>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The line is indented by (54 - 40) / 2 = 7, which puts the middle of a 40-wide separator at 7 +
 * 20 = 27, right under the centre of the circle.
 */
const CIRCLE = 54;
const LINE = 40;

const styles = StyleSheet.create({
  panel: { borderRadius: 16, padding: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  text: { flex: 1 },
  line: { marginLeft: (CIRCLE - LINE) / 2 },
});
