/*
 * Shows a sheet that says the time to keep the tier is running out, with a button to act on it. It
 * holds no state: the caller decides when it is visible, supplies the text and handles closing.
 */
import { useEffect } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import { Divider } from '@/components/modals/Divider';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StyleSheet } from 'react-native';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';

type Props = {
  text: string;
  isVisible: boolean;
  /**
   * Handed whole to the button. Pressing it doesn't call onClose, so a caller who wants the sheet
   * gone must close it in onPress.
   */
  action: { title: string; onPress: () => void };
  onClose: () => void;
};

/** The tier's deadline is near. */
export function DeadlineSheet({ text, isVisible, action, onClose }: Props) {
  // Undefined until the profile is there, so the caller should show the sheet only after that.
  const first_name = useAppSelector((state) => selectProfile(state)?.first_name);
  // Counted each time the sheet turns visible, not at every render and not while it is mounted but
  // hidden.
  useEffect(() => {
    if (isVisible) GAEventCatalog.PaymentStreaks.PaymentStreakDeadlineModalSeen();
  }, [isVisible]);
  // Used twice: as the sheet's own title, which is hidden, and as the header drawn below the
  // picture.
  const heading = i18n.t('timeRunningOut', { first_name });
  return (
    <Sheet
      testID="streak-deadline"
      isVisible={isVisible}
      title={heading}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton {...action} />}
    >
      <CalendarReschedule width={180} style={styles.picture} />
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
        {heading}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {text}
      </VorplaTextV2>
      <Divider style={styles.divider} />
      <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
        {i18n.t('modalReminder')}
      </VorplaTextV2>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  text: { textAlign: 'center' },
  divider: { marginVertical: 0 },
});
