import { StyleSheet, View } from 'react-native';
import { type IconName } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';

type Props = { icon: IconName; label: string; text: string; onPress: () => void; testID?: string };

/** One thing that is known about the shopper, and the way to change it. */
export function ProfileInfoBreadcrumb({ icon, label, text, onPress, testID }: Props) {
  return (
    <View style={styles.row}>
      <Row icon={icon} title={label} subtitle={text} fsClass="fs-exclude" onPress={onPress} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: GUTTER },
});
