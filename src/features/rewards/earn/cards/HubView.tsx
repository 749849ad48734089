import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { getPalette } from '@/platform/images';
import { theme } from '@/components/styles/theme';
import { colorMap, DARKER_COLOR } from '../model/earnConstants';
import { darkenColor } from './colorHelpers';
import { OfferImage } from './OfferImage';
import { OfferLogo } from './OfferLogo';

async function fetchColorFromHubView(logoUrl: string | undefined, category: string): Promise<string> {
  const own = Object.hasOwn(colorMap, category) ? colorMap[category] : colorMap.OTHER;
  return darkenColor(logoUrl ? (await getPalette(logoUrl)).vibrant : own, DARKER_COLOR);
}

/** Behind the picture: the colour of the logo, or else of the category. Empty until it is known. */
function useHeaderColor(logoUrl: string | undefined, category: string): string {
  const [color, setColor] = useState('');
  useEffect(() => {
    let isCurrent = true;
    fetchColorFromHubView(logoUrl, category).then((found) => isCurrent && setColor(found), captureException);
    return () => {
      isCurrent = false;
    };
  }, [logoUrl, category]);
  return color;
}

type Props = {
  uuid: string;
  title?: string;
  logoUrl?: string;
  hubViewUrl?: string;
  category?: string;
  width?: number;
  /** All corners are round, and not just the upper ones. */
  isRound?: boolean;
};

/** The picture of a place, with its logo over the lower edge. */
export function HubView({ uuid, title = '', logoUrl, hubViewUrl, category = '', width, isRound }: Props) {
  const color = useHeaderColor(logoUrl, category);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (color) Animated.timing(progress, { toValue: 1, duration: 200, useNativeDriver: false }).start();
  }, [color, progress]);
  const backgroundColor = color
    ? progress.interpolate({ inputRange: [0, 1], outputRange: [theme.colors.whiteText, color] })
    : undefined;
  return (
    <View>
      <Animated.View style={[styles.picture, isRound && styles.round, { backgroundColor }]}>
        {hubViewUrl ? (
          <OfferImage
            offerTitle={title}
            offerUuid={uuid}
            offerHubViewUrl={hubViewUrl}
            imageWidth={width}
            imageHeight={HEIGHT}
          />
        ) : null}
      </Animated.View>
      <View style={styles.logo}>
        <OfferLogo logoUrl={logoUrl} category={category} size={logoUrl ? 48 : 47} contentFit="cover" />
      </View>
    </View>
  );
}

const HEIGHT = 120;

const styles = StyleSheet.create({
  picture: { height: HEIGHT, overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  round: { borderRadius: 16 },
  logo: {
    position: 'absolute',
    left: 12,
    bottom: -16,
    width: 53,
    height: 53,
    borderRadius: 27,
    borderWidth: 2,
    borderColor: theme.colors.whiteText,
    backgroundColor: theme.colors.whiteText,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
