/*
 * Lays out the controls along the top of the offers map and reports presses, without searching or
 * moving the map itself. The middle chip calls back to the parent, whereas the address search is
 * opened through a flag in the store. RoundMapButton is exported so that other map controls can
 * share its look and its busy state.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { GUTTER } from '@/components/page/frame';
import { theme } from '@/components/styles/theme';
import { ADDRESS_SEARCH_BUTTON, UPSIDE_FULL_MAP_VIEW, UPSIDE_HALF_MAP_VIEW } from '../model/earnConstants';
import { setIsMapSearchModalOpen } from '../model/earnSlice';

/**
 * In useOffersSearch the gesture flag turns true when the shopper drags the map and false with
 * each search, so a chip fed from it leaves once pressed.
 */
type Props = { isUserGesture: boolean; isModalMinimized: boolean; onSearchInThisArea: () => void };

/** Over the map: back, search here once the shopper has moved it, and search by address. */
export function TopButtons({ isUserGesture, isModalMinimized, onSearchInThisArea }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.row}>
      <RoundMapButton icon="arrow-back-ios-new" label={i18n.t('back')} onPress={navigation.goBack} />
      {isUserGesture && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.7}
          hitSlop={6}
          onPress={onSearchInThisArea}
        >
          <Chip
            content={i18n.t('btnSearchArea2')}
            chipType={CHIP_TYPE.FILTER_LABEL_SECONDARY_PURPLETEXT}
            chipTextSize="large"
            textTransform="none"
          />
        </TouchableOpacity>
      )}
      <RoundMapButton
        icon="search"
        label={i18n.t('noNearbyOffers.searchALocationCTA')}
        onPress={() => {
          // A minimised list leaves the map the full view, so true reports the full map and false
          // the half one.
          const flow = isModalMinimized ? UPSIDE_FULL_MAP_VIEW : UPSIDE_HALF_MAP_VIEW;
          GAEventCatalog.EarnTab.UpsideMapAddressSearchPressed(ADDRESS_SEARCH_BUTTON, flow);
          dispatch(setIsMapSearchModalOpen(true));
        }}
      />
    </View>
  );
}

/**
 * While busy, the button is disabled as well as announced as busy, so a second press can't start
 * the same work twice. The label is required because an icon alone gives a screen reader nothing
 * to say.
 */
type ButtonProps = { icon: string; label: string; isBusy?: boolean; onPress: () => void };

export const RoundMapButton = ({ icon, label, isBusy = false, onPress }: ButtonProps) => (
  <BaseButton
    type="icon"
    icon={icon}
    iconSize={22}
    color={theme.colors.primary}
    accessibilityLabel={label}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={styles.button}
  />
);

/**
 * The radius is half of the 44 points of width and height, which makes the button a circle: change
 * all three together. The row's spacing keeps both round buttons at the edges when the chip is
 * absent.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: GUTTER,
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
});
