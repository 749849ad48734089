/*
 * Draws two rows of choices: the tabs of the credit list and the pills that filter what can be
 * spent. Neither keeps a state. The chosen value comes in as a prop and a press reports the new
 * one through onChange, so the caller has to pass it back for the mark to move. The pills also
 * look at the earnings, to see whether there is anything to choose between.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { filterEarningsV2, type SpendFilter } from '../earningsFilterHelpers';
import type { SpendTab } from '../model/spendConstants';
import type { Spend } from '../model/types';

/**
 * The order of tabs is the order on screen, and a tab that is left out isn't drawn.
 */
type TabsProps = { tabs: SpendTab[]; tab: SpendTab; onChange: (tab: SpendTab) => void };

export function SpendTabs({ tabs, tab, onChange }: TabsProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((one) => (
        <Pressable
          key={one}
          role="tab"
          aria-selected={one === tab}
          testID={`spend-tab-${one}`}
          onPress={() => onChange(one)}
          style={[styles.tab, one === tab && styles.chosen]}
        >
          <VorplaTextV2 dynamicType="Subhead" color={one === tab ? 'secondary' : 'info'}>
            {i18n.t(`vorplaSpend.tabs.${one}`)}
          </VorplaTextV2>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The order matters beyond the display: SpendFilters reads the counts of the first two by
 * position.
 */
const filters: SpendFilter[] = ['all-stores', 'specific-stores', 'none'];

type FiltersProps = { earnings: Spend[]; filter: SpendFilter; onChange: (filter: SpendFilter) => void };

/** Where a spend counts. Without a choice there are no pills. */
export function SpendFilters({ earnings, filter, onChange }: FiltersProps) {
  const counts = filters.map((one) => filterEarningsV2(earnings, one).length);
  // Two spends for anywhere and none for a store give the counts 2, 0 and 1, and no pills, since
  // one filter would be empty. With one store spend added they are 2, 1 and 2, and the pills
  // appear.
  if (counts[0] === 0 || counts[1] === 0) return null;
  // The press is handled by the Pressable around each Chip. disabled goes to the Chip alone, so a
  // pill that isn't chosen can still be given to onChange.
  return (
    <View role="tablist" style={styles.pills}>
      {filters.map((one) => (
        <Pressable
          key={one}
          role="tab"
          aria-selected={one === filter}
          testID={`spend-filter-${one}`}
          onPress={() => onChange(one)}
        >
          <Chip
            content={i18n.t(`vorplaSpend.filters.${one}`)}
            chipType={
              one === filter ? CHIP_TYPE.FILTER_LABEL_PRIMARY : CHIP_TYPE.FILTER_LABEL_SECONDARY_GRAYTEXT
            }
            chipTextSize="large"
            textTransform="none"
            disabled={one !== filter}
            containerStyle={styles.pill}
          />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Each tab has its 2 px lower border from the start, transparent until chosen, so choosing one
 * changes a colour and doesn't shift the text.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: theme.colors.divider },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: theme.colors.transparent,
  },
  chosen: { borderColor: theme.colors.action },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.EIGTH },
  pill: { borderWidth: 1, borderColor: theme.colors.borderLight, shadowOpacity: 0, elevation: 0 },
});
