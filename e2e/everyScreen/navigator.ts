/*
 * Reaches the app's navigator by walking React's own tree down from the root element, children
 * before siblings. Playwright sends the function to the page as text, so it can use nothing from
 * outside itself.
 */
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/** The page's script, which asks the app's own navigator for the screen in front, after going to `next`. */
export function screenInFront(next?: { name: string; params?: object }): string | undefined {
  type Part = { child?: Part; sibling?: Part; memoizedProps?: { value?: Partial<Navigator> } };
  type Navigator = NavigationContainerRef<ParamListBase>;
  const find = (part?: Part): Navigator | undefined => {
    const value = part?.memoizedProps?.value;
    return value?.getCurrentRoute ? (value as Navigator) : part && (find(part.child) ?? find(part.sibling));
  };
  const [, root] =
    Object.entries(document.getElementById('root') ?? {}).find(([key]) =>
      key.startsWith('__reactContainer'),
    ) ?? [];
  const navigator = find(root?.stateNode.current);
  // Undefined while the app is starting, which lets a polling caller simply look again.
  if (!navigator?.isReady()) return undefined;
  if (next) navigator.navigate(next.name, next.params);
  return navigator.getCurrentRoute()?.name;
}
