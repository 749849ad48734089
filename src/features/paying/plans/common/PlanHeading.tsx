import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { CenteredText } from '@/components/text/CenteredText';

/** The top of a step: a picture, a title, and a line that may name the member's dates and prices. */
export function PlanHeading({ picture, title, text }: { picture?: ReactNode; title: string; text?: string }) {
  return (
    <View style={styles.block}>
      {picture ? <View style={styles.picture}>{picture}</View> : null}
      <CenteredText type="Title1" color="primary">
        {title}
      </CenteredText>
      {text ? (
        <CenteredText color="info" fsClass="fs-mask">
          {text}
        </CenteredText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.EIGTH },
  picture: { alignSelf: 'center', marginBottom: Spacing.EIGTH },
});
