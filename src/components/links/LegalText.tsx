/*
 * Joins strings and links into one flowing paragraph. A link with a `url` goes to the opener taken
 * from `PageOpenerContext`, so the surrounding tree decides how pages open; a link with `onPress`
 * runs its own action.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { useAppTheme } from '@/components/styles/theme';
import type { DynamicType } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { PageOpenerContext } from './PageOpenerContext';

/** A text, a link to a page, or a link that does something in the app. */
export type LegalPart = string | { text: string; url: string } | { text: string; onPress: () => void };

type LegalTextProps = {
  /**
   * Rendered in order with nothing put between them, so the strings must carry the spaces around a
   * link.
   */
  parts: LegalPart[];
  dynamicType?: DynamicType;
  /**
   * Switches both the paragraph and its links to their light colours.
   */
  isOnDark?: boolean;
  style?: StyleProp<TextStyle>;
};

/** A paragraph of small print with its links. */
export function LegalText({ parts, dynamicType = 'Caption2', isOnDark, style }: LegalTextProps) {
  const { colors } = useAppTheme();
  const openPage = use(PageOpenerContext);
  return (
    <VorplaTextV2 dynamicType={dynamicType} color={isOnDark ? 'contrast' : 'info'} style={style}>
      {parts.map((part, index) =>
        typeof part === 'string' ? (
          part
        ) : (
          <Text
            key={index}
            accessibilityRole="link"
            onPress={'url' in part ? () => openPage(part.url) : part.onPress}
            style={[styles.link, { color: isOnDark ? colors.whiteText : colors.action }]}
          >
            {part.text}
          </Text>
        ),
      )}
    </VorplaTextV2>
  );
}

/**
 * Size and line height are left out, as nested text inherits them from the paragraph.
 */
const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
