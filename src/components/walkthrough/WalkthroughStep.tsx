import { useEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useWalkthrough, type WalkthroughStepInfo } from './walkthroughContext';

type Props = WalkthroughStepInfo & { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Puts its control into the walkthrough for as long as it is on screen. */
export function WalkthroughStep({ name, order, text, children, style }: Props) {
  const { register } = useWalkthrough();
  const target = useRef<View>(null);
  useEffect(() => register({ name, order, text, target }), [name, order, register, text]);
  return (
    <View ref={target} collapsable={false} style={style}>
      {children}
    </View>
  );
}
