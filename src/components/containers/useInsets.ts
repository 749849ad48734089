import { use } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The screen's unsafe edges, or none where nothing measures them. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? none;
