import { type ReactElement, useEffect, useState } from 'react';
import { Pressable, SectionList, StyleSheet, Text, TextInput, View } from 'react-native';

import { captureException } from '@/platform/crashReporting';
import { storedText } from '@/core/storage/storedText';

import { storyGroups } from './stories';
import { collectKinds } from './storyIds';

const kinds = collectKinds(storyGroups);
const allStories = kinds.flatMap((kind) => kind.stories);
const [getKeptFilter, setKeptFilter] = storedText('catalogue_filter', 'phone');

/** In a browser `?story=<id>` opens a story directly. */
const addressedStory = () => new URLSearchParams(globalThis.location?.search ?? '').get('story') ?? undefined;

/** A component of its own, so that a story may use hooks. */
function StoryView({ render }: { render: () => ReactElement }) {
  return render();
}

/** The list of all stories, and the story that was picked from it. */
export function CatalogueUI() {
  const [openId, setOpenId] = useState(addressedStory);
  const [filter, setFilter] = useState('');
  // Whoever works on a widget finds its stories again after the next start.
  useEffect(() => {
    getKeptFilter().then((kept) => setFilter(kept ?? ''), captureException);
  }, []);
  const changeFilter = (text: string) => {
    setFilter(text);
    setKeptFilter(text).catch(captureException);
  };

  const story = allStories.find(({ id }) => id === openId);

  if (story) {
    return (
      <View style={styles.fill}>
        <View style={styles.fill}>
          <StoryView key={story.id} render={story.render} />
        </View>
        <Pressable accessibilityRole="button" style={styles.back} onPress={() => setOpenId(undefined)}>
          <Text numberOfLines={1} style={styles.backText}>
            ‹ {story.name}
          </Text>
        </Pressable>
      </View>
    );
  }

  const wanted = filter.trim().toLowerCase();
  const sections = kinds
    .map(({ title, stories }) => ({
      title,
      data: stories.filter(({ name }) => `${title} ${name}`.toLowerCase().includes(wanted)),
    }))
    .filter(({ data }) => data.length > 0);

  return (
    <View style={styles.fill}>
      <TextInput
        accessibilityLabel="Filter stories"
        placeholder="Filter"
        style={styles.filter}
        value={filter}
        onChangeText={changeFilter}
      />
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" style={styles.title}>
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => (
          <Pressable accessibilityRole="button" style={styles.row} onPress={() => setOpenId(item.id)}>
            <Text>{item.name}</Text>
          </Pressable>
        )}
        ListEmptyComponent={<Text style={styles.row}>No story by that name.</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  filter: { margin: 16, padding: 12, borderWidth: 1, borderColor: '#767676', borderRadius: 10, fontSize: 16 },
  title: { paddingHorizontal: 16, paddingVertical: 8, fontWeight: 'bold', backgroundColor: '#F2F2F2' },
  row: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  back: { padding: 12, borderTopWidth: 1, borderColor: '#DDDDDD' },
  backText: { fontSize: 12, color: '#595959' },
});
