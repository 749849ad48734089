/*
 * Shows the stories in a list grouped by kind, or a single picked story in place of that list. Two
 * pieces of state drive it, the id of the open story and the filter text, and each render works
 * out from them what to draw. Pressing a row sets the id and closing the story clears it. The
 * filter text is also written to storage on each change and read back after mounting.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { Pressable, SectionList, StyleSheet, View } from 'react-native';

import { useBackButton } from '@/platform/backButton';
import { captureException } from '@/platform/crashReporting';
import { storedText } from '@/core/storage/storedText';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { SearchBar } from '@/components/search/SearchBar';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { storyGroups } from './stories';
import { type CatalogueStory, collectKinds } from './storyIds';

const kinds = collectKinds(storyGroups);
/**
 * The lookup by id goes through this flat, unfiltered array, so a story opened by its address is
 * found even when the filter would hide its row.
 */
const allStories = kinds.flatMap((kind) => kind.stories);
const [getKeptFilter, setKeptFilter] = storedText('catalogue_filter', 'phone');

/** In a browser `?story=<id>` opens a story directly. */
const addressedStory = () => new URLSearchParams(globalThis.location?.search ?? '').get('story') ?? undefined;

/** A component of its own, so that a story may use hooks. */
function StoryView({ render }: { render: () => ReactElement }) {
  // Called as a plain function, so the hooks of the story belong to this component. StoryPage keys
  // it by the story's id, so a different story would get a fresh instance and not inherit hook
  // state.
  return render();
}

function StoryPage({ story, onClose }: { story: CatalogueStory; onClose: () => void }) {
  // The same handler as the bar below the story, so both ways out lead back to the list.
  useBackButton(true, onClose);
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <StoryView key={story.id} render={story.render} />
      </View>
      <Pressable accessibilityRole="button" style={styles.back} onPress={onClose}>
        <MaterialIcon name="chevron-left" size={20} color={theme.colors.action} />
        <VorplaTextV2 dynamicType="Footnote" color="info" numberOfLines={1} style={styles.backText}>
          {story.name}
        </VorplaTextV2>
      </Pressable>
    </View>
  );
}

/** The list of all stories, and over it the story that was picked. */
export function CatalogueUI() {
  // Handed over uncalled, so React takes the address for the initial state only. Picking or
  // closing a story later leaves the address as it is.
  const [openId, setOpenId] = useState(addressedStory);
  const [filter, setFilter] = useState('');
  // Whoever works on a widget finds its stories again after the next start.
  useEffect(() => {
    // With nothing kept the filter becomes empty. A failed read is reported and the list stays
    // usable with the filter it has.
    getKeptFilter().then((kept) => setFilter(kept ?? ''), captureException);
  }, []);
  const changeFilter = (text: string) => {
    setFilter(text);
    // The field has already changed by now, so a failed write costs only the memory of the filter,
    // not the filtering.
    setKeptFilter(text).catch(captureException);
  };

  // No id, or an address with an unknown id, finds nothing, and then the list is shown.
  const story = allStories.find(({ id }) => id === openId);
  const wanted = filter.trim().toLowerCase();
  // Title and name are matched as one text: 'buttons pri' finds the story 'Primary' of the kind
  // 'Buttons'. An empty filter matches everything. Kinds without a match are dropped, so no header
  // stands without rows and the empty message can appear.
  const sections = kinds
    .map(({ title, stories }) => ({
      title,
      data: stories.filter(({ name }) => `${title} ${name}`.toLowerCase().includes(wanted)),
    }))
    .filter(({ data }) => data.length > 0);

  return (
    <View style={styles.fill}>
      {story ? <StoryPage story={story} onClose={() => setOpenId(undefined)} /> : null}
      {/* It stays, and so keeps its place for whoever comes back from a story. */}
      <View style={story ? styles.away : styles.fill}>
        <SearchBar
          isTypeable
          accessibilityLabel="Filter stories"
          placeholder="Filter stories"
          searchBarStyle={styles.filter}
          value={filter}
          onChangeText={changeFilter}
        />
        <SectionList
          sections={sections}
          keyExtractor={({ id }) => id}
          renderSectionHeader={({ section }) => (
            <VorplaTextV2
              accessibilityRole="header"
              dynamicType="Subhead"
              fontWeight="bold"
              style={styles.title}
            >
              {section.title}
            </VorplaTextV2>
          )}
          renderItem={({ item }) => (
            <Pressable accessibilityRole="button" style={styles.row} onPress={() => setOpenId(item.id)}>
              <VorplaTextV2 dynamicType="Body">{item.name}</VorplaTextV2>
            </Pressable>
          )}
          ListEmptyComponent={
            <VorplaTextV2 dynamicType="Body" color="info" style={styles.row}>
              No story by that name.
            </VorplaTextV2>
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  away: { display: 'none' },
  filter: { marginHorizontal: GUTTER, marginVertical: Spacing.EIGTH },
  title: {
    paddingHorizontal: GUTTER,
    paddingVertical: Spacing.EIGTH,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: GUTTER,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
  },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    minHeight: 44,
    paddingHorizontal: Spacing.EIGTH,
    borderTopWidth: 1,
    borderColor: theme.colors.divider,
  },
  backText: { flex: 1 },
});
