/*
 * Tells the shopper that the start is stuck and offers a restart of the app. The store decides
 * between two wordings, one for a poor line and one for a back end that is down, while the layout
 * and the button stay the same. The screen records that it was seen and that the button was
 * pressed. It doesn't watch the line or close itself; that is left to the state of the start.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { restartApp } from '@/platform/app';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Covers a start on a line too poor for it, or with a back end that is down. When the line recovers, the start goes on by itself. */
export function PoorInternetConnectionModal() {
  const { colors } = useAppTheme();
  // Read from the store rather than from route params, so the wording follows a change while the
  // screen is open.
  const isServiceDown = useAppSelector((state) => state.splashSlice.isServiceDown);
  // The empty list keeps this to one event for each mount, however often the wording changes.
  useEffect(() => GAEventCatalog.Splash.PoorConnection.ScreenSeen(), []);

  // The press is recorded first, so that the event doesn't depend on code running after the
  // restart was asked for.
  const tryAgain = () => {
    GAEventCatalog.Splash.PoorConnection.RetryButtonClicked();
    restartApp();
  };

  return (
    <View style={[styles.page, { backgroundColor: colors.backgrounds.white }]}>
      <ScrollView contentContainerStyle={styles.message}>
        <NoConnection width={300} height={200} />
        <VorplaTextV2 dynamicType="Title1" fontWeight="bold" style={styles.centred}>
          {i18n.t(isServiceDown ? 'serviceDown.title' : 'poorInternetConnection.title')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
          {i18n.t(isServiceDown ? 'serviceDown.subTitle' : 'poorInternetConnection.subTitle')}
        </VorplaTextV2>
      </ScrollView>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        buttonSize="large"
        title={i18n.t('poorInternetConnection.tryAgain')}
        onPress={tryAgain}
        containerStyle={styles.wide}
      />
    </View>
  );
}

/**
 * `flexGrow` lets a short message fill the height and stand in its centre, and a long one scroll.
 * The button lies outside the scroll view and stays in sight.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: Spacing.SIXTEEN, padding: Spacing.SIXTEEN, paddingBottom: Spacing.THIRTYTWO },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  wide: { alignSelf: 'stretch' },
});
