/*
 * Turns a list of explanation blocks into titled sections, one per block and in the order given.
 * Inside a section the body text comes first, then the numbered steps, then the benefits with a
 * check mark before each. Parts a block lacks are left out, and an empty list renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NumberedSteps } from '../common/NumberedSteps';
import type { ContentBlock } from './planContentHelpers';

/**
 * An empty body has to become null: React Native refuses a bare string outside a text element,
 * which body && … would leave behind. Positions serve as keys because blocks carry no id and
 * titles may repeat.
 */
export function ContentBlocks({ blocks }: { blocks: ContentBlock[] }) {
  return blocks.map(({ title, body, steps, benefits }, index) => (
    <Section key={index} title={title}>
      {body ? (
        <VorplaTextV2 dynamicType="Body" color="info">
          {body}
        </VorplaTextV2>
      ) : null}
      {steps && <NumberedSteps steps={steps} />}
      {benefits?.map((benefit, place) => (
        <View key={place} style={styles.benefit}>
          <MaterialIcon name="check-circle-outline" size={20} color={theme.colors.successAction} />
          <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
            {benefit}
          </VorplaTextV2>
        </View>
      ))}
    </Section>
  ));
}

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', gap: Spacing.EIGTH, paddingVertical: Spacing.FOUR },
  text: { flex: 1 },
});
