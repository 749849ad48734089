/*
 * Gives a list of stores its press handlers and the sheets they may open. A press on a tile, an
 * offer or a badge ends up in `handleStoreNavigation`, unless a page or sheet comes in between,
 * which then continues the press through a callback. `followPress` logs the press, has `roadOf`
 * choose a road and passes it to `go` from `useRoads`. That hook in turn calls back into
 * `useSheets` when the road is a sheet, and a sheet can send a new road to `go`, so control may
 * pass round this loop more than once.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useCashbackEnabled, useGiftCardRedesignFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { addStoresFromExternalSource } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { useToggleFavorite } from '@/features/stores/storeDirectory/model/useFavoriteStore';
import { activeOfferOf, withoutAds } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import {
  dispatchStorePressEvents,
  logOfferPress,
  logOfferVisit,
} from '@/features/stores/storeDirectory/model/pressEvents';
import type { ShownSheet, StoreSheetsProps } from './StoreNavigationComponents';
import { asMember } from './model/planGateRules';
import {
  flowOf,
  type Place,
  roadOf,
  rulesOf,
  type StorePressOptions,
  withCard,
} from './model/storePressRules';
import { currentPage, useHeldPress } from './model/useHeldPress';
import { useRoads } from './useRoads';

/** The sheets are fetched when the first one opens: most lists never show one. */
function useSheets() {
  // `layer` holds what to draw and `isOpen` whether it shows. Closing changes only `isOpen`, so
  // the component stays mounted with its last press.
  const dispatch = useAppDispatch();
  const [layer, setLayer] = useState<{ Sheets: ComponentType<StoreSheetsProps>; shown: ShownSheet }>();
  const [isOpen, setOpen] = useState(false);
  const show = (shown: ShownSheet) =>
    loadSheets().then(
      (Sheets) => {
        // The component is wrapped in an object because a state setter given a bare function would
        // call it as an updater.
        setLayer({ Sheets, shown });
        setOpen(true);
      },
      (error: unknown) => {
        // Handling the failure here means the promise from `show` doesn't reject when loading
        // fails, so callers can drop it with `void`.
        captureException(error);
        dispatch(setGlobalSnackBar({ text: i18n.t('stores.notOpened'), duration: 4000 }));
      },
    );
  return { layer, isOpen, show, close: () => setOpen(false) };
}

const loadSheets = () => import('./StoreNavigationComponents').then((m) => m.StoreNavigationComponents);

/**
 * What every list of stores does with a press. `place` names the screen where it differs from a plain list (see `places`).
 * The screen draws `storeSheets` beside its page.
 */
export function useStoreNavigation(
  place: Place = 'list',
  { navigateToWalletGC }: { navigateToWalletGC?: boolean } = {},
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const hasCashback = useCashbackEnabled();
  const hasNewGiftCards = useGiftCardRedesignFeature();
  const onToggleFavoriteStore = useToggleFavorite({ saysSo: true });
  const { layer, isOpen, show, close } = useSheets();
  const { shopper, go } = useRoads((sheet, press) => show({ sheet, press }), navigateToWalletGC);

  function followPress(pressed: Store, options: StorePressOptions, isCardUnknown: boolean) {
    // The store as `asMember` returns it replaces the pressed one from here on, so the log, the
    // road and the press agree on the same store.
    const store = asMember(pressed, shopper.cohorts);
    const { logs } = rulesOf(place);
    const { location, category, index, topBrandsStoresCategoryCode } = options;
    // The list of all stores passes an empty category, and its presses are logged too.
    if (logs && location && category !== undefined) {
      // With the redesign on, a gift card store gives 'v2' and any other store 'v1'. It is sent
      // only where the place's rules ask for a version.
      const version = store.store_type === 'giftcard' && hasNewGiftCards ? 'v2' : 'v1';
      dispatchStorePressEvents({
        store,
        location,
        category,
        topBrandsStoresCategoryCode,
        storeIndex: logs.index && index,
        version: logs.version && version,
        flow: flowOf(store, shopper),
      });
    }
    // `store` and `place` come after the spread, so nothing in the options can override them.
    const press = { ...options, store, place };
    // While the card is unknown, the road is chosen for the shopper as `withCard` returns it. This
    // affects only the choice: `go` keeps using its own `shopper`.
    go(roadOf(press, isCardUnknown ? withCard(shopper) : shopper), press);
  }

  const handleStoreNavigation = useHeldPress(followPress);

  /** The offer on a tile: its page, which logs the press that goes on from there. */
  function handleActiveOfferPress(store: Store, { location, ...options }: StorePressOptions = {}) {
    logOfferPress(store, currentPage(), location);
    // Without an active offer this is an ordinary press, so `location` is put back and the usual
    // logging applies.
    if (!activeOfferOf(store)) return handleStoreNavigation(store, { ...options, location });
    // The offers page is given only the store's id, so the store itself is added to the directory
    // before navigating.
    dispatch(addStoresFromExternalSource([withoutAds(store)]));
    navigation.navigate('StoreOffers', {
      storeId: store.id,
      // `location` was taken out of `options`, and without it `followPress` logs nothing. For
      // 'short' the visit is logged here instead. For 'full' the location is handed back, so the
      // ordinary log runs if a category is set too. With any other value neither happens, since
      // spreading `false` adds nothing.
      onContinue: () => {
        const { logsOfferVisit } = rulesOf(place);
        if (logsOfferVisit === 'short') logOfferVisit(store, location);
        const logged = logsOfferVisit === 'full' && { location };
        handleStoreNavigation(store, { ...options, ...logged, skipIntro: true });
      },
    });
  }

  /** The badge on a round logo: the store's cashback, else its offers. */
  function handleOnPressBadge(store: Store, options: StorePressOptions = {}) {
    const { location } = options;
    // Cashback wins when a store has both cashback and an offer. With neither, the badge acts like
    // the tile itself.
    if (hasCashback && store.cashback_program) {
      navigation.navigate('StoreCashbackBottomSheet', {
        store,
        onShopNow: () => handleStoreNavigation(store, options),
      });
    } else if (activeOfferOf(store)) {
      logOfferPress(store, currentPage(), location);
      void show({ sheet: 'offers', press: { ...options, store, place } });
    } else handleStoreNavigation(store, options);
  }

  // Null until the first sheet has loaded, so a list that never opens one draws nothing extra.
  const storeSheets = layer ? (
    <layer.Sheets
      {...layer.shown}
      isOpen={isOpen}
      shopper={shopper}
      onClose={close}
      onRoad={(road) => {
        // The current sheet closes before the road is taken, because the road may itself lead to
        // another sheet that sets the open state again.
        close();
        go(road, layer.shown.press);
      }}
      onStorePress={handleStoreNavigation}
    />
  ) : null;

  return {
    handleStoreNavigation,
    handleActiveOfferPress,
    handleOnPressBadge,
    onToggleFavoriteStore,
    /** For a screen with rules of its own for some press. */
    showSheet: (sheet: ShownSheet['sheet'], store: Store) => void show({ sheet, press: { store, place } }),
    shopper,
    storeSheets,
  };
}
