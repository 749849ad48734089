import { StyleSheet, View } from 'react-native';
import { Page } from '@/components/page/Page';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Until the order has come: its store, where the list of payments told that, and the place of the rest. */
export function OrderOnItsWay({ merchantName }: { merchantName?: string }) {
  return (
    <Page>
      {merchantName ? (
        <View testID="order-details-header">
          <VorplaTextV2 dynamicType="Title2" style={styles.name}>
            {merchantName}
          </VorplaTextV2>
        </View>
      ) : null}
      <Skeleton>
        {[1, 2, 3, 4].map((payment) => (
          <Bone key={payment} height={84} radius={10} />
        ))}
      </Skeleton>
    </Page>
  );
}

const styles = StyleSheet.create({
  name: { textAlign: 'center' },
});
