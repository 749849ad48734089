/*
 * Draws the banner at the top of the explore page as four stacked layers: a gradient, a vector
 * picture, a title and a back button. One flag, `isGameOffers`, picks both the picture and the
 * title text, so the two can't disagree. The two picture functions return bare SVG groups without
 * a canvas of their own, so they must be rendered inside the `Svg` in `Header`, whose 360 by 160
 * view box sets their coordinates.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { Sparkle } from '@/components/illustrations/parts/Sparkle';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * The picture takes 0.8 of this, 160, which equals the height of the view box. On a screen 360
 * wide one drawing unit is therefore one point. On a screen 720 wide, `slice` doubles the scale,
 * and `YMax` keeps the bottom half of the drawing and cuts the top.
 */
const HEIGHT = 200;
/**
 * Runs from top to bottom, since the gradient gets no start or end point.
 */
const SKY = ['#552D85', '#8333D4', '#CE5DCB'] as const;

/** Pads, sticks and coins. */
function ArcadePicture() {
  // Later shapes paint over earlier ones, so the order matters: the cross and buttons must follow
  // the white pad, and the ball of the stick must follow its shaft to cover the upper end.
  return (
    <G>
      <Path d="M0 150L60 110H300L360 150V160H0Z" fill="#2C1D47" fillOpacity={0.35} />
      <G transform="rotate(-10 74 112)">
        <Rect x={30} y={88} width={88} height={50} rx={25} fill="#FFFFFF" />
        <Path d="M52 100V126M39 113H65" stroke="#8333D4" strokeWidth={7} strokeLinecap="round" />
        <Circle cx={92} cy={106} r={6} fill="#FF5667" />
        <Circle cx={102} cy={120} r={6} fill="#29D3A2" />
      </G>
      <Rect x={258} y={116} width={72} height={28} rx={8} fill="#FEA500" />
      <Path d="M294 116V86" stroke="#FFFFFF" strokeWidth={7} strokeLinecap="round" />
      <Circle cx={294} cy={78} r={14} fill="#FF5667" />
      <Circle cx={160} cy={134} r={12} fill="#FFD166" stroke="#FEA500" strokeWidth={4} />
      <Circle cx={198} cy={128} r={9} fill="#FFD166" stroke="#FEA500" strokeWidth={3} />
    </G>
  );
}

/** A way up to a flag. */
function QuestPicture() {
  // The trail ends at x 226, where the peak and the flagpole stand, so these move together. Its
  // dashes are 2 long, but the round caps of a 5 wide stroke add 5, which leaves marks of 7 with
  // gaps of 7.
  return (
    <G>
      <Path d="M0 160L86 84L140 128L226 64L360 160Z" fill="#2C1D47" fillOpacity={0.35} />
      <Path
        d="M40 150C90 120 120 152 160 130S196 96 226 70"
        stroke="#FFFFFF"
        strokeWidth={5}
        strokeDasharray="2 12"
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M226 66V26" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
      <Path d="M228 26L260 37L228 48Z" fill="#FFD166" />
      <Rect x={286} y={108} width={34} height={44} rx={8} fill="#29D3A2" />
      <Rect x={40} y={104} width={34} height={44} rx={8} fill="#FF7D6B" />
    </G>
  );
}

/** The top of the page on which games or apps are chosen. */
export function Header({ isGameOffers, onClose }: { isGameOffers: boolean; onClose: () => void }) {
  // The gradient comes first so that it lies behind the rest, and the button last so that it stays
  // on top and can be pressed.
  return (
    <View style={styles.header}>
      <LinearGradient colors={SKY} style={StyleSheet.absoluteFill} />
      <Svg
        width="100%"
        height={0.8 * HEIGHT}
        viewBox="0 0 360 160"
        preserveAspectRatio="xMidYMax slice"
        style={styles.picture}
        {...pictureAccessibility(undefined)}
      >
        {isGameOffers ? <ArcadePicture /> : <QuestPicture />}
        <Sparkle x={330} y={30} size={8} color="#FFD166" />
        <Sparkle x={28} y={62} size={6} color="#FFFFFF" />
      </Svg>
      <VorplaTextV2
        dynamicType="Title1"
        fontWeight="bold"
        color="contrast"
        accessibilityRole="header"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.title}
      >
        {i18n.t(isGameOffers ? 'appOfferExplorePage.games' : 'appOfferExplorePage.apps')}
      </VorplaTextV2>
      <BaseButton
        type="icon"
        icon="arrow-back-ios"
        iconSize={24}
        color={theme.colors.whiteText}
        onPress={onClose}
        style={styles.back}
      />
    </View>
  );
}

/**
 * The title's side insets are equal, which keeps it centred on the screen, and at 60 they clear
 * the button, which ends at 8 + 44 = 52.
 */
const styles = StyleSheet.create({
  header: { height: HEIGHT, overflow: 'hidden' },
  picture: { position: 'absolute', left: 0, bottom: 0 },
  title: { position: 'absolute', top: 40, left: 60, right: 60, textAlign: 'center' },
  back: { position: 'absolute', top: 36, left: 8, width: 44, height: 44 },
});
