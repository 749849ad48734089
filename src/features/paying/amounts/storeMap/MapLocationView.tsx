/*
 * Shows nearby stores on a map and in a list below it, both drawn from the same array.
 * `useStoreMap` owns the searching and moving; this view holds the map's ref, which the hook
 * drives, and whether the zip dialog is open. Data goes round in a loop: when the map comes to
 * rest `refreshMap` starts a search, and its results redraw the markers and the list. Pressing a
 * row moves the map, which leads to another search. Pressing a marker's callout opens directions
 * instead.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { MapMarker, MapView } from '@/platform/map';
import type { MapHandle } from '@/platform/map/types';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { goToMaps } from '@/core/utils/general';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { RetryNote } from '@/components/messages/RetryNote';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { PageFrame } from '@/components/page/PageFrame';
import { Row } from '@/components/page/Row';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectHaveStoreLocationsFailed } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { StoreLocation } from '@/features/paying/virtualCards/model/types';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { formatMiles, keyOfStore } from './storeMapHelpers';
import { useStoreMap } from './useStoreMap';
import { ZipDialog } from './ZipDialog';

/**
 * An upper limit in layout units; a low window gets less, as worked out in the view.
 */
const MAP_HEIGHT = 400;

/** The stores near the shopper that take the card: on a map, and as a list under it. */
export function MapLocationView() {
  // Filled by `MapView` and shared with the hook, which calls the map through it and must cope
  // with its being null.
  const map = useRef<MapHandle>(null);
  // The rest pattern gathers the hook's actions, such as `refreshMap` and `searchZip`, under
  // `act`, apart from the values that are rendered.
  const { stores, isSearching, isLocating, isLocated, ...act } = useStoreMap(map);
  const hasFailed = useAppSelector(selectHaveStoreLocationsFailed);
  const advice = useFailureAdvice();
  // Set from two places, the search button on the map and the empty state. The dialog is mounted
  // only while this is true, so it opens with an empty field each time.
  const [isZipAsked, setZipAsked] = useState(false);
  // In a low window the list keeps its share.
  const height = Math.min(MAP_HEIGHT, useWindowDimensions().height * 0.42);

  // Either `false` or an element, which is why the list's header takes `failure || null`. It
  // stands above stores from an earlier search if there are some, and retrying repeats the last
  // search with the same arguments.
  const failure = hasFailed && (
    <RetryNote text={`${i18n.t('storeMap.failed')} ${advice}`} onRetry={act.searchAgain} />
  );
  // Shown only when the list is empty, nothing has failed, and no search or locating is going on.
  // Those come first, so that a shopper isn't told there are no stores before an answer is in.
  const none = (
    <EmptyState
      title={i18n.t('Nostoresnearyou')}
      text={i18n.t('storeMap.hint')}
      action={{ title: i18n.t('Enterzipcode'), onPress: () => setZipAsked(true) }}
    />
  );

  return (
    <PageFrame>
      <View style={{ height }}>
        <MapView
          ref={map}
          showsUserLocation={isLocated}
          onRegionChangeComplete={act.refreshMap}
          accessibilityLabel={i18n.t('storeMap.label')}
          style={styles.map}
        >
          {stores.map((store) => (
            <StoreMarker key={keyOfStore(store)} store={store} />
          ))}
        </MapView>
        <View style={styles.buttons}>
          <MapButton icon="search" label={i18n.t('storeMap.searchZip')} onPress={() => setZipAsked(true)} />
          <MapButton
            icon="near-me"
            label={i18n.t('storeMap.locate')}
            isBusy={isLocating}
            onPress={act.locateMe}
          />
        </View>
      </View>
      <FlatList
        data={stores}
        keyExtractor={keyOfStore}
        renderItem={({ item }) => (
          <Row
            left={<StoreLogo uri={item.logo_url} name={item.store} size={48} />}
            title={item.store}
            subtitle={addressOf(item)}
            value={formatMiles(item.distance)}
            onPress={() => act.moveMapToLocation(item)}
          />
        )}
        ListHeaderComponent={failure || null}
        ListEmptyComponent={failure ? null : isSearching || isLocating ? <Skeleton /> : none}
        windowSize={5}
        contentContainerStyle={styles.list}
      />
      {isZipAsked && <ZipDialog onSearch={act.searchZip} onClose={() => setZipAsked(false)} />}
    </PageFrame>
  );
}

/**
 * The non-breaking space keeps the state and the postal code together when the line wraps.
 */
const addressOf = ({ address, city, state, postal_code }: StoreLocation) =>
  `${address}, ${city}, ${state}\u00a0${postal_code}`;

/**
 * The callout names the store and adds `dba` only where it differs, so that the same name isn't
 * printed twice. `title` and `description` are given alongside the custom callout.
 */
function StoreMarker({ store }: { store: StoreLocation }) {
  return (
    <MapMarker
      coordinate={{ latitude: store.lat, longitude: store.lng }}
      title={store.store}
      description={store.address}
      onCalloutPress={() => goToMaps(store)}
      callout={
        <View style={styles.callout}>
          <View style={styles.calloutTexts}>
            <VorplaTextV2 dynamicType="Subhead" fontWeight="bold">
              {store.store}
            </VorplaTextV2>
            {store.dba !== store.store && <VorplaTextV2 dynamicType="Footnote">{store.dba}</VorplaTextV2>}
            <VorplaTextV2 dynamicType="Footnote" color="info">
              {addressOf(store)}
            </VorplaTextV2>
          </View>
          <MaterialIcon
            name="directions"
            size={30}
            color={theme.colors.action}
            accessibilityLabel={i18n.t('storeMap.directions')}
          />
        </View>
      }
    />
  );
}

/**
 * `isBusy` is optional: the search button leaves it out and so is never disabled.
 */
type ButtonProps = { icon: string; label: string; isBusy?: boolean; onPress: () => void };

/**
 * While busy, the button shows dots and is disabled, so a second press can't start locating again
 * before the first has ended. The icon has no text, so `label` is what a screen reader announces.
 */
function MapButton({ icon, label, isBusy, onPress }: ButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={styles.button}
    >
      {isBusy ? (
        <LoadingDots size={5} />
      ) : (
        <MaterialIcon name={icon} size={20} color={theme.colors.primary} />
      )}
    </TouchableOpacity>
  );
}

/**
 * The buttons are positioned absolutely to float over the map without taking height from it. Each
 * is 44 square with a radius of 22, a circle. `flexGrow: 1` on the list's content lets the empty
 * state fill the space that is left, while a long list still scrolls.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  buttons: {
    position: 'absolute',
    right: GUTTER,
    bottom: Spacing.TWENTYFOUR,
    flexDirection: 'row',
    gap: Spacing.EIGTH,
  },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.card,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.3)',
  },
  list: { flexGrow: 1, paddingHorizontal: GUTTER, paddingVertical: Spacing.EIGTH },
  callout: { width: 220, flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  calloutTexts: { flex: 1 },
});
