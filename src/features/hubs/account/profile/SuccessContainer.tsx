/*
 * Lays out a confirmation inside a sheet: icon, heading, optional subtitle and a button to finish.
 * It keeps no state and closes nothing itself, so both ways out depend on the callbacks passed in.
 * The frame's own title is hidden, because the heading in the content shows it.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  /**
   * If empty, the heading falls back to the general text for success.
   */
  title: string;
  subtitle?: string;
  iconComponent?: ReactElement;
  iconContainerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  /**
   * Called by the button, while onClose goes to the frame. A caller for whom both mean the same
   * passes one function twice, as EmailVerifiedSheet does.
   */
  onDonePress: () => void;
  onClose: () => void;
};

/** What a sheet shows after it saved something. */
export function SuccessContainer({
  title,
  subtitle,
  iconComponent,
  iconContainerStyle,
  headingStyle,
  onDonePress,
  onClose,
}: Props) {
  return (
    <SheetFrame
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t('done')} onPress={onDonePress} />}
    >
      <View style={styles.content}>
        <View style={iconContainerStyle}>{iconComponent ?? <SuccessIcon />}</View>
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={[styles.text, headingStyle]}>
          {title || i18n.t('success')}
        </VorplaTextV2>
        {subtitle ? (
          <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
            {subtitle}
          </VorplaTextV2>
        ) : null}
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.SIXTEEN },
  text: { textAlign: 'center' },
});
