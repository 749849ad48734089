/*
 * Lists the phone's contacts under a search field. `useContacts` supplies them, `searchContacts`
 * narrows them by the typed text, and each match becomes a `Contact` row. If nothing is left to
 * show, a message takes the place of the list. The rows get no `onPress` and no invitation, so
 * they are for reading only.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { CenterView } from '@/components/layout/CenterView';
import { GUTTER } from '@/components/page/frame';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { HeaderSearchBar } from '@/components/search/HeaderSearchBar';
import { useRouteParams } from '@/navigation/routes/hooks';
import { Contact } from './Contact';
import { searchContacts } from './contactHelpers';
import { useContacts } from './model/useContacts';

/** The phone's contacts, each with a number or an e-mail address. */
export function ContactsList() {
  const navigation = useNavigation();
  // Chooses between e-mail address and phone number in the rows, and between the matching hints in
  // the empty state.
  const { contactDetailsOrientation } = useRouteParams<'ContactsList'>();
  const { contacts } = useContacts();
  const [search, setSearch] = useState('');
  // Worked out on each render instead of being kept in state, so contacts that arrive later are
  // filtered by the current text as well.
  const shown = searchContacts(contacts, search);
  // `fs-mask` is set on the frame, so it covers the search field and all rows, which hold personal
  // details.
  return (
    <PageFrame hasTopEdge fsClass="fs-mask">
      <HeaderSearchBar
        isTypeable
        onGoBack={navigation.goBack}
        placeholder={i18n.t('listContact.searchContacts')}
        onChangeText={(text) => {
          // With no contacts there is nothing to search, so the text isn't stored and the heading
          // stays on "contacts" instead of turning to "results".
          if (contacts.length) setSearch(text);
        }}
      />
      <View style={styles.band}>
        <VorplaTextV2 dynamicType="Subhead" accessibilityRole="header">
          {i18n.t(search ? 'results' : 'contacts')}
        </VorplaTextV2>
      </View>
      {shown.length ? (
        <FlatList
          testID="search-contacts-flatlist"
          data={shown}
          keyExtractor={({ recordID }) => recordID}
          renderItem={({ item }) => (
            <Contact contact={item} contactDetailsOrientation={contactDetailsOrientation} />
          )}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      ) : (
        <CenterView
          title={i18n.t('listContact.noResults')}
          subTitle={i18n.t(
            contactDetailsOrientation === 'email'
              ? 'listContact.tryDifferentNameorEmail'
              : 'listContact.tryDifferentNameorPhone',
          )}
        />
      )}
    </PageFrame>
  );
}

/**
 * The list and the band share `GUTTER`, which keeps rows and heading aligned. The padding is on
 * the band itself, so its background reaches the edges of the frame.
 */
const styles = StyleSheet.create({
  band: {
    paddingHorizontal: GUTTER,
    paddingVertical: Spacing.EIGTH,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  list: { paddingHorizontal: GUTTER },
});
