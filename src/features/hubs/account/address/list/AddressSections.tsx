/*
 * Draws the home address and the billing addresses as two sections of one list. It only reads the
 * addresses from its props; opening or adding one goes up through `onOpen`, so the same list works
 * with a sheet or with a form's screen. Deleting is handled here: a row asks first, then the
 * action is dispatched, and the store tells which rows are being deleted.
 */
import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { phaseOf } from '@/core/store/requestStatus';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Glyph } from '@/components/icons/Glyph';
import { RetryNote } from '@/components/messages/RetryNote';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { deleteAddress } from '@/features/shopper/address/model/addressActions';
import { selectAddressBeingDeleted } from '@/features/shopper/address/model/addressSelectors';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { OpenedAddress } from '../sheets/AddressSheet';
import { AddressView } from './AddressView';

export type AddressListProps = {
  /**
   * The billing addresses only; the home address comes by itself.
   */
  addresses: AddressRecord[];
  /**
   * Null doesn't say why there is none: `homePhase` tells loading from empty.
   */
  homeAddress: AddressRecord | null;
  homePhase: ReturnType<typeof phaseOf>;
  /**
   * Until this is true no section is drawn, not even a home address that is already there.
   */
  addressesLoaded: boolean;
  /** Addresses are missing because they couldn't be loaded. */
  isIncomplete: boolean;
  /**
   * Runs when the shopper presses retry on the note about missing addresses.
   */
  reload: () => void;
  listHeaderComponent?: ReactElement;
  listFooterComponent?: ReactElement;
};

/** The shopper's home and billing addresses. */
export function AddressSections({
  addresses,
  homeAddress,
  homePhase,
  addressesLoaded,
  isIncomplete,
  reload,
  listHeaderComponent,
  listFooterComponent,
  onOpen,
}: AddressListProps & { onOpen: (opened: OpenedAddress) => void }) {
  const dispatch = useAppDispatch();
  // Holds uuids, and may hold several, as each row looks itself up in it.
  const beingDeleted = useAppSelector(selectAddressBeingDeleted);

  // Nothing is dispatched until the shopper says yes. Since the alert isn't cancelable, a tap
  // beside it on Android doesn't close it, and one of the two buttons has to be pressed.
  const askToDelete = (uuid: string) =>
    showAlert(
      i18n.t('removeAddressHeader'),
      i18n.t('removeAddressDescription'),
      [
        { text: i18n.t('no'), style: 'cancel' },
        { text: i18n.t('yes'), onPress: () => dispatch(deleteAddress(uuid)) },
      ],
      { cancelable: false },
    );

  // Home is a list of one or none, so that both kinds share the same rows. A section without data
  // still gets its header and footer, which is how `NoHome` can show under an empty home section.
  const sections = [
    { kind: 'home' as const, data: homeAddress ? [homeAddress] : [] },
    { kind: 'billing' as const, data: addresses },
  ];
  // While loading, the sections are empty and placeholders stand in the list's header. That header
  // also holds the retry note, so addresses that did load can be shown below it. The index in the
  // key keeps rows apart should a uuid repeat.
  return (
    <SectionList
      style={styles.list}
      contentContainerStyle={styles.content}
      sections={addressesLoaded ? sections : []}
      keyExtractor={(address, index) => `${address.uuid}${index}`}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      initialNumToRender={6}
      windowSize={6}
      ListHeaderComponent={
        <>
          {listHeaderComponent}
          {addressesLoaded ? null : (
            <View style={styles.note}>
              <Skeleton rows={2} />
            </View>
          )}
          {isIncomplete ? (
            <RetryNote text={i18n.t('addressesNotLoaded')} onRetry={reload} style={styles.note} />
          ) : null}
        </>
      }
      ListFooterComponent={listFooterComponent}
      ListFooterComponentStyle={styles.footer}
      renderSectionHeader={({ section }) => (
        <SectionHeader
          kind={section.kind}
          onAdd={section.kind === 'billing' ? () => onOpen({ kind: 'billing', address: null }) : undefined}
        />
      )}
      renderSectionFooter={({ section }) => (section.kind === 'home' ? <NoHome phase={homePhase} /> : null)}
      renderItem={({ item, index, section }) => {
        // The home address, the default one and the last billing address can't be deleted. With a
        // default A and another B, only B gets the button; with B alone, it gets none.
        const isRemovable = section.kind === 'billing' && addresses.length > 1 && !item.is_default;
        // The copy hides the default badge on the home address, as that badge is about billing.
        // `onOpen` still gets the unchanged record. `index` starts anew in each section, so a
        // section's first row has no line above it.
        return (
          <AddressView
            item={section.kind === 'home' ? { ...item, is_default: false } : item}
            isBeingDeleted={beingDeleted.includes(item.uuid)}
            hasDivider={index > 0}
            showModal={() => onOpen({ kind: section.kind, address: item })}
            onDeleteButtonPress={isRemovable ? () => askToDelete(item.uuid) : undefined}
          />
        );
      }}
    />
  );
}

/**
 * The text about a missing address needs the phase "empty". Any phase other than that and
 * "loading" draws nothing, so a home that isn't known to be absent is never called so.
 */
function NoHome({ phase }: { phase: AddressListProps['homePhase'] }) {
  if (phase === 'loading') {
    return (
      <View style={styles.none}>
        <Skeleton rows={1} />
      </View>
    );
  }
  return phase === 'empty' ? (
    <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.none}>
      {i18n.t('noAddress')}
    </VorplaTextV2>
  ) : null;
}

/**
 * The add button depends on `onAdd` alone; the list gives it to the billing section and not to
 * home.
 */
function SectionHeader({ kind, onAdd }: { kind: OpenedAddress['kind']; onAdd?: () => void }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.header}>
      <Glyph
        family="FontAwesome5"
        name={kind === 'home' ? 'map-marker-alt' : 'receipt'}
        size={20}
        color={colors.lightTitle}
      />
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
        {i18n.t(kind === 'home' ? 'resAddress' : 'defShipAddress')}
      </VorplaTextV2>
      {onAdd ? (
        <LinkButton
          accessibilityRole="button"
          title={i18n.t('addAddressButton')}
          onPress={onAdd}
          testID="addAddress"
        />
      ) : null}
    </View>
  );
}

/**
 * `content` fills at least the height of the list and `footer` takes what the rows leave, so on a
 * short list the footer sits at the bottom of the screen.
 */
const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  content: { flexGrow: 1, paddingBottom: Spacing.THIRTYTWO },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingTop: Spacing.TWENTYFOUR,
    paddingBottom: Spacing.FOUR,
  },
  // A link that finds no room beside it goes below.
  title: { flexGrow: 1, maxWidth: '90%' },
  note: { marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.SIXTEEN },
  none: { marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.EIGTH },
});
