import { getItem, setItem } from './storage';

export const DEFAULT_ICON = 'Classic';

const KEY = 'browser_app_icon';

/** A browser has no home screen: the name is only remembered. */
export const changeIcon = (name = DEFAULT_ICON): Promise<void> => setItem(KEY, name);

export const getIcon = async (): Promise<string> => (await getItem(KEY)) ?? DEFAULT_ICON;
