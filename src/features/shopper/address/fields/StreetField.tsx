/*
 * Takes the street as typed text and offers whole addresses that match it. Each keystroke goes
 * both to the parent, which holds the value, and to useAddressSearch, whose suggestions are listed
 * under the input. Pressing a suggestion ends the search, puts its description in the street at
 * once and then looks up the place, which reaches the parent later through onPlaceFound. The foot
 * of the list lets the shopper keep what was typed. A ref remembers the latest choice, so that a
 * slow lookup can't overwrite newer input.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import type { AddressSuggestion, PlaceDetails } from '../model/types';
import { dismissKeyboard } from '@/platform/keyboard';

import { useAddressSearch } from '../model/useAddressSearch';

type StreetFieldProps = {
  country: string;
  value: string;
  errorMessage?: string;
  onChangeText: (street: string) => void;
  /**
   * Comes after onChangeText has already set the description, and not at all if the lookup gives
   * no place or was overtaken.
   */
  onPlaceFound: (place: PlaceDetails) => void;
  /** For analytics: the shopper took a suggestion, or what they had typed. */
  onChosen?: (kind: 'suggested' | 'typed') => void;
};

/** The street, with whole addresses to choose from while it is typed. */
export function StreetField({
  country,
  value,
  errorMessage,
  onChangeText,
  onPlaceFound,
  onChosen,
}: StreetFieldProps) {
  const { colors } = useAppTheme();
  const { suggestions, search, stop, find } = useAddressSearch(country);
  // A ref and not state, because choose reads it after an await and needs the present value, not
  // the one of its own render.
  const lastChoice = useRef('');

  // onChosen has to come first: AddressFields answers 'suggested' by emptying city, postal code
  // and state, which would wipe the found place if it ran after onPlaceFound.
  const choose = async (suggestion: AddressSuggestion) => {
    lastChoice.current = suggestion.PlaceID;
    onChosen?.('suggested');
    dismissKeyboard();
    stop();
    onChangeText(suggestion.Description);
    const place = await find(suggestion);
    // If suggestion A is pressed and then B, A's late answer finds B's PlaceID here and is
    // dropped.
    if (place && lastChoice.current === suggestion.PlaceID) onPlaceFound(place);
  };

  return (
    <View>
      <TextInput
        label={i18n.t('streetAddress')}
        value={value}
        errorMessage={errorMessage}
        autoComplete="street-address"
        textContentType="streetAddressLine1"
        autoCorrect={false}
        testID="street"
        onChangeText={(text) => {
          // Typing gives up the earlier choice, so its pending lookup no longer counts.
          lastChoice.current = '';
          onChangeText(text);
          search(text);
        }}
      />
      {suggestions.length > 0 ? (
        <View style={[styles.list, { borderColor: colors.border, backgroundColor: colors.card }]}>
          {suggestions.map((suggestion) => (
            <Pressable
              key={suggestion.PlaceID}
              accessibilityRole="button"
              fsClass="fs-exclude"
              style={({ pressed }) => [styles.row, pressed && { backgroundColor: colors.actionTransparent }]}
              onPress={() => choose(suggestion)}
            >
              <MaterialIcon name="place" size={20} color={colors.action} />
              <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
                {suggestion.Description}
              </VorplaTextV2>
            </Pressable>
          ))}
          <View style={styles.foot}>
            <Pressable
              accessibilityRole="button"
              onPress={() => {
                // The typed text is already in the parent's value, so only the list has to go.
                onChosen?.('typed');
                stop();
              }}
              hitSlop={8}
              style={styles.text}
            >
              <VorplaTextV2 dynamicType="Footnote" color="secondary" numberOfLines={1}>
                {i18n.t('use', { text: value })}
              </VorplaTextV2>
            </Pressable>
            <VorplaTextV2 dynamicType="Caption2" color="info">
              {i18n.t('googleText')}
            </VorplaTextV2>
          </View>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginBottom: Spacing.EIGTH, borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 48,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH,
  },
  text: { flex: 1 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 40,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
  },
});
