import { useNavigation } from '@react-navigation/native';

import { openUrl } from '@/core/utils/openUrl';

/** Legal and help pages lie over the step that links to them. Under a sheet nobody would see them. */
export function usePageOpener(isInBottomSheet: boolean): (url: string) => void {
  const navigation = useNavigation();
  return (website) => {
    if (isInBottomSheet) void openUrl(website);
    else navigation.navigate('WebBrowser', { website, displayCardButton: false, navigateToLastScreen: true });
  };
}
