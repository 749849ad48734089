/*
 * Draws the card for one spend and steers what follows a press: a sheet about the spend, or a
 * separate screen when there is no store to list. The `sheet` state decides which sheet is up, and
 * the sheets report back through callbacks that change it. A transfer runs from the details to the
 * confirmation, then through `mutate` to `finish`, which shows the outcome as a sheet if the
 * screen is still in front and as an alert if not. The parent is asked to refresh once that
 * outcome has been dealt with.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useCashbackEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper } from '@/core/utils/alertHelper';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PopoverButton } from '@/components/tooltip/PopoverButton';
import type { SpendDisclaimers } from '../spendDisclaimerHelpers';
import { daysLeft, expiryText } from '../spendTexts';
import {
  TransferConfirmationModal,
  TransferErrorModal,
  TransferSuccessModal,
} from '../transfer/TransferSheets';
import { useConvertSpendToBalance } from '../transfer/useConvertSpendToBalance';
import type { SpendGroup } from '../model/types';
import { MerchantIcon } from './MerchantIcon';
import { VorplaSpendMerchantModal } from './VorplaSpendMerchantModal';

type VorplaSpendEarningProps = {
  spendItem: SpendGroup;
  /** Tells where the spend came from in place of where it counts. */
  showMetadataDetailsModal?: boolean;
  /**
   * Handed on untouched to the merchant modal, which reads it when showMetadataDetailsModal is
   * set.
   */
  spendDetailsModalDisclaimerMap?: SpendDisclaimers;
  /** The spend has become stored balance, or may have. */
  onRefresh?: () => void;
};

/**
 * 'unsure' is a transfer whose result isn't known, kept apart from one that failed. Both use the
 * same error sheet with other texts, and closing that sheet refreshes the list in either case.
 */
type Outcome = 'success' | 'error' | 'unsure';
/**
 * A single value for all the card's sheets, so two can't be open together; undefined means none
 * is.
 */
type Sheet = 'merchants' | 'confirmation' | Outcome;

/**
 * Stands in for the outcome sheets when the shopper has moved to another screen. On success the
 * alert's second text is the amount that was left on the spend, taken from the card's own data.
 */
function tellWhoLeft(outcome: Outcome, { remaining_amount_in_cents: amount }: SpendGroup) {
  if (outcome === 'success')
    return AlertHelper.show('success', i18n.t('transferSuccessModal.title'), i18n.formatCents(amount));
  // The unsure texts are nested under the error ones: 'unsure' reads
  // transferErrorModal.unsure.title, 'error' reads transferErrorModal.title.
  const key = outcome === 'unsure' ? 'transferErrorModal.unsure' : 'transferErrorModal';
  return AlertHelper.show('error', i18n.t(`${key}.title`), i18n.t(`${key}.description`));
}

