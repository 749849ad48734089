import { StyleSheet } from 'react-native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { HeaderBar } from '../modals/HeaderBar';

/** The bar of pages that draw their own top. The stack's is slow to come up, and speaks English to every screen reader. */
export const stackHeader = {
  header: ({ back, navigation, options }: NativeStackHeaderProps) => (
    <HeaderBar
      title={options.title}
      leftElement={options.headerLeft?.({ canGoBack: !!back })}
      rightElement={options.headerRight?.({ canGoBack: !!back })}
      actionLeft={
        options.headerLeft || !back
          ? undefined
          : {
              type: 'icon',
              icon: 'arrow-back-ios',
              iconSize: 24,
              color: options.headerTintColor,
              onPress: navigation.goBack,
              style: styles.arrow,
            }
      }
    />
  ),
};

const styles = StyleSheet.create({ arrow: { minWidth: 44, minHeight: 44, alignItems: 'flex-start' } });
