import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorsV2 } from '../styles/colors';
import { framed } from './frame';

/** Around the whole app: in a large window, screens with their headers and the tab bar stand in one column. */
export function AppFrame({ children }: { children: ReactNode }) {
  return (
    <View style={styles.window}>
      <View testID="app-frame" style={styles.column}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: ColorsV2.purpleWhite100 },
  column: {
    ...framed,
    flex: 1,
    overflow: 'hidden',
    backgroundColor: ColorsV2.white100,
    outlineWidth: 1,
    outlineStyle: 'solid',
    outlineColor: ColorsV2.lightGray100,
  },
});