/** One credit: where it counts, until when, and how much of it is left. */
export function VorplaSpendEarning({
  spendItem,
  showMetadataDetailsModal = false,
  spendDetailsModalDisclaimerMap,
  onRefresh,
}: VorplaSpendEarningProps) {
  const navigation = useNavigation();
  // One at a time: each opens when the one before has gone.
  const [sheet, setSheet] = useState<Sheet>();
  const { merchants, metadata_info } = spendItem;
  // A spend without metadata counts as not transferable, and its transfer sheets aren't mounted at
  // all.
  const isTransferable = metadata_info?.transferrable_to_balance === true;
  // The hook has to stay on the left of &&. On the right it would be skipped for spends that can't
  // be transferred, and React needs the same hooks in every render. The flag governs the badge and
  // the hint alone; the transfer sheets depend on isTransferable.
  const isHinted = useCashbackEnabled() && isTransferable;
  // `finish` is declared further down, so it is wrapped in arrows that look it up when a transfer
  // ends rather than while this line runs.
  const { mutate, isPending } = useConvertSpendToBalance({
    onSuccess: () => finish('success'),
    onError: (_, isUnsure) => finish(isUnsure ? 'unsure' : 'error'),
  });

  const close = () => setSheet(undefined);
  /** Refreshes only now: the new list may lack this card, and the open sheet would vanish with it. */
  const closeOutcome = () => {
    close();
    onRefresh?.();
  };
  // Puts the outcome sheet in place of the confirmation and leaves the refresh to its closing.
  // With the screen out of focus there is no sheet to wait for, so the alert is followed at once
  // by closeOutcome, which also clears the confirmation still held in `sheet`.
  const finish = (outcome: Outcome) => {
    // Asks at the moment the transfer ends, as the shopper may have left while it was running.
    if (navigation.isFocused()) return setSheet(outcome);
    tellWhoLeft(outcome, spendItem);
    return closeOutcome();
  };
  // Opens the sheet if there is a source to tell or at least one store to show. A spend with no
  // stores goes to its own screen instead, unless showMetadataDetailsModal is set. The event is
  // sent in both cases, with an undefined uuid when there are no stores.
  const press = () => {
    GAEventCatalog.Spends.VorplaSpendBalanceCardPressed(merchants[0]?.uuid);
    if (showMetadataDetailsModal || merchants.length > 0) setSheet('merchants');
    else navigation.navigate('VorplaSpendAnywhereView', { spendSummary: spendItem });
  };
  // Sends the token of the first associated spend. It leaves `sheet` alone, so the confirmation
  // stays up with isLoading until `finish` replaces it.
  const transfer = () => {
    const token = spendItem.associatedSpends[0]?.token;
    if (token) void mutate({ spendUUID: token });
  };

  // The merchant modal stays mounted and is shown through `visible`. The logo from the metadata
  // replaces the merchant icon just where the source is told and there are no stores to draw.
  return (
    <View fsClass="fs-unmask" style={styles.card}>
      <Pressable accessibilityRole="button" onPress={press} testID="spend-card" style={styles.row}>
        <View>
          <MerchantIcon
            merchants={merchants}
            iconSize="large"
            iconOverride={
              showMetadataDetailsModal && merchants.length === 0
                ? metadata_info?.spend_metadata?.logo_url
                : undefined
            }
          />
          {isHinted ? (
            <View style={styles.badge} aria-hidden>
              <CashbackIcon width={17} height={17} />
            </View>
          ) : null}
        </View>
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Body" fontWeight="medium" numberOfLines={2}>
            {titleOf(spendItem, showMetadataDetailsModal)}
          </VorplaTextV2>
          <Expiry time={spendItem.expires_at} />
        </View>
        <VorplaTextV2 dynamicType="Body" fontWeight="medium">
          {i18n.formatCents(spendItem.remaining_amount_in_cents)}
        </VorplaTextV2>
        <MaterialIcon name="chevron-right" size={24} color={theme.colors.primary} style={styles.arrow} />
      </Pressable>
      {isHinted ? <TransferHint /> : null}

      <VorplaSpendMerchantModal
        spendItem={spendItem}
        visible={sheet === 'merchants'}
        onClose={close}
        showMetadataDetailsModal={showMetadataDetailsModal}
        spendDetailsModalDisclaimerMap={spendDetailsModalDisclaimerMap}
        onShowTransferConfirmationModal={() => setSheet('confirmation')}
      />
      {isTransferable ? (
        <>
          <TransferConfirmationModal
            isVisible={sheet === 'confirmation'}
            onClose={close}
            onConfirm={transfer}
            spendItem={spendItem}
            isLoading={isPending}
          />
          <TransferSuccessModal isVisible={sheet === 'success'} onClose={closeOutcome} />
          <TransferErrorModal
            isVisible={sheet === 'error' || sheet === 'unsure'}
            isUnsure={sheet === 'unsure'}
            onClose={closeOutcome}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * Names the first store and counts the rest: three stores give the first one's name and
 * total_other_merchants 2. One and two stores have texts of their own, so the last text starts at
 * two others.
 */
function titleOf({ merchants, metadata_info, source_display_string }: SpendGroup, tellsSource: boolean) {
  const [first, ...others] = merchants;
  if (!first) {
    // Uses || so that an empty preferred text also gives way to the source's own. If both are
    // empty, or the source isn't to be told, the title is the general "spendAnywhere" text.
    const source = metadata_info?.preferred_card_display_string || source_display_string;
    return (tellsSource && source) || i18n.t('spendAnywhere');
  }
  if (others.length === 0) return i18n.t('spendAt', { merchant: first.name });
  if (others.length === 1) return i18n.t('spendAt2Merchants', { merchant: first.name });
  return i18n.t('spendAtMultiple', { merchant: first.name, total_other_merchants: others.length });
}

/**
 * Gets more urgent as the days run out: 30 days or more are plain text, 29 down to 7 a warning
 * chip, and 6 or fewer a red one.
 */
function Expiry({ time }: { time: string }) {
  const days = daysLeft(time);
  const text = expiryText(time);
  if (days >= 30) {
    return (
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {text}
      </VorplaTextV2>
    );
  }
  return (
    <Chip
      content={text}
      chipType={days < 7 ? CHIP_TYPE.CHIP_LABEL_RED : CHIP_TYPE.CHIP_LABEL_WARNING}
      chipTextSize="small"
      textTransform="none"
      containerStyle={styles.chip}
    />
  );
}

/** Beside the card's own button, not in it. The transfer itself begins in the spend's details. */
function TransferHint() {
  // The popover only explains; pressing it changes none of the card's state.
  return (
    <View style={styles.hint}>
      <PopoverButton
        popoverWidth={259}
        popoverStyle={styles.popover}
        style={styles.pill}
        explanation={
          <VorplaTextV2 dynamicType="Caption1" color="contrast">
            {i18n.t('vorplaSpendsListView.transferToBalance.tooltip')}
          </VorplaTextV2>
        }
      >
        <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.pillText}>
          {i18n.t('vorplaSpendsListView.transferToBalance.text')}
        </VorplaTextV2>
        <MaterialIcon name="info-outline" size={16} color={theme.colors.texts.secondary} />
      </PopoverButton>
    </View>
  );
}

/**
 * Negative offsets fit the small parts in: the badge sticks out 2 over the icon's corner, the
 * arrow takes less room at its sides, and the hint moves up into the row's bottom padding.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: theme.colors.backgroundSecondary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.EIGTH + Spacing.FOUR,
  },
  badge: { position: 'absolute', top: -2, right: -2 },
  texts: { flex: 1, gap: Spacing.FOUR, alignItems: 'flex-start' },
  chip: { maxWidth: '100%' },
  arrow: { marginHorizontal: -Spacing.SIX },
  hint: {
    alignItems: 'flex-end',
    marginTop: -Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    paddingBottom: Spacing.EIGTH + Spacing.FOUR,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    minHeight: 28,
    paddingHorizontal: Spacing.EIGTH + Spacing.TWO,
    borderRadius: 16,
    backgroundColor: theme.colors.background,
  },
  pillText: { fontSize: 12 },
  popover: { backgroundColor: theme.colors.shadow },
});
