/*
 * Puts the calendar into a centred dialog above a cancel and a save button. No date is kept here:
 * a pressed day goes to the caller through the calendar props, and the caller passes the new
 * `selectedDate` back. The buttons only call their callbacks, so closing is left to the caller as
 * well.
 */
import { StyleSheet, View } from 'react-native';

import { i18n } from '@/core/i18n/i18n';

import { BaseButton } from '../buttons/BaseButton';
import { ModalHost } from '../modals/ModalHost';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { CalendarInnerForm, type CalendarInnerFormProps } from './CalendarInnerForm';

/**
 * With no `selectedDate`, or an empty one, the calendar is left out and the card holds just the
 * buttons.
 */
type CalendarModalProps = CalendarInnerFormProps & {
  /**
   * Handed to the dialog host as its close handler.
   */
  onBackdropPress?: () => void;
  onCancelPress?: () => void;
  /**
   * Gets no date: the caller saves the one it stored from `onDayPress`.
   */
  onSavePress?: () => void;
};

/** A calendar in a dialog. It is open for as long as it is mounted; the caller follows the chosen day by `onDayPress`. */
export function CalendarModal({
  onBackdropPress,
  onCancelPress,
  onSavePress,
  ...calendarProps
}: CalendarModalProps) {
  const { colors } = useAppTheme();
  // The card is 32 points narrower than the frame, 16 on each side when centred: a frame of 390
  // gives a card of 358.
  const width = useFrameWidth();
  return (
    <ModalHost
      isVisible
      position="center"
      animationOutTiming={300}
      onClose={onBackdropPress}
      accessibilityLabel={i18n.t('calendarModal.label')}
    >
      <View style={[styles.card, { width: width - 32, backgroundColor: colors.card }]}>
        {calendarProps.selectedDate ? <CalendarInnerForm {...calendarProps} /> : null}
        <View style={styles.buttons}>
          <BaseButton
            type="text"
            text={i18n.t('cancel')}
            color={colors.disableAction}
            onPress={onCancelPress}
            style={styles.button}
          />
          <BaseButton type="text" text={i18n.t('save')} onPress={onSavePress} style={styles.button} />
        </View>
      </View>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    paddingVertical: Spacing.TWENTYFOUR,
    paddingHorizontal: Spacing.SIXTEEN,
    marginBottom: Spacing.TWENTYFOUR,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: Spacing.TWENTYFOUR },
  button: { marginRight: Spacing.SIXTEEN, marginLeft: Spacing.FOUR },
});
