import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';

type Props = { picture: ReactNode; children: ReactNode; onPress: () => void; testID: string };

/** The card of both banners: the words "Spending power" between a picture and what there is to say. */
export function PowerRow({ picture, children, ...row }: Props) {
  return (
    <View style={styles.card}>
      <Row {...row} left={picture} title={i18n.t('spendingPower')} right={children} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.FOUR,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.backgrounds.white,
  },
});
