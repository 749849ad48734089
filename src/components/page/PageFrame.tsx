import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StyledSafeArea } from '../containers/StyledSafeArea';
import { HeaderBar, type HeaderBarProps } from '../modals/HeaderBar';
import { Spacing } from '../styles/spacing';
import { theme } from '../styles/theme';
import { GUTTER, InPageContext } from './frame';
import { usePinnedFoot } from './lowerEdge';
import { useBottomRoom } from './useBottomRoom';

export type PageFrameProps = {
  /** For routes without the stack's header: the root of a tab, a page with actions of its own. */
  header?: HeaderBarProps;
  /** Pinned below the body and above the keyboard: the page's buttons. */
  foot?: ReactNode;
  /** Nothing stands above the page. A page with its own `header` needn't say so. */
  hasTopEdge?: boolean;
  /** For the rare page that isn't white: a colour value. */
  backgroundColor?: string;
  footStyle?: StyleProp<ViewStyle>;
  fsClass?: string;
  testID?: string;
};

/** Header and foot around a body that doesn't scroll and has no gutter: a map, a web page. Else see `Page`. */
export function PageFrame({
  header,
  foot,
  footStyle,
  hasTopEdge = Boolean(header),
  children,
  ...viewProps
}: PageFrameProps & { children?: ReactNode }) {
  const paddingBottom = useBottomRoom();
  const tellFootHeight = usePinnedFoot(Boolean(foot), paddingBottom);
  return (
    <StyledSafeArea edges={hasTopEdge ? undefined : ['left', 'right']} {...viewProps}>
      {header ? <HeaderBar {...header} /> : null}
      <InPageContext value>
        <View style={[styles.fill, { paddingBottom }]}>
          <View style={styles.fill}>{children}</View>
          {foot ? (
            <View
              style={[styles.foot, footStyle]}
              onLayout={({ nativeEvent }) => tellFootHeight(nativeEvent.layout.height)}
            >
              {foot}
            </View>
          ) : null}
        </View>
      </InPageContext>
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  foot: {
    gap: Spacing.EIGTH,
    paddingHorizontal: GUTTER,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
});
