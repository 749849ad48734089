/*
 * Prints a spend's disclaimer in small type, followed by an underlined link when there is both a
 * label for it and a handler to call. With either one missing, the text stands alone.
 */
import { StyleSheet } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { SpendDisclaimer } from '../spendDisclaimerHelpers';

type SpendFootnoteProps = { disclaimer: SpendDisclaimer; onLinkPress?: () => void };

/** The small print for one kind of spend. Its link is left out where it would lead nowhere. */
export function SpendFootnote({ disclaimer: { text, show_link_as }, onLinkPress }: SpendFootnoteProps) {
  // The link is text nested in text, so it flows and wraps with the sentence. The explicit space
  // is needed because JSX drops the line break between the two.
  return (
    <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.note}>
      {text}
      {show_link_as && onLinkPress ? (
        <>
          {' '}
          <VorplaTextV2
            dynamicType="Caption1"
            color="secondary"
            accessibilityRole="link"
            onPress={onLinkPress}
            style={styles.link}
          >
            {show_link_as}
          </VorplaTextV2>
        </>
      ) : null}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: Spacing.SIXTEEN },
  link: { textDecorationLine: 'underline' },
});
