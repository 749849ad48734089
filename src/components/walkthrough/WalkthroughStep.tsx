import { use, useEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { WalkthroughContext, type WalkthroughStepInfo } from './walkthroughContext';

type Props = WalkthroughStepInfo & { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Puts its control into the walkthrough for as long as it is on screen. Outside a walkthrough it only holds it. */
export function WalkthroughStep({ name, order, text, children, style }: Props) {
  const register = use(WalkthroughContext)?.register;
  const target = useRef<View>(null);
  useEffect(() => register?.({ name, order, text, target }), [name, order, register, text]);
  return (
    <View ref={target} collapsable={false} style={style}>
      {children}
    </View>
  );
}
