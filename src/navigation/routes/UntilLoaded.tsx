import type { ReactNode } from 'react';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { backAction } from '@/components/modals/headerActions';
import { PageFrame } from '@/components/page/PageFrame';

/** Stands in for a screen that draws its own bar, until its code is there. Should that not come, the way back is here. */
export function UntilLoaded({ hasFailed, children }: { hasFailed: boolean; children: ReactNode }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  if (!hasFailed || !coversAnother(navigation)) return children;
  return <PageFrame header={{ actionLeft: backAction(navigation.goBack) }}>{children}</PageFrame>;
}

/** The first screen of a tab doesn't: there the tabs are the way out. */
function coversAnother(navigation: NavigationProp<ParamListBase>): boolean {
  const { type, index } = navigation.getState();
  if (type !== 'stack') return false;
  const parent = navigation.getParent();
  return index > 0 || (!!parent && coversAnother(parent));
}
