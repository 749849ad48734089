/*
 * Lets the shopper type an address, lists suggestions and hands the coordinates of the chosen one
 * to the parent. Typing goes to the address search hook, whose suggestions fill the list; a press
 * on one looks up its position and then calls `onPlace`. Below the search bar stands one of three
 * things: a loading view, the suggestions, or an empty state, which gives way to the alert when
 * something failed. Closing the sheet is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Position } from '@/platform/location';
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoadingView } from '@/components/containers/LoadingView';
import { Alert } from '@/components/messages/Alert';
import { EmptyState } from '@/components/page/EmptyState';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { HeaderSearchBar } from '@/components/search/HeaderSearchBar';
import { useAddressSearch } from '@/features/shopper/address/model/useAddressSearch';
import type { AddressSuggestion } from '@/features/shopper/address/model/types';
import { MAP_ADDRESS_SEARCH_BAR } from '../model/earnConstants';
import { EmptyMap } from './EmptyMap';

type Props = { isVisible: boolean; onClose: () => void; onPlace: (place: Position) => void };

/** Finds offers around any address. */
export function MapSearch({ isVisible, onClose, onPlace }: Props) {
  const { height } = useWindowDimensions();
  const advice = useFailureAdvice();
  const { suggestions, hasFailed, isAnswered, search, find } = useAddressSearch('');
  const [isFinding, setFinding] = useState(false);
  // Set when a chosen suggestion yielded no position. It is apart from `hasFailed`, which comes
  // from the search hook, and is cleared by typing or by the next choice.
  const [isLost, setLost] = useState(false);

  const handleAddressSelect = async (suggestion: AddressSuggestion) => {
    // One lookup at a time: a second one could answer later and move the map to the wrong place.
    if (isFinding) return;
    GAEventCatalog.EarnTab.UpsideAddressOfferSearched(MAP_ADDRESS_SEARCH_BAR, suggestion.Description);
    setLost(false);
    setFinding(true);
    const { lat, lng } = (await find(suggestion)) ?? {};
    setFinding(false);
    // Compared with undefined rather than tested for truth, because 0 is a valid coordinate on the
    // equator or the prime meridian. A lookup without a result ends here too, through the empty
    // object.
    if (lat === undefined || lng === undefined) return setLost(true);
    // The parent only switches `isVisible`, so the hook's state outlasts a closing; the old query
    // is emptied before the place is handed over.
    search('');
    return onPlace({ latitude: lat, longitude: lng });
  };

  // A translation key, not a text. If both failures hold, that of the search wins.
  const failed = hasFailed ? 'offersMap.searchFailed' : isLost ? 'offersMap.placeFailed' : undefined;
  // Without an answer yet, the empty state shows its general title; "no places" needs an answer
  // that didn't fail.
  const isFoundNothing = isAnswered && !hasFailed;
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('noNearbyOffers.searchALocationCTA')}
      onClose={onClose}
      fsClass="fs-mask"
      style={{ height: height - 64 }}
    >
      <HeaderSearchBar
        isTypeable
        autoFocus
        autoCorrect={false}
        placeholder={i18n.t('placeholderSearchStoreMap2')}
        onChangeText={(text) => {
          setLost(false);
          search(text);
        }}
        containerStyle={styles.search}
        testID="mapSearch"
      />
      {failed && <Alert color="error" title={`${i18n.t(failed)} ${advice}`} />}
      {isFinding ? (
        <LoadingView />
      ) : suggestions.length ? (
        <View fsClass="fs-exclude">
          {suggestions.map((suggestion) => {
            // The part before the first comma becomes the title, the others the subtitle: "A, B,
            // C" gives "A" and "B, C". Without a comma the subtitle is empty.
            const [street, ...rest] = suggestion.Description.split(',');
            return (
              <Row
                key={suggestion.PlaceID}
                icon="place"
                title={street}
                subtitle={rest.join(',').trim()}
                onPress={() => void handleAddressSelect(suggestion)}
              />
            );
          })}
        </View>
      ) : (
        !failed && (
          <EmptyState
            picture={<EmptyMap height={160} width={180} />}
            title={i18n.t(isFoundNothing ? 'offersMap.noPlaces' : 'mapSearchNoNearbyOffers2')}
          />
        )
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ search: { padding: 0 } });
