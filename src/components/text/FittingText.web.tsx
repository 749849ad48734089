import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

const DEFAULT_SIZE = 14;

/** A line that shrinks to fit. Browsers can't do it, so the text is measured and drawn smaller. */
export function FittingText({ minimumFontScale = 0.6, style, onLayout, ...textProps }: TextProps) {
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

  const shrink = useCallback(() => {
    // Not by `scrollWidth`, which is rounded: a tenth of a pixel too much already costs the last letters.
    const line = element.current as unknown as HTMLElement;
    const letters = document.createRange();
    letters.selectNodeContents(line);
    const room = line.getBoundingClientRect().width;
    const wanted = letters.getBoundingClientRect().width;
    if (wanted <= room + 0.02) return;
    // A little smaller than that: letter spacing doesn't shrink along, and letters take whole pixels.
    setScale((before) => Math.max(minimumFontScale, (0.95 * before * room) / wanted));
  }, [minimumFontScale]);
  useLayoutEffect(shrink, [shrink, measuredSource]);

  useEffect(() => {
    let isGone = false;
    void document.fonts.ready.then(() => !isGone && setFontsReady(true));
    return () => {
      isGone = true;
    };
  }, []);

  const size = StyleSheet.flatten(style)?.fontSize ?? DEFAULT_SIZE;
  return (
    <Text
      {...textProps}
      ref={element}
      onLayout={(event) => {
        // What stands beside it may have taken some of its room.
        shrink();
        onLayout?.(event);
      }}
      style={[style, scale < 1 && { fontSize: size * scale }]}
    />
  );
}
