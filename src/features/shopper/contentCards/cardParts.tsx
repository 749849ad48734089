import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Image, type ImageProps } from '@/platform/webImage';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Among several a card fills its page, which the carousel draws smaller. */
export const useCardWidth = (isMultiCard?: boolean) => useFrameWidth() - (isMultiCard ? 0 : 2 * GUTTER);

/** The marketing team writes its colours without the "#". */
export const hex = (digits: string, fallback: string) => (digits ? `#${digits.replace(/^#/, '')}` : fallback);

export function CardPicture({ aboveTheFold, ...props }: ImageProps & { aboveTheFold?: boolean }) {
  return (
    <Image
      accessibilityLabel=""
      priority={aboveTheFold ? 'high' : 'normal'}
      cachePolicy={aboveTheFold ? 'memory-disk' : 'disk'}
      {...props}
    />
  );
}

type CallToActionProps = { title: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** Only looks like a button: the whole card takes the press, and no control may lie in another. */
export function CallToAction({ title, style, textStyle }: CallToActionProps) {
  return (
    <View style={[styles.pill, style]}>
      <VorplaTextV2
        dynamicType="Footnote"
        fontWeight="bold"
        color="contrast"
        numberOfLines={1}
        allowFontScaling={false}
        style={textStyle}
      >
        {title}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: theme.colors.backgroundDarkPurple,
  },
});
