/*
 * Tells a member how much the credit limit has gone up and what it is now, either in a sheet over
 * another screen or as a page of its own. Both draw the same body, which needs the two amounts.
 * These come from the credit-building status in the store, through a hook that gives nothing until
 * both are there. The sheet gets them from its host, while the page reads them itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { theme } from '@/components/styles/theme';
import { useWaysOut } from '../common/StepPage';
import type { VorplaUpStatus } from '../model/types';
import { selectVorplaUp } from '../model/vorplaUpSelectors';

type KnownLimit = Pick<
  Required<NonNullable<VorplaUpStatus['credit_limit']>>,
  'total_credit_limit_boost_in_cents' | 'total_credit_limit_in_cents'
>;
type Limit = { userLimit: KnownLimit };

/** Nothing, unless both amounts are known. */
export function useRaisedLimit(): KnownLimit | undefined {
  const { total_credit_limit_boost_in_cents, total_credit_limit_in_cents } =
    useAppSelector(selectVorplaUp)?.credit_limit ?? {};
  // Compares with undefined, so an amount of 0 counts as known: a boost of 0 with a limit of 50000
  // is returned, while a limit without a boost is not.
  if (total_credit_limit_boost_in_cents === undefined || total_credit_limit_in_cents === undefined)
    return undefined;
  return { total_credit_limit_boost_in_cents, total_credit_limit_in_cents };
}

const boostTextOf = ({ userLimit }: Limit) =>
  i18n.t('creditBoost.creditBoost', {
    amount: i18n.formatCents(userLimit.total_credit_limit_boost_in_cents),
  });

function RaisedLimit({ userLimit }: Limit) {
  // Reported once per mount. On the page that is not before the limit is known, as nothing mounts
  // this until then.
  useEffect(() => GAEventCatalog.VorplaUp.CreditLimitBoostShown(), []);
  return (
    <EmptyState
      picture={
        <View style={styles.circle}>
          <MaterialIcon name="rocket-launch" size={40} color={theme.colors.successActionDark} />
        </View>
      }
      title={boostTextOf({ userLimit })}
      text={i18n.t('creditBoost.newLimit', {
        amount: i18n.formatCents(userLimit.total_credit_limit_in_cents),
      })}
    />
  );
}

type Props = Limit & {
  isVisible: boolean;
  /** The shopper has read it, and goes on. */
  onClose: () => void;
  /** The backdrop or a swipe: back to what lies below. */
  onDismiss?: () => void;
  /**
   * Runs once the sheet is gone from view, so a host can put off moving on until then.
   */
  onModalHide?: () => void;
};

/** By how much joining has raised the limit, and what it is now. */
export function CreditIncreasedView({ userLimit, onClose, onDismiss = onClose, ...sheet }: Props) {
  // The title repeats the heading that the body shows, and is therefore hidden. The button and the
  // close icon both mean "read"; the backdrop and a swipe go to onDismiss, which is the same as
  // onClose unless the host tells them apart.
  return (
    <Sheet
      {...sheet}
      title={boostTextOf({ userLimit })}
      isTitleHidden
      onClose={onDismiss}
      onCloseButtonPress={onClose}
      foot={<PageButton title={i18n.t('close')} onPress={onClose} testID="close-raised-limit" />}
    >
      <RaisedLimit userLimit={userLimit} />
    </Sheet>
  );
}

/** The same as a screen of its own. */
export function CreditIncreasedViewContainer() {
  const { close, toShop } = useWaysOut();
  // May be undefined while the status loads. The page then stays empty but can still be left.
  const userLimit = useRaisedLimit();
  return (
    <Page header={{ actionRight: close }} foot={<PageButton title={i18n.t('close')} onPress={toShop} />}>
      {userLimit ? <RaisedLimit userLimit={userLimit} /> : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 90,
    height: 90,
    borderRadius: 45,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.successBackground,
  },
});
