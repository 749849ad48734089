import { StyleSheet } from 'react-native';

import { type VorplaButtonsV2Props } from '@/components/buttons/VorplaButtonsV2';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';

/** The one button of a form that leads on. */
export function StepButton(props: VorplaButtonsV2Props) {
  return <PageButton containerStyle={styles.apart} {...props} />;
}

const styles = StyleSheet.create({
  apart: { marginVertical: Spacing.SIXTEEN },
});
