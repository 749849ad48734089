import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { Glyph } from '@/components/icons/Glyph';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  imageSource?: string;
  /** Of the MaterialCommunityIcons. */
  placeholderIcon?: string;
  /** Under the icon, where there is room. */
  placeholderText?: string;
  /** Its `width` and `height` size the placeholder. */
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onImageLoad?: () => void;
  onImageError?: () => void;
};

const ROOM_FOR_TEXT = 60;

function shorterSide(style: Props['imageStyle']): number {
  const { width, height } = (Array.isArray(style) ? {} : (StyleSheet.flatten(style) ?? {})) as ImageStyle;
  return Math.min(...[width, height].map((side) => (typeof side === 'number' ? side : 80)));
}

/** A card's picture, with an icon in its place while it loads, and for good if there is none. */
export function OfferCardImage({
  imageSource,
  placeholderIcon = 'image',
  placeholderText,
  imageStyle,
  containerStyle,
  onImageLoad,
  onImageError,
}: Props) {
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const isMissing = hasFailed || !imageSource;
  const side = shorterSide(imageStyle);
  const placeholder = (
    <>
      <Glyph
        family="MaterialCommunityIcons"
        name={placeholderIcon}
        size={Math.min(48, Math.max(16, 0.6 * side))}
        color={theme.colors.texts.secondary}
      />
      {placeholderText && side >= ROOM_FOR_TEXT ? (
        <VorplaTextV2 dynamicType="Caption2" color="info">
          {placeholderText}
        </VorplaTextV2>
      ) : null}
    </>
  );
  if (isMissing) {
    return (
      <View style={containerStyle}>
        <View style={[imageStyle as StyleProp<ViewStyle>, styles.placeholder]}>{placeholder}</View>
      </View>
    );
  }
  return (
    <View style={containerStyle}>
      <Image
        source={imageSource}
        accessibilityLabel=""
        contentFit="cover"
        style={imageStyle}
        onLoad={() => {
          setLoading(false);
          onImageLoad?.();
        }}
        onError={() => {
          setFailed(true);
          setLoading(false);
          onImageError?.();
        }}
      />
      {isLoading && <View style={[StyleSheet.absoluteFill, styles.placeholder]}>{placeholder}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgroundGrayTransparent,
  },
});
