import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { StyledSafeArea } from '../containers/StyledSafeArea';
import { Spacing } from '../styles/spacing';

type OuterScrollViewProps = { children?: ReactNode; fsClass?: string; containerStyle?: StyleProp<ViewStyle> };

/** A page that scrolls as a whole. */
export function OuterScrollView({ children, fsClass, containerStyle }: OuterScrollViewProps) {
  return (
    <StyledSafeArea containerStyle={containerStyle}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        fsClass={fsClass}
      >
        {children}
      </ScrollView>
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  content: {
    marginHorizontal: Spacing.SIXTEEN,
    paddingTop: Spacing.SIXTEEN,
    paddingBottom: Spacing.THIRTYTWO,
  },
});
