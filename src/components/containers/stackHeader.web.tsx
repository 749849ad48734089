import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { backAction } from '../modals/headerActions';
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
          : { ...backAction(navigation.goBack), color: options.headerTintColor }
      }
    />
  ),
};
