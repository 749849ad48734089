/*
 * Shows a fixed list of questions about spends, each of which unfolds to its answer. The table
 * `sections` holds text keys only, and the component translates them while rendering, so questions
 * are added or reordered in the table without touching the markup. Nothing is loaded and no state
 * is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * The first key of a row is the question, the others are the paragraphs of its answer, so the last
 * row has a single paragraph. The keys double as React keys: a question must not occur twice in
 * the table, nor a line twice within one answer.
 */
const sections: [question: TextKey, ...answer: TextKey[]][] = [
  ['vpSpendAcc1', 'vpSpendAcc1TextLine1', 'vpSpendAcc1TextLine2'],
  ['vpSpendAcc2', 'vpSpendAcc2TextLine1', 'vpSpendAcc2TextLine2'],
  ['vpSpendAcc3', 'vpSpendAcc3TextLine1', 'vpSpendAcc3TextLine2'],
  ['vpSpendAcc4', 'vpSpendAcc4UpdatedText'],
];

/** How spends work. */
export function VorplaSpendLearnMoreView() {
  return (
    <Page fsClass="fs-unmask">
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.title}>
        {i18n.t('vpSpendText')}
      </VorplaTextV2>
      <View style={styles.list}>
        {sections.map(([question, ...answer]) => (
          <View key={question} style={styles.section}>
            <Collapse
              containerStyle={styles.question}
              collapseHeaderProps={{ headerTitle: i18n.t(question), multiline: true }}
              content={
                <View style={styles.answer}>
                  {answer.map((line) => (
                    <VorplaTextV2 key={line} dynamicType="Body" color="info">
                      {i18n.t(line)}
                    </VorplaTextV2>
                  ))}
                </View>
              }
            />
          </View>
        ))}
      </View>
    </Page>
  );
}

/**
 * The list draws the line at the top and each section the one below itself, so neighbours never
 * double a line: four sections show five lines.
 */
const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  list: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.divider },
  section: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.colors.divider },
  question: { minHeight: Spacing.FORTYEIGHT, justifyContent: 'center', paddingVertical: Spacing.FOUR },
  answer: { gap: Spacing.EIGTH, paddingBottom: Spacing.SIXTEEN },
});
