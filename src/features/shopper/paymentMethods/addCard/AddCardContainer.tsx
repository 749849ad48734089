/*
 * Shows the add-card form as a full page and fetches what the form needs. On mounting it
 * dispatches the loads, whose results reach the form through the store, while the route's
 * parameters choose the title and are passed on to the form unchanged.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { backAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { showSliceUpModal } from '@/features/hubs/browser/model/webBrowserSlice';
import { getHomeAddress, getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectHomeAddress, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { NavigationService } from '@/navigation/routes/service';
import type { AddCardParams } from '../model/routeTypes';
import {
  getAccountCreationToken,
  getbillingAddresses,
  getPaymentMethodsRequest,
} from '../model/paymentMethodActions';
import { selectPaymentMethodsStatus } from '../model/paymentMethodSelectors';
import { AddCardForm } from './AddCardForm';

/**
 * Prepaid wins over debit: with both flags set the title is the prepaid one.
 */
function titleOf({ isPrepaid, onlyDebitTitle }: AddCardParams): string {
  if (isPrepaid) return i18n.t('addPrepaidCardHeader');
  return i18n.t(onlyDebitTitle ? 'addDebitCardHeader' : 'addCardHeader');
}

/** A card is added on a screen of its own. */
export function AddCardContainer() {
  const dispatch = useAppDispatch();
  // Without any parameters nobody has asked for a card: there is no form.
  const params: AddCardParams | undefined = useRoute().params;
  // Selected as booleans, so the page is drawn again when a profile appears or goes, not at each
  // change within it.
  const hasProfile = useAppSelector((state) => !!selectProfile(state));
  const hasHomeAddress = useAppSelector((state) => !!selectHomeAddress(state));
  const methodsStatus = useAppSelector(selectPaymentMethodsStatus);

  // As an effect event it reads the current store values without being a dependency, so a profile
  // that arrives later doesn't start the loads again.
  const load = useEffectEvent(() => {
    dispatch(getbillingAddresses());
    dispatch(getAccountCreationToken());
    // Any status but done asks again, so a load that failed earlier is repeated. The addresses and
    // the token above are fetched at each mount, whatever the store holds.
    if (methodsStatus !== 'done') dispatch(getPaymentMethodsRequest());
    if (!hasProfile) dispatch(getProfile());
    if (!hasHomeAddress) dispatch(getHomeAddress());
  });
  useEffect(() => load(), []);

  return (
    <Page
      header={{
        actionLeft: backAction(() => {
          // Who came from the browser's pay panel returns to it.
          dispatch(showSliceUpModal());
          NavigationService.goBack();
        }),
        title: titleOf(params ?? {}),
      }}
    >
      {params ? <AddCardForm {...params} /> : null}
    </Page>
  );
}
