/*
 * Asks for a yes before the card is locked, and offers reporting fraud as another way out. It
 * locks nothing itself: the buttons and the link all end in `lockModalCallback`, with 'lock' for a
 * yes and the empty code otherwise, and the host acts on that. The two tokens are only passed on
 * to the report screen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LegalText } from '@/components/links/LegalText';
import { FocusModal } from '@/components/modals/FocusModal';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { useDisclosureConsentMode } from '../model/useDisclosureConsentMode';

type Props = {
  programToken: string;
  vcToken: string;
  /** Its host takes it away on every call. */
  lockModalCallback: (code: 'lock' | '') => void;
  openedFrom: string;
};

export function LockVirtualCardModal({ programToken, vcToken, lockModalCallback, openedFrom }: Props) {
  const navigation = useNavigation();
  const isConsentMode = useDisclosureConsentMode();
  const events = GAEventCatalog.VCOnDemand.LockCardModal;
  // Counts one view per mount, and another if `openedFrom` changes while the modal is open.
  useEffect(() => GAEventCatalog.VCOnDemand.LockCardModal.ModalViwed(openedFrom), [openedFrom]);

  const reportLink = (key: TextKey) => ({
    text: i18n.t(key),
    onPress: () => {
      // Closes the modal before navigating, so that it isn't left open over the report screen. The
      // empty code means that this way out asks for no lock.
      lockModalCallback('');
      navigation.navigate('ReportFraudStepOne', { programToken, vcToken });
    },
  });
  // Strings and links in reading order. In consent mode the last part joins two texts with a blank
  // line; otherwise the link ends the sentence, so the full stop is a part of its own.
  const parts = isConsentMode
    ? [
        i18n.t('onDemnandVCReportedSubtitle1'),
        reportLink('onDemnandVCReportedSubtitle2'),
        `${i18n.t('onDemnandVCReportedSubtitle3')}\n\n${i18n.t('onDemnandVCLockedSubtitle')}`,
      ]
    : [i18n.t('mlockVcText'), reportLink('lockModalReportFraudButtonLabel'), '.'];

  return (
    <FocusModal headerTitle={`${i18n.t('mlockVc')}?`}>
      <View style={styles.body}>
        <LegalText dynamicType="Body" parts={parts} style={styles.text} />
        <PageButton
          title={i18n.t('lock')}
          onPress={() => {
            events.LockCardPressed(openedFrom);
            lockModalCallback('lock');
          }}
        />
        <PageButton
          kind="quiet"
          title={i18n.t('cancel')}
          onPress={() => {
            events.ModalClosed(openedFrom);
            lockModalCallback('');
          }}
        />
      </View>
    </FocusModal>
  );
}

const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', gap: Spacing.EIGTH, padding: Spacing.SIXTEEN, paddingTop: 0 },
  text: { textAlign: 'center', marginBottom: Spacing.EIGTH },
});
