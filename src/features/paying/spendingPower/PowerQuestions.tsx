/*
 * Lists the frequent questions as rows that unfold to their answers, with a hairline under each.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Section } from '@/components/page/Section';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * The order here is the order on the page. Each entry is also part of two translation keys:
 * `total` reads `vorplaSP.faq.total.question` and `vorplaSP.faq.total.answer`. A new topic needs
 * both texts, and nothing else in the code.
 */
const topics = ['total', 'changes', 'raise', 'declined'] as const;

export function PowerQuestions() {
  return (
    <Section title={i18n.t('faq.frequentAskQuestion')}>
      {topics.map((topic) => (
        <View key={topic} style={styles.topic}>
          <Collapse
            containerStyle={styles.question}
            collapseHeaderProps={{ headerTitle: i18n.t(`vorplaSP.faq.${topic}.question`), multiline: true }}
            content={
              <VorplaTextV2 dynamicType="Body" color="info" style={styles.answer}>
                {i18n.t(`vorplaSP.faq.${topic}.answer`)}
              </VorplaTextV2>
            }
          />
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  topic: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.divider },
  question: { minHeight: Spacing.FORTYEIGHT, justifyContent: 'center', paddingVertical: Spacing.FOUR },
  answer: { paddingBottom: Spacing.SIXTEEN },
});
