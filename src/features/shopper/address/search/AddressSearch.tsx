/*
 * Lets the shopper narrow a list by typing and hands back one choice through `onSelect`. Countries
 * and states come as ready lists and are filtered here, while for a street each change of the text
 * goes to `search`, and the hook's `suggestions` fill the list. Tapping a suggestion takes one
 * more step: `find` looks up its place, with loading dots instead of the list meanwhile. A street
 * can also be taken just as it was typed, from the button under the list. Both sources are brought
 * into one shape of key, label and `choose`, so the rows need not know what is being searched.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { TextInput } from '@/components/inputs/TextInput';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useAddressSearch } from '../model/useAddressSearch';
import {
  getCountries,
  getCountryCode,
  getStates,
  isStateRequired,
  stateInputLabel,
} from '../model/regionHelpers';
import type { AddressChoice, AddressSearchType } from '../model/routeParams';
import type { AddressSuggestion } from '../model/types';

type Props = {
  /**
   * Decides where the choices come from, and becomes the `key` of the choice that is handed back.
   */
  type: AddressSearchType;
  /** Code or name of the country to search in. */
  country: string;
  /**
   * For a street the choice holds either a found `place` with its description and id, or just a
   * `value` with the text. Countries and states come as a `value`.
   */
  onSelect: (choice: AddressChoice) => void;
  onClose: () => void;
};

/**
 * Counted from mounting. It has to cover the page's transition, or the keyboard opens during it.
 */
const ARRIVAL_MS = 350;

/**
 * Functions rather than texts, so each title is looked up on rendering. The state's label depends
 * on the country; the other two ignore that argument.
 */
const titles = {
  country: () => i18n.t('countryInputText'),
  state: stateInputLabel,
  street: () => i18n.t('streetAddress'),
};

/**
 * Makes comparing blind to accents and case: NFD splits "é" into "e" and a combining mark, and the
 * mark is then dropped. "Québec" becomes "quebec", so typing "que" or "QUÉ" finds it.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Finds one part of an address by typing: a country, a state, or a street with all that belongs to it. */
export function AddressSearch({ type, country, onSelect, onClose }: Props) {
  const { colors } = useAppTheme();
  const [typed, setTyped] = useState('');
  const [isFinding, setIsFinding] = useState(false);
  // The hook is given a code, whichever form of the country the caller passed.
  const { suggestions, search, find } = useAddressSearch(getCountryCode(country));
  const title = titles[type](country);

  // The keyboard comes when the page has arrived; both at once stutter.
  const field = useRef<NativeTextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), ARRIVAL_MS);
    // Closing the page before the time is up must not leave a timer behind.
    return () => clearTimeout(timer);
  }, []);

  const chooseStreet = async (suggestion: AddressSuggestion) => {
    // A second tap during a lookup is ignored, so that one visit doesn't start two lookups.
    if (isFinding) return;
    setIsFinding(true);
    const place = await find(suggestion);
    if (place) GAEventCatalog.AddressManagement.SuggestedAddressPresssed();
    // When no place is found, the suggestion's description still goes back as plain text, and the
    // form isn't left without an answer.
    onSelect(
      place
        ? { key: 'street', place, description: suggestion.Description, place_id: suggestion.PlaceID }
        : { key: 'street', value: suggestion.Description },
    );
  };

  // A country that needs no state gives an empty list here.
  const options = type === 'country' ? getCountries() : isStateRequired(country) ? getStates(country) : [];
  // With nothing typed the filter compares with an empty text, which every label includes, so the
  // whole list shows. Options with an empty value are left out.
  const choices =
    type === 'street'
      ? suggestions.map((suggestion) => ({
          key: suggestion.PlaceID,
          label: suggestion.Description,
          choose: () => chooseStreet(suggestion),
        }))
      : options
          .filter(({ label, value }) => value && plain(label).includes(plain(typed.trim())))
          .map(({ label, value }) => ({ key: value, label, choose: () => onSelect({ key: type, value }) }));

  return (
    <View style={[styles.page, { backgroundColor: colors.card }]}>
      <HeaderBar
        title={title}
        actionLeft={{ type: 'icon', icon: 'arrow-back', iconSize: 24, onPress: onClose }}
      />
      <TextInput
        ref={field}
        label={type === 'street' ? title : i18n.t('search')}
        value={typed}
        autoCorrect={false}
        containerStyle={styles.field}
        testID="addressSearch"
        onChangeText={(text) => {
          setTyped(text);
          // Countries and states need no request: the new `typed` filters them on the next render.
          if (type === 'street') search(text);
        }}
      />
      {isFinding ? (
        <View style={styles.finding}>
          <LoadingDots />
        </View>
      ) : (
        <FlatList
          data={choices}
          keyExtractor={({ key }) => key}
          keyboardShouldPersistTaps="handled"
          fsClass="fs-exclude"
          renderItem={({ item }) => (
            <Pressable
              accessibilityRole="button"
              onPress={item.choose}
              style={({ pressed }) => [styles.row, pressed && { backgroundColor: colors.actionTransparent }]}
            >
              <VorplaTextV2 dynamicType="Callout">{item.label}</VorplaTextV2>
            </Pressable>
          )}
          ListFooterComponent={
            type === 'street' && typed.trim() ? (
              <View style={styles.foot}>
                <BaseButton
                  text={i18n.t('use', { text: typed.trim() })}
                  textStyle={styles.use}
                  style={styles.useBox}
                  onPress={() => onSelect({ key: 'street', value: typed.trim() })}
                />
                {suggestions.length ? (
                  <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.source}>
                    {i18n.t('googleText')}
                  </VorplaTextV2>
                ) : null}
              </View>
            ) : null
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.EIGTH },
  finding: { flex: 1, alignItems: 'center', paddingTop: Spacing.FORTY },
  row: { justifyContent: 'center', minHeight: 52, paddingHorizontal: Spacing.SIXTEEN, paddingVertical: 8 },
  foot: { padding: Spacing.SIXTEEN, gap: Spacing.SIXTEEN },
  useBox: { alignItems: 'flex-start' },
  use: { textAlign: 'left' },
  source: { textAlign: 'right' },
});
