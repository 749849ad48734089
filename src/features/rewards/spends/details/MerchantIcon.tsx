/*
 * Draws the round icon that tells where a spend can be used. The first case that applies wins: an
 * override image, a count for several stores, the one store's logo, its initial, and last the
 * app's own mark. The images get an empty label and the other forms are hidden from screen
 * readers, so the icon adds nothing to what is read aloud.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type MerchantIconProps = {
  merchants: { name?: string; logo?: string }[];
  iconSize?: 'large' | 'medium';
  /** Drawn in place of everything else. */
  iconOverride?: string;
};

const sizes = {
  large: { circle: 52, disc: 48, letter: 44 },
  medium: { circle: 38, disc: 24, letter: 36 },
};

/**
 * Half the size as radius makes a circle: 48 gives a radius of 24.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/** Where a spend counts: a store's logo, the number of stores, or our own mark for everywhere. */
export function MerchantIcon({ merchants, iconSize, iconOverride }: MerchantIconProps) {
  // Anything but 'large' is medium, so a missing `iconSize` gives a circle of 38.
  const size = sizes[iconSize === 'large' ? 'large' : 'medium'];
  const circle = [styles.circle, round(size.circle)];
  // An override is drawn at 52, whatever `iconSize` says.
  if (iconOverride) {
    return (
      <Image
        accessibilityLabel=""
        source={iconOverride}
        contentFit="contain"
        style={[styles.circle, round(52)]}
      />
    );
  }
  // Three stores show as "3", even if they have logos.
  if (merchants.length > 1) {
    return (
      <View style={[circle, styles.badge]} aria-hidden>
        <View style={[styles.disc, round(size.disc)]}>
          <VorplaTextV2 dynamicType={iconSize === 'large' ? 'Title2' : 'Subhead'} color="primary">
            {merchants.length}
          </VorplaTextV2>
        </View>
      </View>
    );
  }
  // The list may be empty; the fallback object then leaves both values undefined, which leads to
  // the mark at the end.
  const { name, logo } = merchants[0] ?? {};
  if (logo) return <Image accessibilityLabel="" source={logo} contentFit="contain" style={circle} />;
  if (name) {
    return (
      <View aria-hidden>
        <MerchantInitialLetterLogo
          logoSize={size.letter}
          storeName={name}
          textStyle={{ fontSize: size.letter / 2 }}
        />
      </View>
    );
  }
  return (
    <View aria-hidden>
      <VorplaLogoIcon classicIcon containerStyle={circle} iconStyle={round(size.circle)} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.card,
  },
  badge: { borderColor: theme.colors.transparent },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.actionLightBackground,
  },
});
