/*
 * Shows one heading in the middle of a page, with an optional foot and close button.
 */
import type { ReactNode, ComponentProps } from 'react';
import { View, StyleSheet } from 'react-native';
import { Page } from '@/components/page/Page';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { closeAction } from '@/components/modals/headerActions';

/**
 * All that `ViewHeading` takes is passed on to it untouched; only `foot` and `onClose` are kept
 * for the page.
 */
type Props = ComponentProps<typeof ViewHeading> & { foot?: ReactNode; onClose?: () => void };

/** A page that says how a purchase or a present stands. */
export function Outcome({ foot, onClose, ...heading }: Props) {
  // Without `onClose` the header gets no action on its right.
  return (
    <Page header={{ actionRight: onClose && closeAction(onClose) }} foot={foot} contentStyle={styles.middle}>
      <View role="status" fsClass="fs-mask">
        <ViewHeading {...heading} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ middle: { justifyContent: 'center' } });
