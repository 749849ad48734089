/*
 * Lists a place's opening hours as a section with one row for each entry that weekOf returns, the
 * day on the left and its hours on the right.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { OfferHours } from '../model/types';
import { weekOf } from './offerTexts';

/** When the place is open; today stands out. Nothing where no hours are known: that isn't a closed place. */
export function HoursView({ dailyOfferHours }: { dailyOfferHours?: OfferHours[] }) {
  // The one test catches a missing list and an empty one, so that the heading doesn't stand alone.
  if (!dailyOfferHours?.length) return null;
  // The day is the row's key and so must not come twice in the week.
  return (
    <Section title={i18n.t('offerDetails.hours')}>
      {weekOf(dailyOfferHours).map(({ day, hours, isToday }) => (
        <View key={day} style={styles.row}>
          {[day, hours].map((text) => (
            <VorplaTextV2 key={text} dynamicType="Footnote" fontWeight={isToday ? 'bold' : 'medium'}>
              {text}
            </VorplaTextV2>
          ))}
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: Spacing.FOUR },
});
