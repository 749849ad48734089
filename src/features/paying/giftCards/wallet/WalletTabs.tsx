/*
 * Draws a row of tabs with the chosen one underlined, and below it whatever children the caller
 * passes. The component keeps no state: a press or a swipe calls `onChange`, and the bar moves
 * only when the caller hands back a new `tab`. The order of `walletTabs` also sets what a swipe
 * counts as next.
 */
import type { ReactNode } from 'react';
import { View, StyleSheet, Pressable, PanResponder } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export const walletTabs = ['shop', 'purchased', 'used'] as const;
export type WalletTab = (typeof walletTabs)[number];

/** A swipe that begins this near the edge is the phone's way back. */
const EDGE = 30;
/**
 * A drag is taken over beyond 20, but one that ends at 60 or less changes nothing.
 */
const SWIPE = 60;

type Props = { tab: WalletTab; onChange: (tab: WalletTab) => void; children: ReactNode };

/** The bar, and the chosen tab's content below it. A sideways swipe that no carousel takes leads to its neighbour. */
export function WalletTabs({ tab, onChange, children }: Props) {
  const { panHandlers } = PanResponder.create({
    // `moveX - dx` is where the finger came down. With `dy` at 10, `dx` must pass 30, so a
    // slanting scroll isn't taken for a swipe.
    onMoveShouldSetPanResponder: (_, { dx, dy, moveX }) =>
      Math.abs(dx) > Math.max(20, 3 * Math.abs(dy)) && moveX - dx > EDGE,
    onPanResponderRelease(_, { dx }) {
      // Dragging left makes `dx` negative and steps forward: at -80 from 'shop', 0 + 1 is
      // 'purchased'. Past either end there is no neighbour and nothing is reported.
      const neighbour = walletTabs[walletTabs.indexOf(tab) - Math.sign(dx)];
      if (neighbour && Math.abs(dx) > SWIPE) onChange(neighbour);
    },
  });
  return (
    <>
      <View role="tablist" style={styles.bar}>
        {walletTabs.map((one) => (
          <Pressable
            key={one}
            role="tab"
            aria-selected={one === tab}
            onPress={() => onChange(one)}
            style={[styles.tab, one === tab && styles.chosen]}
          >
            <VorplaTextV2 dynamicType="Subhead" color={one === tab ? 'secondary' : 'info'}>
              {i18n.t(`walletGC.tabs.${one}`)}
            </VorplaTextV2>
          </Pressable>
        ))}
      </View>
      <View {...panHandlers} style={styles.content}>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: GUTTER,
    borderBottomWidth: 1,
    borderColor: theme.colors.divider,
  },
  tab: {
    flexGrow: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: theme.colors.transparent,
  },
  chosen: { borderColor: theme.colors.action },
  content: { flex: 1 },
});
