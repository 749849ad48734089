import { StyleSheet, View } from 'react-native';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';

/** How the button in a `PlaidView` looks. What can be pressed is the area around it. */
export const BankLinkButtonFace = ({ title }: { title: string }) => (
  <View pointerEvents="none">
    <VorplaButtonsV2
      buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
      title={title}
      ignoreTouchEvents
      accessible={false}
      accessibilityRole="none"
      aria-disabled={false}
      focusable={false}
      containerStyle={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({ button: { alignSelf: 'stretch' } });
