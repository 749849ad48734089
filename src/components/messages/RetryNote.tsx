import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '../buttons/BaseButton';
import { Alert } from './Alert';

type Props = { text: string; onRetry?: () => void; style?: StyleProp<ViewStyle> };

/** A part of a page couldn't be loaded; the rest of it stays. */
export function RetryNote({ text, onRetry, style }: Props) {
  return (
    <Alert
      color="warning"
      role="alert"
      subTitle={text}
      containerStyle={[styles.box, style]}
      descriptionContainerStyle={styles.text}
    >
      {onRetry ? (
        <BaseButton text={i18n.t('tryAgain')} onPress={() => onRetry()} style={styles.retry} />
      ) : null}
    </Alert>
  );
}

const styles = StyleSheet.create({
  // Where the two don't fit side by side, the button goes below.
  box: { flexWrap: 'wrap' },
  text: { minWidth: 180 },
  retry: { alignSelf: 'flex-start', marginLeft: 'auto' },
});
