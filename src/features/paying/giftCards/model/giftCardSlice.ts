/*
 * Keeps one store's gift card details and the status of one store's provider, each with the uuid
 * of the store it was requested for. A request records the store and clears what belonged to
 * another; success or failure then fills in the result. The two parts are independent and may be
 * about different stores.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { GiftCardMerchantDetails, GiftCardProviderStatus } from './types';

/**
 * Stands for details that aren't loaded: no amounts, no terms and nothing to choose. Readers
 * therefore never have to deal with undefined.
 */
const noDetails: GiftCardMerchantDetails = {
  max_order: 0,
  pif_available: false,
  minimum_pay_in_2: 0,
  maximum_pay_in_2: 0,
  minimum_pay_in_4: 0,
  maximum_pay_in_4: 0,
  terms: [],
  denominations: [],
};

const slice = createSlice({
  name: 'giftCard',
  initialState: {
    /** Whose details these are. */
    merchantUUID: '',
    merchantGiftCardDetails: noDetails,
    merchantGiftCardDetailsStatus: 'initial' as RequestStatus,
    /** Whose provider's status this is. */
    providerOf: '',
    providerGiftCardStatues: undefined as GiftCardProviderStatus | undefined,
  },
  reducers: {
    /**
     * Clears the previous store's details at once: its fixed values carry its `merchant_uuid`, so choosing
     * one would buy that store's card.
     */
    getGiftCardMerchantDetailsRequest(state, { payload: merchantUUID }: PayloadAction<string>) {
      // Details already loaded for this store stay on view. After an error the same store goes
      // through the reset below and counts as in progress again.
      if (state.merchantUUID === merchantUUID && state.merchantGiftCardDetailsStatus === 'done') return;
      state.merchantUUID = merchantUUID;
      state.merchantGiftCardDetails = noDetails;
      state.merchantGiftCardDetailsStatus = 'inProgress';
    },
    getGiftCardMerchantDetailsSuccess(state, { payload }: PayloadAction<GiftCardMerchantDetails>) {
      state.merchantGiftCardDetails = payload;
      state.merchantGiftCardDetailsStatus = 'done';
    },
    getGiftCardMerchantDetailsFailure(state) {
      state.merchantGiftCardDetails = noDetails;
      state.merchantGiftCardDetailsStatus = 'error';
    },
    getGiftCardProviderStatuesRequest(state, { payload: merchantUUID }: PayloadAction<string>) {
      // Asking again for the same store keeps the last known status until the new answer, so a
      // warning doesn't flicker. For another store it is dropped.
      if (state.providerOf !== merchantUUID) state.providerGiftCardStatues = undefined;
      state.providerOf = merchantUUID;
    },
    getGiftCardProviderStatuesSuccess(state, { payload }: PayloadAction<GiftCardProviderStatus>) {
      state.providerGiftCardStatues = payload;
    },
    getGiftCardProviderStatuesFailure(state) {
      // A failed check forgets the earlier status, so an old outage isn't reported further.
      state.providerGiftCardStatues = undefined;
    },
  },
});

export const {
  getGiftCardMerchantDetailsRequest,
  getGiftCardMerchantDetailsSuccess,
  getGiftCardMerchantDetailsFailure,
  getGiftCardProviderStatuesRequest,
  getGiftCardProviderStatuesSuccess,
  getGiftCardProviderStatuesFailure,
} = slice.actions;
export const giftCardSliceReducer = slice.reducer;
