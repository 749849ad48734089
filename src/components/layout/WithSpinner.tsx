import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingDots } from '../containers/LoadingDots';
import { useAppTheme } from '../styles/theme';

/** Makes a component that shows dots while `isLoading`, and starts the wrapped one afresh each time that ends. */
export function WithSpinner<Props extends object>(Component: ComponentType<Props>) {
  return function Spinning({ isLoading, ...props }: Props & { isLoading?: boolean }) {
    const { colors } = useAppTheme();
    if (!isLoading) return <Component {...(props as unknown as Props)} />;
    return (
      <View style={styles.page}>
        <LoadingDots size={10} color={colors.text} />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { height: '100%', alignItems: 'center', justifyContent: 'center' },
});
