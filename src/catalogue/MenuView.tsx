import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'react-native';

import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useAppTheme } from '@/components/styles/theme';

import { CatalogueUI } from './CatalogueUI';

/** The catalogue as a screen of the app, for builds that aren't for shoppers. */
export function MenuView() {
  const navigation = useNavigation();
  const { dark, colors } = useAppTheme();
  return (
    <StyledSafeArea>
      {navigation.isFocused() && (
        <StatusBar
          animated
          barStyle={dark ? 'light-content' : 'dark-content'}
          backgroundColor={colors.background}
        />
      )}
      <CatalogueUI />
    </StyledSafeArea>
  );
}
