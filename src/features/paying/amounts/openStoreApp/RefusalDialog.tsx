/*
 * Explains a refusal in a popup whose upper button leads to the screen that can help, while the
 * lower button and the backdrop just close it.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { PopupStackedModal } from '@/components/popups/PopupStackedModal';
import type { Refusal } from './appToAppHelpers';

type Props = { refusal: Refusal; storeName: string; onClose: () => void };

/**
 * Maps a refusal to its part of the translation key: `verify_your_id` leads to
 * `openStoreApp.verifyId.title`. A refusal added to the type needs an entry here, or the lookup no
 * longer compiles.
 */
const texts = {
  not_avaible_at_store: 'notAvailable',
  verify_your_id: 'verifyId',
  pay_later_unavailable: 'payLaterUnavailable',
} as const;

/** Why no amount can be asked for, and what helps. */
export function RefusalDialog({ refusal, storeName, onClose }: Props) {
  const navigation = useNavigation();
  const key = `openStoreApp.${texts[refusal]}` as const;
  const goOn = () => {
    // Closes first, so the dialog isn't left open over the screen it leads to.
    onClose();
    // The other two refusals share the store directory, and only the identity check asks it for
    // the verification modal.
    if (refusal === 'pay_later_unavailable') navigation.navigate('OrdersList');
    else
      navigation.navigate('StoreDirectory', {
        scrollUp: false,
        showPlaidVerificationModal: refusal === 'verify_your_id',
      });
  };
  return (
    <PopupStackedModal
      headerTitle={i18n.t(`${key}.title`, { storeName })}
      headerSubtext={i18n.t(`${key}.text`)}
      upperButtonTitle={i18n.t(`${key}.button`)}
      onUpperButtonPress={goOn}
      lowerButtonTitle={i18n.t('close')}
      onLowerButtonPress={onClose}
      onBackdropPress={onClose}
    />
  );
}
