import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/containers/LoadingView';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Until the order has come: its store, where the list of payments told that, and the place of the rest. */
export function OrderOnItsWay({ merchantName }: { merchantName?: string }) {
  return (
    <View style={styles.page}>
      {merchantName ? (
        <View style={styles.header} testID="order-details-header">
          <VorplaTextV2 dynamicType="Body" style={styles.name}>
            {merchantName}
          </VorplaTextV2>
        </View>
      ) : null}
      <LoadingView containerStyle={styles.rest} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { marginTop: Spacing.SIXTEEN },
  name: { textAlign: 'center' },
  rest: { flex: 1 },
});
