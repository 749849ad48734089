/*
 * Turns its children into a button that opens a `Popover` with the explanation. A press measures
 * the button, the measured place goes into state, and that state alone decides whether the bubble
 * is mounted.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import { Popover } from './Popover';

type PopoverButtonProps = {
  children: ReactNode;
  /** What the bubble holds. */
  explanation: ReactNode;
  accessibilityLabel?: string;
  /**
   * Runs on each press, before the button is measured and so before the bubble is there.
   */
  onOpen?: () => void;
  popoverWidth?: number;
  popoverStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Explains itself in a bubble when it is pressed. */
export function PopoverButton({
  children,
  explanation,
  accessibilityLabel,
  onOpen,
  popoverWidth,
  popoverStyle,
  style,
  testID,
}: PopoverButtonProps) {
  const anchor = useRef<View>(null);
  // Undefined means closed. Closing drops the place, so the next opening measures afresh and
  // follows a button that has moved meanwhile.
  const [place, setPlace] = useState<{ x: number; y: number; width: number; height: number }>();
  return (
    <>
      <Pressable
        ref={anchor}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={12}
        onPress={() => {
          onOpen?.();
          // The answer comes through a callback, in window coordinates, which `Popover` needs
          // because its modal covers the window and not the button's parent.
          anchor.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
        }}
        style={style}
        testID={testID}
      >
        {children}
      </Pressable>
      {place ? (
        <Popover place={place} width={popoverWidth} style={popoverStyle} onClose={() => setPlace(undefined)}>
          {explanation}
        </Popover>
      ) : null}
    </>
  );
}
