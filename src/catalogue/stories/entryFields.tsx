/*
 * Stories for the fields that take typed or chosen values: codes, money, a list choice, a
 * pressable date and search bars. The code, money and choice stories are small components with
 * their own state, because a story's render function is no place for hooks; what the fields report
 * goes into that state and back to the screen. The state starts afresh whenever a story is
 * mounted.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CodeField } from '@/components/codeEntry/CodeField';
import { ErrorMessage } from '@/components/feedback/ErrorMessage';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { PressField } from '@/components/inputs/PressField';
import { CurrencyTextInput } from '@/components/money/CurrencyTextInput';
import { SearchBar } from '@/components/search/SearchBar';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

const page = { padding: 16, gap: 16 };

/**
 * The error decides the starting code: with one, 123456 fills all six places; without one, 12
 * leaves four to type. It is read only on the first render, so a later change of error would not
 * reset the code. The last line stays empty until onFulfill has passed on a value.
 */
function Code({ error, isSecret = false }: { error?: string; isSecret?: boolean }) {
  const [code, setCode] = useState(error ? '123456' : '12');
  const [sent, setSent] = useState('');
  return (
    <View style={page}>
      <CodeField
        value={code}
        onChangeText={setCode}
        onFulfill={setSent}
        codeLength={6}
        errorMessage={error}
        secureTextEntry={isSecret}
      />
      {error ? <ErrorMessage icon="alert">{error}</ErrorMessage> : null}
      <VorplaTextV2>{sent && `Sent: ${sent}`}</VorplaTextV2>
    </View>
  );
}

/**
 * Only the first field reports to the state, so the count below follows it alone and starts at 0.
 * The second has its own initial value and no onChange.
 */
function Money({ locale }: { locale: string }) {
  const [cents, setCents] = useState(0);
  return (
    <View style={page}>
      <CurrencyTextInput label="Amount" locale={locale} maxValue={5000000} onChange={setCents} />
      <CurrencyTextInput label="Amount" locale={locale} initialValue={987654} renderRnInput />
      <VorplaTextV2>{`${cents} cents`}</VorplaTextV2>
    </View>
  );
}

/**
 * Label and value are the same string, so the chosen province can be compared and shown without a
 * lookup.
 */
const choices = ['Alberta', 'British Columbia', 'Manitoba', 'Ontario', 'Quebec'].map((label) => ({
  label,
  value: label,
}));

/**
 * Both choice fields share one state: a choice in either shows in both. The empty starting string
 * is falsy, so the second field opens with its error, and any choice clears it.
 */
function Choices() {
  const [province, setProvince] = useState('');
  return (
    <View style={page}>
      <ChoiceField label="Province" choices={choices} value={province} onChoose={setProvince} />
      <ChoiceField
        label="Province"
        choices={choices}
        value={province}
        errorMessage={province ? undefined : 'Choose one'}
        onChoose={setProvince}
      />
      <PressField label="Date of birth" value="Apr 12, 1992" icon="event" onPress={log('Date')} />
    </View>
  );
}

export const entryFieldStories: StoryGroup = {
  title: 'Inputs Components - Entry Fields',
  stories: [
    { name: 'Code', render: () => <Code /> },
    { name: 'Code - Secret', render: () => <Code isSecret /> },
    { name: 'Code - Error', render: () => <Code error="That code isn’t right. Try again." /> },
    { name: 'Money - English', render: () => <Money locale="en-US" /> },
    { name: 'Money - French', render: () => <Money locale="fr-CA" /> },
    { name: 'Choice', render: () => <Choices /> },
    {
      name: 'Search',
      // Sets a list of placeholders against a single one with a value, and the typeable bars
      // against one that only answers a press.
      render: () => (
        <View style={page}>
          <SearchBar isTypeable placeholder={['Search stores', 'Search sneakers']} />
          <SearchBar isTypeable placeholder="Search stores" value="shoes" />
          <SearchBar placeholder={['Search stores', 'Search sneakers']} onSearchBarPress={() => undefined} />
        </View>
      ),
    },
  ],
};
