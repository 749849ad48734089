/*
 * Draws a centred column of picture, title, text and button, in which everything but the title can
 * be left out. Role and test ID go to the outer view, while the action's own fields go straight to
 * the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BUTTON_TYPE } from '../buttons/buttonTypes';
import { VorplaButtonsV2 } from '../buttons/VorplaButtonsV2';
import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type EmptyStateProps = Pick<ViewProps, 'role' | 'testID'> & {
  /** One of the illustrations, about 180 wide. */
  picture?: ReactNode;
  title: string;
  /**
   * An empty string counts as none, so it leaves no blank line and no extra gap.
   */
  text?: string;
  /** The way on. */
  action?: { title: string; onPress: () => void; testID?: string };
};

/** In place of content: why there is none, and what to do next. */
export function EmptyState({ picture, title, text, action, ...viewProps }: EmptyStateProps) {
  return (
    <View {...viewProps} style={styles.block}>
      {picture}
      <VorplaTextV2 dynamicType="Callout" accessibilityRole="header" style={styles.text}>
        {title}
      </VorplaTextV2>
      {text ? (
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {text}
        </VorplaTextV2>
      ) : null}
      {action ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          containerStyle={styles.button}
          {...action}
        />
      ) : null}
    </View>
  );
}

/**
 * `flexGrow` alone fills a taller parent, which centres the block, and still lets it grow past a
 * small one without being squeezed.
 */
const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.TWENTYFOUR,
  },
  text: { textAlign: 'center' },
  button: { minWidth: 180, marginTop: Spacing.SIXTEEN },
});
