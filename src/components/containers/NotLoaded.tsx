import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { text?: string; onRetry: () => void };

/** In place of a page that didn't come, usually for want of a line. */
export function NotLoaded({ text, onRetry }: Props) {
  return (
    <View role="alert" style={styles.page}>
      <NoConnection width={180} />
      <VorplaTextV2 dynamicType="Callout" style={styles.text}>
        {text ?? i18n.t('notLoaded')}
      </VorplaTextV2>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('tryAgain')}
        onPress={onRetry}
      />
    </View>
  );
}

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
