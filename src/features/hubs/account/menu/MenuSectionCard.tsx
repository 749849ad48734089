/*
 * Puts a heading and its rows on a card without shadow. Each item is spread into a
 * MenuSectionCardItemView and keyed by its text, so two items of one card must not share a text.
 */
import type { ReactElement } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Card } from '@/components/containers/Card';
import { Section } from '@/components/page/Section';
import { type MenuItem, MenuSectionCardItemView } from './MenuSectionCardItemView';

type Props = {
  title: string;
  items: MenuItem[];
  /**
   * Stands inside the section, above the rows.
   */
  headerComponent?: ReactElement;
  /**
   * Handed to the section for the right side of its heading.
   */
  rightIconComponent?: ReactElement;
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
  return (
    <Card shadow="none" containerStyle={containerStyle}>
      <Section title={title} right={rightIconComponent}>
        {headerComponent}
        {items.map((item) => (
          <MenuSectionCardItemView key={item.text} {...item} />
        ))}
      </Section>
    </Card>
  );
}
