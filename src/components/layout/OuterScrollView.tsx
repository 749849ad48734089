import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Page } from '../page/Page';

type OuterScrollViewProps = { children?: ReactNode; fsClass?: string; containerStyle?: StyleProp<ViewStyle> };

/** A page that scrolls as a whole, and whose parts keep their own distances. */
export function OuterScrollView({ containerStyle, ...page }: OuterScrollViewProps) {
  return <Page {...page} hasTopEdge contentStyle={[styles.content, containerStyle]} />;
}

const styles = StyleSheet.create({ content: { gap: 0 } });
