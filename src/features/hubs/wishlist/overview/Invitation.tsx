/*
 * Draws a card with a picture, a title and, if given, a line of text and a button. It keeps no
 * state: the caller decides when it shows and what the button does. Its outline comes from the
 * wishlist cards, so it looks at home in their row's place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { cardStyles } from '../common/WishlistCard';

type Props = {
  picture: ReactNode;
  title: string;
  /**
   * Left out when empty. The check yields null rather than the empty string, as React Native takes
   * bare strings only inside a Text.
   */
  text?: string;
  /**
   * Spread onto the button, so its keys have to be the button's own prop names.
   */
  action?: { title: string; onPress: () => void };
};

/** In the place of a row that has nothing to show yet. */
export function Invitation({ picture, title, text, action }: Props) {
  return (
    <View style={[cardStyles.outline, styles.card]}>
      {picture}
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Subhead" fontWeight="bold">
          {title}
        </VorplaTextV2>
        {text ? (
          <VorplaTextV2 dynamicType="Body" color="info">
            {text}
          </VorplaTextV2>
        ) : null}
        {action && (
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
            buttonSize="small"
            containerStyle={styles.button}
            {...action}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: GUTTER,
    marginTop: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
  },
  button: { alignSelf: 'flex-start' },
  texts: { flex: 1, gap: Spacing.EIGTH },
});
