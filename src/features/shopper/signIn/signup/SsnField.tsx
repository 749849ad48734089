/*
 * Draws the input for the Social Security number with a note below it, and a sheet that explains
 * why the number is asked for. The value, its error and the focus handling come in as props from
 * the form. Only the sheet's visibility is kept here: the link in the note opens it, and the sheet
 * reports back when it should close.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import type { TextInputProps } from '@/components/inputs/TextInput';
import { Callout, CalloutStyles } from '@/components/messages/Callout';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';

import { PINTextInput } from '../pin/PINTextInput';

/**
 * The icon also serves as the list key of its row, so no two points may share one.
 */
const points: [icon: IconName, heading: TextKey, text: TextKey][] = [
  ['thumb-up', 'signupViewAuthV5.ssnModal.point1Heading', 'signupViewAuthV5.ssnModal.point1Subtext'],
  ['lock', 'signupViewAuthV5.ssnModal.point2Heading', 'signupViewAuthV5.ssnModal.point2Subtext'],
];

/** The Social Security number, and why it is asked for. */
export function SsnField(inputProps: Omit<TextInputProps, 'label'>) {
  const [isOpen, setIsOpen] = useState(false);
  // The caller's props are spread last, so they can replace any default before them, including the
  // mask. Autofill is switched off so that the system does not offer to fill in the number. The
  // length leaves room for nine digits with two separators, as in 123-45-6789; a longer mask in
  // the configuration would be cut off.
  return (
    <>
      <PINTextInput
        label={i18n.t('signupViewAuthV5.ssn')}
        accessibilityLabel={i18n.t('signupViewAuthV5.ssn')}
        testID="ssn"
        textContentType="none"
        autoComplete="off"
        maxLength={11}
        maskType="custom"
        maskOptions={{ mask: ConfigMap.getCurrent().meta.SSNFormat }}
        {...inputProps}
      />
      <Callout calloutStyle={CalloutStyles.INFO} iconName="lock" containerStyle={styles.note}>
        <View style={styles.text}>
          <VorplaTextV2 dynamicType="Footnote">{i18n.t('signupViewAuthV5.ssnCalloutHeading')}</VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {i18n.t('signupViewAuthV5.ssnCalloutSubtext')}
          </VorplaTextV2>
        </View>
        <BaseButton
          type="text"
          text={i18n.t('signupViewAuthV5.learnMore')}
          textProps={{ dynamicType: 'Footnote' }}
          onPress={() => setIsOpen(true)}
        />
      </Callout>
      <SsnSheet isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/**
 * Keeps no state of its own. The button at the foot and the sheet's own way of closing both call
 * the same handler, so the parent's flag cannot get out of step.
 */
function SsnSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { colors } = useAppTheme();
  // Used twice: the sheet receives it as a title that is not displayed, and the content draws it
  // as a centred heading. Without isTitleHidden it would appear twice.
  const title = i18n.t('signupViewAuthV5.ssnModal.heading');
  return (
    <Sheet
      isVisible={isOpen}
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t('signupViewAuthV5.ssnModal.button')} onPress={onClose} />}
    >
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.heading}>
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {i18n.t('signupViewAuthV5.ssnModal.subheading')}
      </VorplaTextV2>
      {points.map(([icon, heading, text]) => (
        <View key={icon} style={styles.point}>
          <MaterialIcon name={icon} size={20} color={colors.action} />
          <View style={styles.text}>
            <VorplaTextV2 dynamicType="Body" fontWeight="medium">
              {i18n.t(heading)}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Subhead" color="info">
              {i18n.t(text)}
            </VorplaTextV2>
          </View>
        </View>
      ))}
    </Sheet>
  );
}

/**
 * The text style is shared by the note and the points of the sheet. Its flex lets long
 * translations wrap in the width left beside an icon or a button.
 */
const styles = StyleSheet.create({
  note: { marginBottom: Spacing.EIGTH },
  text: { flex: 1, gap: Spacing.FOUR },
  heading: { textAlign: 'center' },
  point: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
});
