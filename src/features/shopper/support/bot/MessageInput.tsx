/*
 * Holds a text being written and hands it over, trimmed, when the button is pressed. The field
 * empties at once, before the outcome is known, and the caller gets a function that restores the
 * text if sending fails. The caller also tells through isSending when a message is on its way;
 * until that ends the field is read-only and the button disabled.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { FontFamily } from '@/components/styles/typography';

type Props = {
  /** The field is empty from then on, unless `putBack` is called. */
  onSendMessage: (text: string, putBack: () => void) => void;
  isSending?: boolean;
  placeholder?: string;
};

export function MessageInput({
  onSendMessage,
  isSending = false,
  placeholder = i18n.t('supportChat.homeView.messageInputPlaceholder'),
}: Props) {
  const { colors } = useAppTheme();
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  // Blanks alone don't count as a message: '   ' trims to an empty text and leaves the button
  // disabled.
  const canSend = text.trim() !== '' && !isSending;
  // The callback keeps the text of this render, untrimmed: for '  Hi ' the caller gets 'Hi', and
  // putBack restores '  Hi '. It replaces whatever the field holds by then.
  const send = () => {
    onSendMessage(text.trim(), () => setText(text));
    // This comes after the call, so a putBack made while onSendMessage is still running would be
    // undone; it has to come later.
    setText('');
  };
  return (
    <View style={[styles.field, { borderColor: isFocused ? colors.action : colors.lightTitle }]}>
      {/* People type card numbers here. */}
      <TextInput
        fsClass="fs-mask"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.lightTitle}
        value={text}
        onChangeText={setText}
        readOnly={isSending}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.input, { color: colors.texts.main }]}
      />
      <Pressable
        role="button"
        accessibilityLabel={i18n.t('supportChat.send')}
        aria-busy={isSending}
        disabled={!canSend}
        onPress={send}
        style={styles.button}
      >
        {isSending ? (
          <LoadingDots size={4} color={colors.action} />
        ) : (
          <MaterialIcon name="send" size={22} color={canSend ? colors.action : colors.lightTitle} />
        )}
      </Pressable>
    </View>
  );
}

/**
 * With minWidth 0 the input can shrink beside the fixed button on the web. The browser's outline
 * is off because the border's colour shows the focus.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', borderWidth: 1, borderRadius: 10 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingLeft: Spacing.SIXTEEN,
    fontFamily: FontFamily.SatoshiVariable,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
