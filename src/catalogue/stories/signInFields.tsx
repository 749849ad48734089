/*
 * Makes the phone and PIN inputs usable in the catalogue by keeping their text in local state. One
 * component serves both stories and a flag chooses the input, so the box and the state handling
 * are shared.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CountryCode } from '@/core/config/countryCode';
import { AuthPhoneTextInput } from '@/features/shopper/signIn/phone/AuthPhoneTextInput';
import { PINTextInput } from '@/features/shopper/signIn/pin/PINTextInput';

import { centred } from '../centred';
import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

const box = { flex: 1, justifyContent: 'center', width: 200 } as const;

/**
 * The flag defaults to false, which gives the phone input with the US as its country.
 */
function Field({ isPin = false }: { isPin?: boolean }) {
  const [text, setText] = useState('');
  return (
    <View style={box}>
      {isPin ? (
        <PINTextInput label="Input" value={text} onChangeText={setText} />
      ) : (
        <AuthPhoneTextInput
          label="Input"
          country={CountryCode.US}
          value={text}
          onChangePhoneNumber={(typed) => {
            // The input shows the value it is given, so without this update typed text would not
            // be kept.
            setText(typed);
            // log returns a handler, so the second pair of parentheses is what runs it with the
            // typed text as its label.
            log(typed)();
          }}
        />
      )}
    </View>
  );
}

export const authPhoneStories: StoryGroup = {
  title: 'Auth Phone Text Input',
  decorator: centred,
  stories: [{ name: 'Auth Phone Text Input', render: () => <Field /> }],
};

export const pinStories: StoryGroup = {
  title: 'PIN Text Input',
  decorator: centred,
  stories: [{ name: 'PIN Text Input', render: () => <Field isPin /> }],
};
