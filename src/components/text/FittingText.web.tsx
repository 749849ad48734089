import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

const DEFAULT_SIZE = 14;

/** A line that shrinks to fit. Browsers can't do it, so the text is measured and drawn smaller. */
export function FittingText({ minimumFontScale = 0.6, style, ...textProps }: TextProps) {
  const element = useRef<Text>(null);
  const { width } = useWindowDimensions();
  const [scale, setScale] = useState(1);
  const [areFontsReady, setFontsReady] = useState(() => document.fonts.status === 'loaded');

  const source = `${String(textProps.children)} ${width} ${areFontsReady}`;
  const [measuredSource, setMeasuredSource] = useState(source);
  if (source !== measuredSource) {
    setMeasuredSource(source);
    setScale(1);
  }

  useLayoutEffect(() => {
    const { clientWidth, scrollWidth } = element.current as unknown as HTMLElement;
    // Letter spacing doesn't shrink along.
    if (scrollWidth > clientWidth) setScale(Math.max(minimumFontScale, (0.97 * clientWidth) / scrollWidth));
  }, [measuredSource, minimumFontScale]);

  useEffect(() => {
    let isGone = false;
    void document.fonts.ready.then(() => !isGone && setFontsReady(true));
    return () => {
      isGone = true;
    };
  }, []);

  const size = StyleSheet.flatten(style)?.fontSize ?? DEFAULT_SIZE;
  return <Text {...textProps} ref={element} style={[style, scale < 1 && { fontSize: size * scale }]} />;
}
