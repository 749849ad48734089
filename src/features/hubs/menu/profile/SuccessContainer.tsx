/*
 * Draws the confirmation sheet: an icon, a heading, an optional subtitle and one button. It keeps
 * no state and closes nothing itself; the button calls `onDonePress`, while the close icon and the
 * swipe call `onClose`, so a caller may treat them differently or pass the same function twice.
 */
import type { ReactElement } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  /**
   * An empty string falls back to the general success text.
   */
  title: string;
  /**
   * When missing or empty, no text element is drawn, so the column's gap isn't applied twice.
   */
  subtitle?: string;
  /**
   * Replaces the default success icon; `iconContainerStyle` applies to whichever of the two is
   * shown.
   */
  iconComponent?: ReactElement;
  iconContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Merged after the heading's own style, so it wins where both set the same property, such as the
   * alignment.
   */
  headingStyle?: StyleProp<TextStyle>;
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
  const { height } = useWindowDimensions();
  return (
    <SliceUpModal
      actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: onClose }}
      onSwipeDown={onClose}
      containerStyle={{ maxHeight: height * 0.85 }}
    >
      <View style={styles.content}>
        <View style={iconContainerStyle}>{iconComponent ?? <SuccessIcon iconSize={64} />}</View>
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={[styles.text, headingStyle]}>
          {title || i18n.t('success')}
        </VorplaTextV2>
        {subtitle ? (
          <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
            {subtitle}
          </VorplaTextV2>
        ) : null}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('done')}
          onPress={onDonePress}
          containerStyle={styles.button}
        />
      </View>
    </SliceUpModal>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingBottom: Spacing.SIXTEEN,
  },
  text: { textAlign: 'center' },
  button: { marginTop: Spacing.EIGTH, alignSelf: 'stretch' },
});
