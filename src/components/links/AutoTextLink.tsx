/*
 * Splits a text into runs with `findLinks` and renders them in order, those with an address as
 * pressable links and the rest as plain text. The flags choose which kinds of address are looked
 * for.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { openUrl } from '@/core/utils/openUrl';

import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { findLinks, type LinkKind } from './findLinks';

type AutoTextLinkProps = {
  text: string;
  /**
   * Off unless asked for, unlike the other two kinds.
   */
  phone?: boolean;
  email?: boolean;
  url?: boolean;
  linkStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A text whose phone numbers, e-mail and web addresses can be pressed. */
export function AutoTextLink({
  text,
  phone = false,
  email = true,
  url = true,
  linkStyle,
  textStyle,
}: AutoTextLinkProps) {
  const { colors } = useAppTheme();
  const wanted = { phone, email, url };
  // The kinds keep the order phone, email, url, whatever the order of the props.
  const kinds = (Object.keys(wanted) as LinkKind[]).filter((kind) => wanted[kind]);
  // The outer `Text` lets the runs flow and wrap as one paragraph.
  return (
    <Text>
      {findLinks(text, kinds).map((run, index) => {
        // For an address starting with 'http' the second argument of `openUrl` is false, for
        // others true.
        const { address } = run;
        return address ? (
          <VorplaTextV2
            key={index}
            accessibilityRole="link"
            onPress={() => openUrl(address, !address.startsWith('http'))}
            style={[styles.link, { color: colors.primary }, linkStyle]}
          >
            {run.text}
          </VorplaTextV2>
        ) : (
          <VorplaTextV2
            key={index}
            accessibilityRole="text"
            accessibilityHint={run.text}
            style={[styles.text, textStyle]}
          >
            {run.text}
          </VorplaTextV2>
        );
      })}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline' },
  text: { fontSize: 14, lineHeight: 20 },
});
