/*
 * Explains the use of the location in a sheet, then asks the phone and acts on the answer. The
 * result goes to the store first, where other code reads the permission. A grant hands over to the
 * page's own check and opens the offers map. A refusal falls back on the place known from the
 * network address, and opens the map only if the page has a map to move there.
 */
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import type { MapHandle } from '@/platform/map/types';
import { phonePlatform } from '@/platform/device';
import { requestPermission } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { deltaMap, LOCATION_PERMISSIONS_MODAL } from '../model/earnConstants';
import { setStatusPermission, showModalAskLocationPermission } from '../model/earnSlice';
import { EmptyMap } from './EmptyMap';

type Props = {
  /** The page's own map, if it has one. */
  mapRef: RefObject<MapHandle | null>;
  /** The page waits for the phone's position. */
  setLoadingUserLocation: (isLoading: boolean) => void;
  /** What the page does with a grant. */
  checkStatusPermissionLocation: () => void;
  selectedCategoryFilters?: string[];
};

/**
 * Keyed by the values of phonePlatform, and used only for the analytics event of a grant.
 */
const permissionNames = {
  android: 'android.permission.ACCESS_FINE_LOCATION',
  ios: 'ios.permission.LOCATION_WHEN_IN_USE',
};

/**
 * The literal types keep each translation key built from these to one of three known strings.
 */
const reasons = ['find', 'confirm', 'process'] as const;

/** Says what the location is for before the phone asks. Who refuses can still search the map by address. */
export function SliceModalLocationPermission({
  mapRef,
  setLoadingUserLocation,
  checkStatusPermissionLocation,
  selectedCategoryFilters = [],
}: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const place = useAppSelector((state) => state.earnSlice.ipDetails);
  // Hides the sheet at once, while the store's flag stays set until the phone has answered.
  const [isVisible, setVisible] = useState(true);
  const { EarnTab } = GAEventCatalog;
  useOnMount(() => EarnTab.UpsideLocationPermissionsModalSeen(LOCATION_PERMISSIONS_MODAL));

  const openMap = () => navigation.navigate('MapOffers', { selectedCategoryFilters });

  // The order matters: the permission is stored before the page's check runs, so a check that
  // reads the store finds the new status.
  const callLocation = async () => {
    setVisible(false);
    // A limited grant is as good as a full one here, and is stored as 'granted' too.
    const isGranted = ['granted', 'limited'].includes(await requestPermission('locationWhenInUse'));
    // Every other answer becomes 'blocked', even a plain 'denied'. That keeps navigateToMapScreen
    // from raising this sheet again, since it does so for 'denied' alone.
    dispatch(setStatusPermission(isGranted ? 'granted' : 'blocked'));
    dispatch(showModalAskLocationPermission(false));
    if (isGranted) {
      EarnTab.UpsideLocationPermissionsGranted(LOCATION_PERMISSIONS_MODAL, permissionNames[phonePlatform]);
      setLoadingUserLocation(true);
      checkStatusPermissionLocation();
      return openMap();
    }
    EarnTab.UpsideLocationPermissionsDenied(LOCATION_PERMISSIONS_MODAL);
    setLoadingUserLocation(false);
    // Compared with undefined, so a coordinate of 0 still counts. Where the place is missing the
    // first comparison already ends the test, which makes place.longitude safe to read. With no
    // map or no full place, a refusal ends here without navigation.
    if (!mapRef.current || place?.latitude === undefined || place.longitude === undefined) return undefined;
    const { latitude, longitude } = place;
    const span = { latitudeDelta: deltaMap, longitudeDelta: deltaMap };
    mapRef.current.animateToRegion({ latitude, longitude, ...span });
    return openMap();
  };

  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('sliceModalEarn.sliceTitle')}
      isTitleHidden
      fsClass="fs-mask"
      onClose={() => {
        // Closing asks nothing and leaves the stored permission as it was, so the sheet can be
        // raised another time.
        setVisible(false);
        dispatch(showModalAskLocationPermission(false));
      }}
      foot={<PageButton title={i18n.t('continue')} onPress={() => void callLocation()} />}
    >
      <View style={styles.body}>
        <EmptyMap height={140} />
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.title}>
          {i18n.t('sliceModalEarn.sliceTitle')}
        </VorplaTextV2>
        <View style={styles.reasons}>
          <VorplaTextV2 dynamicType="Body">{i18n.t('sliceModalEarn.sliceTitleReasons')}</VorplaTextV2>
          {reasons.map((reason) => (
            <VorplaTextV2 key={reason} dynamicType="Body">
              {`• ${i18n.t(`sliceModalEarn.reasons.${reason}`)}`}
            </VorplaTextV2>
          ))}
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.SIXTEEN },
  title: { textAlign: 'center' },
  reasons: { alignSelf: 'stretch', gap: Spacing.FOUR },
});
