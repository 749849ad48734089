import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { BaseButton } from '../buttons/BaseButton';
import { Spacing } from '../styles/spacing';

/** The arrow of pages that draw their own top; the stack's would speak English to every screen reader. */
function BackArrow({ tintColor }: { tintColor?: string }) {
  const navigation = useNavigation();
  return (
    <BaseButton
      type="icon"
      icon="arrow-back-ios"
      iconSize={24}
      color={tintColor}
      onPress={navigation.goBack}
      style={styles.arrow}
    />
  );
}

export const headerBack = {
  headerLeft: ({ canGoBack, tintColor }: { canGoBack?: boolean; tintColor?: string }) =>
    canGoBack ? <BackArrow tintColor={tintColor} /> : null,
};

const styles = StyleSheet.create({
  arrow: { minWidth: 44, minHeight: 44, alignItems: 'flex-start', marginLeft: Spacing.SIXTEEN },
});
