/*
 * Shows one of four brand marks inside a container that screen readers meet as a single image.
 * `VorplaLogo` keeps `containerStyle` for that container and passes the other props to
 * `RenderLogo`, which chooses the mark by its flags.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VorplaOrangeV } from './VorplaOrangeV';
import { VorplaPremiumMark } from './VorplaPremiumMark';
import { VorplaUpMark } from './VorplaUpMark';
import { VorplaWordmark } from './VorplaWordmark';

interface MarkProps {
  isVorplaPremium?: boolean;
  isVorplaOrangeV?: boolean;
  isVorplaUp?: boolean;
  /** Size and style of the letter mark; the others are 140 × 45. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

interface Props extends MarkProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The first flag set wins, in the order premium, letter, up; with none set, the wordmark is drawn.
 */
function RenderLogo({ isVorplaPremium, isVorplaOrangeV, isVorplaUp, width, height, style }: MarkProps) {
  if (isVorplaPremium) return <VorplaPremiumMark />;
  if (isVorplaOrangeV) return <VorplaOrangeV width={width} height={height} style={style} />;
  return isVorplaUp ? <VorplaUpMark /> : <VorplaWordmark />;
}

/** The brand's name or letter. Session recordings always show it. */
export function VorplaLogo({ containerStyle, ...mark }: Props) {
  // `accessible` makes the container one element, so its label is read in place of the drawn
  // letters, which hold no text.
  return (
    <View
      style={[styles.container, containerStyle]}
      accessible
      role="img"
      accessibilityLabel={mark.isVorplaUp ? 'Vorpla Up' : 'Vorpla'}
      fsClass="fs-unmask"
    >
      <RenderLogo {...mark} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
});
