import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getConnection } from '@/platform/network';
import { i18n } from '@/core/i18n/i18n';
import { adviceFor } from '@/core/utils/failureAdvice';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { onGoBack: () => void; errorImageSvg?: ReactNode };

/** In place of a page that can't be shown. */
export function WebViewErrorScreen({ onGoBack, errorImageSvg }: Props) {
  const [isConnected, setConnected] = useState(true);
  useEffect(() => void getConnection().then((connection) => setConnected(connection.isConnected)), []);
  return (
    <ScrollView style={styles.cover} contentContainerStyle={styles.column}>
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" accessibilityRole="header" style={styles.text}>
        {i18n.t('webView.noPage.title')}
      </VorplaTextV2>
      <VorplaTextV2 color="info" style={styles.text}>
        {isConnected ? i18n.t('webView.noPage.subTitle') : adviceFor('line')}
      </VorplaTextV2>
      {errorImageSvg ?? <NoConnection width={200} />}
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
        title={i18n.t('webView.noPage.button')}
        onPress={onGoBack}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, backgroundColor: theme.colors.card },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    padding: GUTTER,
  },
  text: { textAlign: 'center' },
});
