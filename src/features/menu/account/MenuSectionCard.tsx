/*
 * Lays out one section of a menu: a title line, an optional header below it, then a
 * `MenuSectionCardItemView` for each item in the order given. It doesn't filter: an empty list
 * still draws the card with its title.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Card } from '@/components/containers/Card';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { type MenuItem, MenuSectionCardItemView } from './MenuSectionCardItemView';

type Props = {
  title: string;
  items: MenuItem[];
  headerComponent?: ReactElement;
  /**
   * Shares the title's line, at its far end.
   */
  rightIconComponent?: ReactElement;
  /**
   * Goes to the view around the card, not to the card itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A titled card of rows. */
export function MenuSectionCard({
  title,
  items,
  headerComponent,
  rightIconComponent,
  containerStyle,
}: Props) {
  // Rows are keyed by position, so when one drops out, the next takes over its instance and any
  // state in it.
  return (
    <View style={containerStyle}>
      <Card shadow="light">
        <View style={styles.title}>
          <VorplaTextV2 dynamicType="Callout" color="info" accessibilityRole="header">
            {title}
          </VorplaTextV2>
          {rightIconComponent}
        </View>
        {headerComponent}
        {items.map((item, index) => (
          <MenuSectionCardItemView key={index} {...item} />
        ))}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacing.FOUR,
  },
});
