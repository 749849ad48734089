import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useAppTheme } from '../styles/theme';
import { stackHeader } from './stackHeader';

/** How the screens of every stack look, and the bar above them. */
export function useStackOptions(): NativeStackNavigationOptions {
  const { colors } = useAppTheme();
  return {
    title: '',
    headerBackButtonDisplayMode: 'minimal',
    ...stackHeader,
    headerShadowVisible: false,
    headerTintColor: colors.action,
    headerTitleAlign: 'center',
    headerTitleStyle: { color: colors.textV2, fontSize: 17 },
    contentStyle: { backgroundColor: colors.card },
  };
}
