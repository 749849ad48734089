/*
 * Passes the form's values to AddressFields and turns what the shopper does there into product
 * events. A found place arrives in two steps: its fields come through noteTyping, which clears
 * formatted_address, and onPlaceFound then sets that line and street2. The second step has to stay
 * last, or the line would be lost.
 */
import { useRef } from 'react';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { Form } from '@/components/hooks/useForm';
import { AddressFields } from '../fields/AddressFields';
import type { AddressValues } from '../model/addressHelpers';
import { getCountryFullName } from '../model/regionHelpers';
import type { AddressAnalyticsContext, AddressRecord } from '../model/types';

type Props = { form: Form<AddressRecord>; context: AddressAnalyticsContext };

/** The fields of an address, and what product events tell of their use. */
export function AddressFormV3InnerView({ form, context }: Props) {
  const { values, errors, change, check } = form;
  const events = GAEventCatalog.AddressManagement;
  // Lasts as long as the component is mounted, so the start of typing is logged once.
  const hasTyped = useRef(false);

  const noteTyping = (changed: Partial<AddressValues>) => {
    // An emptied street doesn't count as a start, nor does a change of another field.
    if (changed.street && !hasTyped.current) {
      hasTyped.current = true;
      events.StreetAddressInputStarted(context);
    }
    // The whole line is that of a place that was found.
    change({ ...changed, formatted_address: '' });
  };

  return (
    <AddressFields
      values={values}
      errors={errors}
      onChange={noteTyping}
      onLeave={check}
      keepsStreet
      onCountryChosen={(code) => events.AddressCountrySelected(context, getCountryFullName(code))}
      onStreetChosen={(kind) =>
        kind === 'suggested'
          ? events.SuggestedAddressPresssed(context)
          : events.UseManualAddressPressed(context)
      }
      onPlaceFound={({ street2, formatted_address }) => change({ street2, formatted_address })}
    />
  );
}
