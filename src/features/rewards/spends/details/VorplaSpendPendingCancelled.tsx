/*
 * Draws the card for cashback that can't be spent and, if asked to, opens its details on a press.
 * The same contents go into a plain view or into a button with a sheet beside it. Earnings from
 * the gas and dining source differ throughout: they show no amount, carry a general name, use
 * another icon and list a rate in place of the order total. The disclaimer comes from the store
 * and is looked up by the earning's source type.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { UPSIDE_SPEND_SOURCE } from '../model/spendConstants';
import { findDisclaimer, selectSpendDisclaimers } from '../spendDisclaimerHelpers';
import { earnedAmount, spendDay } from '../spendTexts';
import type { RewardEarning, SpendDetailRow } from '../model/types';
import { SpendFootnote } from './SpendFootnote';
import { VorplaSpendDetailsModal } from './VorplaSpendDetailsModal';

type Props = {
  spendItem: RewardEarning;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lets a press show the details. */
  withModal?: boolean;
};

/**
 * The one test for gas and dining, shared by the amount, the name, the icon and the detail rows,
 * so that they can't disagree.
 */
const isOfGasOrDining = ({ source }: RewardEarning) => source === UPSIDE_SPEND_SOURCE;

/**
 * Builds the sheet's rows in the order they are listed, with labels translated and values already
 * formatted.
 */
function rewardDetailsOf(earning: RewardEarning): SpendDetailRow[] {
  const { percentage } = earning;
  const row = (key: string, label: TextKey, value: string) => ({ key, label: i18n.t(label), value });
  // The percentage row appears for any number from 0 up, given as a number or as text. A missing
  // percentage becomes the text "undefined", which parses to NaN; NaN >= 0 is false, so the row is
  // left out. A plain truth test would lose a rate of 0.
  return [
    row('date', 'vorplaSpend.pending.card.date', spendDay(earning.date)),
    isOfGasOrDining(earning)
      ? row(
          'spendBackRate',
          'vorplaSpend.pending.card.spendBackRate',
          i18n.formatPercent(earning.spend_back_rate ?? ''),
        )
      : row('orderTotal', 'vorplaSpend.pending.card.orderTotal', earnedAmount(earning.sale_amount_in_cents)),
    ...(parseFloat(String(percentage)) >= 0
      ? [
          row(
            'spendBackRatePercentage',
            'vorplaSpend.pending.card.spendBackRate',
            i18n.formatPercent(String(percentage)),
          ),
        ]
      : []),
    row('earnedAt', 'vorplaSpend.pending.card.earnedAt', earning.merchant_name),
  ];
}

/** Cashback that is no credit: it is still on its way, or was refused. */
export function VorplaSpendPendingCancelled({ spendItem, containerStyle, withModal = false }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Read even when there is no sheet to show it in: hooks must run in every render, so they stay
  // above the early return for withModal.
  const disclaimers = useAppSelector(selectSpendDisclaimers);
  const disclaimer = findDisclaimer(disclaimers?.pending, spendItem.source_type_id);
  // What a gas station pays back isn't known before the day it counts.
  const amount = isOfGasOrDining(spendItem) ? '' : earnedAmount(spendItem.commission_amount_in_cents);
  // Serves as the sheet's title, and on the card as the name when merchant_name is empty.
  const source = isOfGasOrDining(spendItem) ? i18n.t('vorplaSpend.gasAndDining') : spendItem.source;

  // Sends the link and its shown text along with the call, so that a report about the link can be
  // traced to this card. Callers check that there is a link first.
  const openLink = ({ link, show_link_as }: NonNullable<typeof disclaimer>) =>
    openUrl(link, true, {
      tags: { component: 'VorplaSpendPendingCancelled', action: 'disclaimer_link_press' },
      extra: { disclaimerLink: link, disclaimerLinkText: show_link_as },
    });

  // Kept in one place so that the card looks the same with and without a press. An empty amount,
  // as for gas and dining, leaves its text out altogether.
  const content = (
    <>
      <Logo earning={spendItem} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Body" fontWeight="medium" numberOfLines={2}>
          {spendItem.merchant_name || source}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={1}>
          {spendDay(spendItem.date)}
        </VorplaTextV2>
      </View>
      {amount ? (
        <VorplaTextV2 dynamicType="Body" fontWeight="medium">
          {amount}
        </VorplaTextV2>
      ) : null}
    </>
  );
  // A plain view, so that screen readers don't announce a button that does nothing. No sheet is
  // mounted either.
  if (!withModal) {
    return (
      <View fsClass="fs-unmask" style={[styles.card, containerStyle]}>
        {content}
      </View>
    );
  }
  // The sheet is a sibling of the button and stays mounted while closed, so its rows are built
  // whenever the card renders.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        fsClass="fs-unmask"
        onPress={() => setOpen(true)}
        style={[styles.card, containerStyle]}
      >
        {content}
        <MaterialIcon name="chevron-right" size={24} color={theme.colors.primary} style={styles.arrow} />
      </Pressable>
      <VorplaSpendDetailsModal
        isVisible={isOpen}
        onModalClose={() => setOpen(false)}
        title={source}
        logo={spendItem.merchant_logo}
        spendAmount={amount}
        details={rewardDetailsOf(spendItem)}
        footnote={
          disclaimer?.text ? (
            <SpendFootnote
              disclaimer={disclaimer}
              onLinkPress={disclaimer.link ? () => void openLink(disclaimer) : undefined}
            />
          ) : null
        }
      />
    </>
  );
}

/**
 * Hidden from screen readers, as the name is written beside it.
 */
function Logo({ earning }: { earning: RewardEarning }) {
  // An empty logo counts as none and falls through to the icon.
  if (earning.merchant_logo) {
    return (
      <View style={styles.circle} aria-hidden>
        <Image
          source={earning.merchant_logo}
          accessibilityLabel=""
          contentFit="contain"
          style={styles.logo}
        />
      </View>
    );
  }
  // noLogo comes second in the list so that its background replaces the circle's.
  return (
    <View style={[styles.circle, styles.noLogo]} aria-hidden>
      <MaterialIcon
        name={isOfGasOrDining(earning) ? 'local-gas-station' : 'storefront'}
        size={26}
        color={theme.colors.action}
      />
    </View>
  );
}

/**
 * The circle's radius is half its 52 width. The logo is 45 wide, so 23 is just over its half and
 * rounds it fully.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  circle: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.card,
  },
  logo: { width: 45, height: 45, borderRadius: 23 },
  noLogo: { backgroundColor: theme.colors.actionLightBackground },
  texts: { flex: 1, gap: Spacing.TWO },
  arrow: { marginHorizontal: -Spacing.SIX },
});
