/*
 * Asks for a name and complains only once the field has been left empty. The text and the fact of
 * having left the field are kept apart, and the error is worked out from both on each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { announceForAccessibility } from '@/platform/screenReader';
import { i18n } from '@/core/i18n/i18n';
import { TextInput } from '@/components/inputs/TextInput';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The name is only checked here: nothing keeps it yet. */
export function VorplaIdView() {
  const [vorplaId, setVorplaId] = useState('');
  const [wasLeft, setLeft] = useState(false);
  // Spaces alone count as missing: '  ' trims to ''. The value itself is kept untrimmed.
  const isMissing = !vorplaId.trim();

  function leave() {
    // Stays set from the first blur on, so the error then comes and goes with the typing. The
    // spoken message repeats on each blur that leaves the field empty.
    setLeft(true);
    if (isMissing) announceForAccessibility(`VorplaId ${i18n.t('vorplaIdView.required')}`);
  }

  return (
    <View style={styles.page}>
      <VorplaTextV2 dynamicType="Callout" fontWeight="bold" color="primary" accessibilityRole="header">
        {i18n.t('vorplaIdView.chooseVorplaId')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('vorplaIdView.description')}
      </VorplaTextV2>
      <Divider style={styles.divider} />
      <TextInput
        testID="vorplaIdInput"
        label="@VorplaID"
        mandatory
        autoCapitalize="none"
        value={vorplaId}
        onChangeText={setVorplaId}
        onBlur={leave}
        errorMessage={wasLeft && isMissing ? i18n.t('vorplaIdView.errorMessage') : ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.SIXTEEN, paddingTop: Spacing.SIXTEEN },
  divider: { marginVertical: 0 },
});
