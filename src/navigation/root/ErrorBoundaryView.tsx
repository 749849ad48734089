/*
 * Draws the page that stands in for a failed screen, and reports the error as it appears. The
 * error goes to analytics and to two crash reports, and the button hands control back through
 * resetError, which lets the caller try drawing again.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { captureException, recordError } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { CatWithSkein } from '@/components/illustrations/CatWithSkein';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { error: Error; resetError: () => void };

/**
 * Counts characters and applies to analytics alone: the crash reports get the whole error.
 */
const MESSAGE_LENGTH = 300;

export function ErrorFallbackComponent({ error, resetError }: Props) {
  return <ErrorBoundaryView error={error} resetError={resetError} />;
}

export function ErrorBoundaryView({ error, resetError }: Props) {
  // Tied to the error object: drawing the page again reports nothing, while a new error after a
  // retry is reported, even with the same text.
  useEffect(() => {
    // Thrown objects don't always carry a message, and cutting a missing one would throw inside
    // the error page itself.
    GAEventCatalog.ErrorBoundary.Triggered((error.message ?? '').slice(0, MESSAGE_LENGTH));
    recordError(error);
    captureException(error);
  }, [error]);

  const reload = () => {
    // Reported first, since the reset takes this page away.
    GAEventCatalog.ErrorBoundary.ReloadPressed();
    resetError();
  };

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      style={styles.background}
    >
      <View style={styles.content}>
        <CatWithSkein width={320} height={240} accessibilityLabel="vorpla" />
        <VorplaTextV2 dynamicType="Title2" fontWeight="bold" style={styles.centred}>
          {i18n.t('errorBoundary.title')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" style={styles.centred}>
          {i18n.t('errorBoundary.description')}
        </VorplaTextV2>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          buttonSize="large"
          title={i18n.t('errorBoundary.button')}
          onPress={reload}
          containerStyle={styles.button}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The page grows to fill the screen, which centres short content, yet can still scroll when large
 * text makes it taller.
 */
const styles = StyleSheet.create({
  background: { backgroundColor: ColorsV2.white100 },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.SIXTEEN },
  content: { width: '100%', maxWidth: 320, alignItems: 'center', gap: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
});
