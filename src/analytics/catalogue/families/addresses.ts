/*
 * Logs what shoppers do with addresses, how an install or deep link was attributed, and presses on
 * content banners. Small local functions turn the callers' arguments into fields, and the members
 * combine them with event names. Where the two receivers need different fields, the second
 * argument of `event` shapes the service's copy and the `analytics` option the partner's. Changing
 * just one of them therefore leaves the other copy as it was.
 */
import { toJson, toText } from '../../events/fields';
import { type Amount, type Text, event } from '../event';
import { Events, RESIDENCY_ADDRESS_STEP } from '../events';
import { ofUuid } from './shared';

export const ADDRESS_MODAL_ACTION = { ADD: 'add', EDIT: 'edit' } as const;

// The collectors know the home address by this spelling.
export const ADDRESS_TYPE = {
  HOME_ADDRESS: 'recidency_address',
  BILLING_ADDRESS: 'billing_address',
} as const;

/**
 * Action and address type accept just the values of the two constants above, so a new kind of
 * address has to be added there first.
 */
export interface AddressEventContext {
  action: (typeof ADDRESS_MODAL_ACTION)[keyof typeof ADDRESS_MODAL_ACTION];
  addressType: (typeof ADDRESS_TYPE)[keyof typeof ADDRESS_TYPE];
  currentPage?: Text;
}

export const addressManagementFamily = () => {
  const S = RESIDENCY_ADDRESS_STEP;
  // These members share one event name and take no arguments; `step` alone tells them apart.
  const residency = (step: string) => event(Events.RESIDENCY_ADDRESS, () => ({ step }));
  const kind = (context?: AddressEventContext) => ({ term: context?.action, item: context?.addressType });
  // Adds the page to `kind`. Members that pass `kind` for the service and `kindOnPage` for
  // analytics report the page to the partner alone: { action: 'add', addressType:
  // 'billing_address', currentPage: 'p' } gives the service term and item, and the partner
  // current_page as well.
  const kindOnPage = (context?: AddressEventContext) => ({
    ...kind(context),
    current_page: context?.currentPage,
  });

  return {
    AddressAddedSuccessfully: event(Events.ADDRESS_ADDED_SUCCESSFULLY),
    AddressDeleted: event(Events.ADDRESS_DELETED, ofUuid),
    AddressEditPressed: event(Events.ADDRESS_EDIT_PRESSED, ofUuid),
    ResidencyAddressSubmit: residency(S.RESIDENCY_ADDR_ADD),
    ResidencyAddressAddSuccess: residency(S.RESIDENCY_ADDR_ADD_SUCCESS),
    ResidencyAddressAddFail: residency(S.RESIDENCY_ADDR_ADD_FAIL),
    ResidencyAddressEditPressed: residency(S.RESIDENCY_ADDR_EDIT),
    ResidencyAddressEditSuccess: residency(S.RESIDENCY_ADDR_EDIT_SUCCESS),
    ResidencyAddressEditFail: residency(S.RESIDENCY_ADDR_EDIT_FAIL),
    ResidencyAddressModalShown: residency(S.RESIDENCY_ADDR_MODAL_SHOWN),
    ResidencyAddressBannerClick: residency(S.RESIDENCY_ADDR_BANNER_CLICK),
    SuggestedAddressPresssed: event(Events.SUGGESTED_ADDRESS_PRESSED, kindOnPage),
    UseManualAddressPressed: event(Events.USE_MANUAL_ADDRESS_PRESSED, kindOnPage),
    AddressModalShown: event(Events.ADDRESS_MODAL_SHOWN, kindOnPage),
    AddressModalClosed: event(Events.ADDRESS_MODAL_CLOSED, kindOnPage),
    AddressCountrySelected: event(
      Events.ADDRESS_COUNTRY_SELECTED,
      (context?: AddressEventContext, state?: Text) => ({ ...kind(context), state }),
      { analytics: (context, state) => ({ ...kindOnPage(context), state }) },
    ),
    StreetAddressInputStarted: event(Events.STREET_ADDRESS_INPUT_STARTED, kind, { analytics: kindOnPage }),
    DefaultBillingAddressSelected: event(Events.DEFAULT_BILLING_ADDRESS_SELECTED, kindOnPage),
    AddressContinuePressed: event(Events.ADDRESS_CONTINUE_PRESSED, kindOnPage),
    AddressRequestSuccess: event(Events.ADDRESS_REQUEST_SUCCESS, kind),
    AddressRequestFail: event(Events.ADDRESS_REQUEST_FAIL, kind),
    AddressSubmitted: event(Events.ADDRESS_SUBMITTED),
  };
};

interface AttributionData {
  campaign?: unknown;
  adId?: unknown;
  adGroupId?: unknown;
  media_source?: unknown;
  deep_link_value?: unknown;
}

interface AppsflyerID {
  appsflyer_id?: Text;
  user_uuid?: Text;
  app_id?: Text;
}

export const advertisementFamily = () => {
  // The service gets the whole attribution object as JSON, while the partner gets a short text
  // made by `joined`, both under `method`.
  const whole = (data?: AttributionData | null) => ({ method: toJson(data) });
  // Parts are joined in a fixed order, so 'spring', 12 and 7 become 'spring 12 7'. A missing part
  // keeps its place, and later ones don't move up.
  const joined = (...parts: unknown[]) => ({ method: parts.map((part) => part ?? '').join(' ') });
  const advert = (data?: AttributionData | null) => joined(data?.campaign, data?.adId, data?.adGroupId);
  const link = (data?: AttributionData | null) =>
    joined(data?.campaign, data?.media_source, data?.deep_link_value);

  return {
    AppInstallationReceived: event(Events.APP_INSTALLATION_RECEIVED, whole, { analytics: advert }),
    DeepLinkReceived: event(Events.DEEP_LINK_RECEIVED, whole, { analytics: link }),
    AppOpenAttributionReceived: event(Events.APP_OPEN_ATTRIBUTION_RECEIVED, whole, { analytics: advert }),
    AppsflyerIDReceived: event(Events.APP_APPSFLYER_ID_RECEIVED, (ids?: AppsflyerID) => ({
      method: toJson(ids),
    })),
    AppOpened: event(Events.APP_OPENED),
  };
};

export const cmsContentFamily = () => ({
  BannerPressed: event(
    Events.BANNER_PRESSED,
    (name?: Text, website?: Text, position?: Amount) => ({
      store_name: name,
      website,
      state: toText(position) ?? '',
    }),
    {
      tag: false,
      // The partner's copy can call the store `name`. In the service's copy that key holds the
      // event's name, which is written last and would replace it, hence `store_name` there.
      analytics: (name, website, position) => ({ name, website, state: toText(position) ?? '' }),
    },
  ),
});
