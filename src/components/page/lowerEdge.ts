import { use, useEffect, useState, useSyncExternalStore } from 'react';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { NavigationContext } from '@react-navigation/native';

/** How high the sheets and pinned buttons in front reach, tab bar and keyboard included. */
const pinned = new Map<object, number>();
const listeners = new Set<() => void>();

function pin(page: object, height?: number): void {
  if (height === undefined) pinned.delete(page);
  else pinned.set(page, height);
  listeners.forEach((tell) => tell());
}

function subscribe(tell: () => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

const greatest = () => Math.max(0, ...pinned.values());

/** For messages over all screens: they mustn't hide the buttons that they are about. */
export const usePinnedHeight = (): number => useSyncExternalStore(subscribe, greatest, greatest);

/** Keeps messages above an open sheet. Give what it answers the sheet's height. */
export function usePinnedSheet(isOpen: boolean): (height: number) => void {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isOpen) return undefined;
    const sheet = {};
    pin(sheet, height);
    return () => pin(sheet);
  }, [height, isOpen]);
  return setHeight;
}

/** Keeps messages above a page's foot while the page is in front. Give what it answers the foot's height. */
export function usePinnedFoot(hasFoot: boolean, roomBelow: number): (height: number) => void {
  const navigation = use(NavigationContext);
  const tabBar = use(BottomTabBarHeightContext) ?? 0;
  const [foot, setFoot] = useState(0);
  const height = tabBar + roomBelow + (hasFoot ? foot : 0);
  useEffect(() => {
    if (!navigation) return undefined;
    const page = {};
    if (navigation.isFocused()) pin(page, height);
    const stops = [
      navigation.addListener('focus', () => pin(page, height)),
      navigation.addListener('blur', () => pin(page)),
    ];
    return () => {
      stops.forEach((stop) => stop());
      pin(page);
    };
  }, [height, navigation]);
  return setFoot;
}
