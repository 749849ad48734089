/*
 * Puts the merchant spending power content in a small sheet at the foot of its container, and
 * reports what the shopper does there. The caller passes the content's props through, and this
 * component adds the store's display name, its own layout and logging around the two handlers it
 * wraps. It clears the sheet host context, so that a surrounding sheet is not dragged along by a
 * swipe. Taking it off the screen is up to the caller, in `onClose`.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { SheetHostContext } from '@/components/modals/SheetHostContext';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useOnMount } from '@/components/hooks/useOnMount';
import {
  type NamedStore,
  storeDisplayName,
} from '@/features/paying/spendingPower/model/merchantPowerHelpers';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import {
  MerchantSpendingPowerContent,
  type MerchantSpendingPowerContentProps,
} from './MerchantSpendingPowerContent';

/**
 * Three content props are taken out: the name is derived from `store`, the style is set here, and
 * the single-use card handler is put back as optional.
 */
type Props = Omit<
  MerchantSpendingPowerContentProps,
  'merchantName' | 'containerStyle' | 'onActiveSingleUseCardPress'
> & {
  store: NamedStore;
  onClose: () => void;
  onActiveSingleUseCardPress?: () => void;
  /**
   * Lifts the sheet from the bottom edge of its container, for instance to clear something that
   * lies there.
   */
  marginBottom?: number;
  fsClass?: string;
};

/** Lies over the foot of what holds it, which stays in use. Shown while it is mounted. */
export function MerchantSpendingPowerModalV1({
  store,
  onClose,
  marginBottom = 0,
  fsClass,
  ...content
}: Props) {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const events = GAEventCatalog.OnDemand;
  // One event's type stands for all of them, so an event passed to `log` or `logged` must accept
  // the same arguments.
  type Event = typeof events.MerchantIncreaseSpendingPowerModalSeen;
  // Every event is sent with the current tab and page, so the hook's values at the time of
  // rendering are what gets reported.
  const log = (event: Event) => event(currentTab, currentPage, 'merchant_increase_power_modal');
  // Returns a press handler. The event is sent only for the on-demand message, but `act` runs in
  // either case, after it. When no single-use card handler was given, `act` is undefined and the
  // press does nothing more.
  const logged = (event: Event, act?: () => void) => () => {
    if (content.shouldShowOnDemandMessage) log(event);
    act?.();
  };
  // Sent once per mount and, unlike the events in `logged`, without regard to which message is
  // shown. Keeping the modal mounted but hidden would therefore miscount it.
  useOnMount(() => log(events.MerchantIncreaseSpendingPowerModalSeen));

  return (
    // Within another sheet, a swipe must not move that one.
    <SheetHostContext value={undefined}>
      <SliceUpModal
        isSnackBarDisabled
        fsClass={fsClass}
        containerStyle={[styles.sheet, { bottom: marginBottom }]}
        headerBarContainerStyle={styles.header}
        childrenViewContainerStyle={styles.body}
        onSwipeDown={logged(events.MerchantIncreaseSpendingPowerModalClose, onClose)}
      >
        <MerchantSpendingPowerContent
          {...content}
          merchantName={storeDisplayName(store)}
          containerStyle={styles.content}
          onMakeAPaymentPress={logged(
            events.MerchantIncreaseSpendingPowerModalMakePaymentPressed,
            content.onMakeAPaymentPress,
          )}
          onActiveSingleUseCardPress={logged(
            events.MerchantIncreaseSpendingPowerModalSUCardPressed,
            content.onActiveSingleUseCardPress,
          )}
        />
        <BaseButton
          type="icon"
          icon="close"
          iconSize={26}
          accessibilityLabel={i18n.t('close')}
          testID="close-icon-spending-power-snackbar"
          onPress={onClose}
        />
      </SliceUpModal>
    </SheetHostContext>
  );
}

/**
 * The sheet is positioned absolutely, so its parent's bounds decide where it lies. The body is a
 * row: the content takes the free width by `flex: 1`, and the close button keeps its own size
 * beside it.
 */
const styles = StyleSheet.create({
  sheet: { position: 'absolute', left: 0, minHeight: 136, maxWidth: undefined },
  header: { height: Spacing.EIGTH, minHeight: 0 },
  body: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    padding: GUTTER,
    paddingTop: 0,
  },
  content: { flex: 1 },
});
