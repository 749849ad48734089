import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { useAppTheme } from '../styles/theme';

type StyledSafeAreaProps = Pick<ViewProps, 'fsClass' | 'onLayout' | 'testID'> & {
  children?: ReactNode;
  /** Edges kept clear. None, or an empty list: all but the bottom, which is the screen's own. */
  edges?: Edge[];
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const defaultEdges: Edge[] = ['top', 'left', 'right'];

/** The root of a screen. */
export function StyledSafeArea({
  edges,
  backgroundColor,
  containerStyle,
  ...viewProps
}: StyledSafeAreaProps) {
  const { colors } = useAppTheme();
  return (
    <SafeAreaView
      {...viewProps}
      edges={edges?.length ? edges : defaultEdges}
      style={[styles.fill, { backgroundColor: backgroundColor ?? colors.card }, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
