import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';

/** Opens Help. A support request that is written from there carries the uuid of the open order. */
export function OrderHelp() {
  const navigation = useNavigation();
  return (
    <View style={styles.place}>
      <Row
        icon="help-outline"
        title={i18n.t('helpView.aboutOrder')}
        onPress={() => navigation.navigate('Help', { navigatedFrom: 'order-details' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginHorizontal: GUTTER, marginTop: Spacing.EIGTH } });
