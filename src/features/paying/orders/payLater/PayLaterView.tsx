/*
 * Shows the offer to split an order with the date until which it stands, and asks for a checkout
 * when the button is pressed. The view keeps no state of its own: the press dispatches a request,
 * and the button's loading state is read back from the store. Seeing the offer and pressing the
 * button are both logged with the funnel and the order's uuid.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { createPayLaterCheckoutRequest } from '../model/orderManagementSlice';
import { getSplitOrderPayLaterFunnel } from './payLaterFunnel';

/**
 * `PayLater` passes the due date of the first unpaid instalment as the date.
 */
type PayLaterViewProps = { orderUUID: string; availableUntilDate: string | Date };

/** Offers to split an order that was to be paid at once. */
export function PayLaterView({ orderUUID, availableUntilDate }: PayLaterViewProps) {
  const { colors } = useAppTheme();
  const dispatch = useAppDispatch();
  // The status belongs to the slice and not to one order, so the button shows any split request
  // that is under way, even one that another mount of this view began.
  const isLoading = useAppSelector(
    (state) => state.orderManagementSlice.splitOrderCheckoutUrlStatus === 'inProgress',
  );
  const { SplitOrderPayLater: events } = GAEventCatalog;

  // An effect event reads the current uuid without being a dependency of the effect, which can
  // therefore keep its empty list.
  const logView = useEffectEvent(() =>
    events.SplitOrderPayLaterViewSeen(getSplitOrderPayLaterFunnel(), { type: orderUUID }),
  );
  // Tied to mounting: renders caused by the loading status don't log the view again.
  useEffect(() => logView(), []);

  // The funnel is fetched anew for each event, so the press reports it as it is at that moment and
  // not as it was when the view appeared.
  const start = () => {
    events.SplitOrderPayLaterClicked(getSplitOrderPayLaterFunnel(), { type: orderUUID });
    dispatch(createPayLaterCheckoutRequest({ order_uuid: orderUUID, source: 'app' }));
  };
  const date = DateTimeLib(availableUntilDate).format(localPattern('MMM DD, YYYY'));
  return (
    <View style={[styles.panel, { backgroundColor: colors.lilacBackground }]} testID="pay-later">
      <View style={styles.header}>
        <MaterialIcon name="alt-route" size={32} color={colors.action} />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" color="primary">
            {i18n.t('payLater.payLaterAvailable')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption1" color="primary">
            {i18n.t('payLater.payLaterAvailableDescription', { date })}
          </VorplaTextV2>
        </View>
      </View>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('payLater.payLaterAvailableButtonText')}
        isLoading={isLoading}
        onPress={start}
        containerStyle={styles.button}
        testID="pay-later-button"
      />
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the icon leaves, so that long ones wrap beside it.
 */
const styles = StyleSheet.create({
  panel: {
    gap: Spacing.SIXTEEN,
    marginHorizontal: GUTTER,
    marginBottom: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
    borderRadius: 8,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH + Spacing.FOUR },
  texts: { flex: 1, gap: Spacing.TWO },
  button: { alignSelf: 'stretch' },
});
