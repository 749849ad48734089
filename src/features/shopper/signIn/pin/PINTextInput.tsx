/*
 * Draws a numeric PIN field whose digits are hidden until the shopper presses the eye at its right
 * edge. The caller owns the value, while the choice to show it is kept here, separately for each
 * field. The eye appears only when there is something to show.
 */
import { useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { BaseButton } from '@/components/buttons/BaseButton';
import { TextInput, type TextInputProps } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { i18n } from '@/core/i18n/i18n';

export type PINTextInputProps = TextInputProps & {
  eyeColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Sizes the icon and also the empty box that stands in for it, so the room for text stays the same
 * when the first digit brings the eye in.
 */
const EYE = 28;

/** Four digits that nobody reads over the shopper's shoulder, unless the shopper wants to see them. */
export function PINTextInput({ value, eyeColor, containerStyle, ...inputProps }: PINTextInputProps) {
  // Starts hidden on each mount. Clearing the field removes the eye but doesn't reset this, so a
  // PIN typed again after that appears as the last one did.
  const [isShown, setIsShown] = useState(false);
  // The caller's props come after the defaults and may replace them, as the confirmation field
  // does with its testID and label. The recording mask comes after the spread, so a caller can't
  // switch it off.
  return (
    <View style={[styles.column, containerStyle]} fsClass="fs-mask">
      <TextInput
        secureTextEntry={!isShown}
        keyboardType="numeric"
        inputMode="numeric"
        accessibilityLabel={i18n.t('pinInputText')}
        testID="pinInput"
        textContentType="password"
        value={value}
        maxLength={4}
        returnKeyType="done"
        contextMenuHidden={Platform.OS === 'ios'}
        right={
          value ? (
            <Animated.View entering={FadeIn.duration(200)} style={styles.eye}>
              <BaseButton
                type="icon"
                icon={isShown ? 'visibility-off' : 'visibility'}
                iconSize={EYE}
                color={eyeColor}
                accessibilityLabel={i18n.t(isShown ? 'pinVisibility.hide' : 'pinVisibility.show')}
                onPress={() => setIsShown(!isShown)}
              />
            </Animated.View>
          ) : (
            <View style={styles.eye} />
          )
        }
        {...inputProps}
        fsClass="fs-mask"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { marginBottom: Spacing.EIGTH },
  eye: { width: EYE, marginRight: Spacing.EIGTH, alignItems: 'center', justifyContent: 'center' },
});
