/*
 * Shows a picture, a short text and a button that calls onRetry. It keeps no state and loads
 * nothing itself, so the parent has to start the new try and to replace this page once it has
 * worked.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** In place of a page without which a bank account can't be added. */
export function NotLoaded({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <NoConnection width={180} />
      <VorplaTextV2 dynamicType="Callout" style={styles.text}>
        {i18n.t('addBankForm.notLoaded')}
      </VorplaTextV2>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('tryAgain')}
        onPress={onRetry}
      />
    </View>
  );
}

/**
 * flex: 1 makes the page fill the height it is given; without it there would be no spare room in
 * which to centre the content vertically.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.TWENTYFOUR,
  },
  text: { textAlign: 'center' },
});
