import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { CheckBoxMark } from '@/components/inputs/CheckBoxMark';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { type CountedRow, INITIAL_BRAND_COUNT } from './filterHelpers';

/**
 * Sections start open.
 */
export function FilterSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Collapse
      isCollapsed={false}
      collapseHeaderProps={{
        headerTitle: title,
        headerTitleProps: { dynamicType: 'Headline' },
        headerContainerStyle: styles.line,
      }}
      content={children}
    />
  );
}

/**
 * A row's `key` is at once its React key, its label and the name handed to `onToggle`. Keys must
 * therefore be unique within `rows`, and `chosen` must hold exactly the same spelling for a tick
 * to show.
 */
type RowsProps = { rows: CountedRow[]; chosen: string[]; onToggle: (name: string) => void };

/** Brands or stores to tick, each with its number of products. */
export function CountedRows({ rows, chosen, onToggle }: RowsProps) {
  return (
    <View>
      {rows.map(({ key, doc_count }) => (
        <Pressable
          key={key}
          accessibilityRole="checkbox"
          aria-checked={chosen.includes(key)}
          onPress={() => onToggle(key)}
          style={[styles.line, styles.row]}
        >
          <CheckBoxMark isChecked={chosen.includes(key)} />
          <VorplaTextV2 dynamicType="Subhead" style={styles.name}>
            {key}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {doc_count}
          </VorplaTextV2>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The number of bones follows `INITIAL_BRAND_COUNT`, with one more added. They share the real
 * rows' styles, which limits the jump when the rows arrive.
 */
export function RowsLoading() {
  return (
    <Skeleton>
      <View>
        {Array.from({ length: INITIAL_BRAND_COUNT + 1 }, (_, row) => (
          <View key={row} style={[styles.line, styles.row]}>
            <Bone width={20} height={20} radius={3} />
            <Bone width={140} height={18} radius={4} />
          </View>
        ))}
      </View>
    </Skeleton>
  );
}

/** In place of rows. With `onRetry` it tells of a failure. */
export function RowsNote({ text, onRetry }: { text: string; onRetry?: () => void }) {
  // `onRetry` alone decides the role, the colour and the button. It is called through an arrow so
  // that the press event is not passed on, which matters for a query's `refetch`, whose first
  // argument is its options.
  return (
    <View role={onRetry ? 'alert' : 'status'} style={styles.note}>
      <VorplaTextV2 dynamicType="Subhead" color={onRetry ? 'error' : 'info'} style={styles.centred}>
        {text}
      </VorplaTextV2>
      {onRetry && <BaseButton text={i18n.t('sortAndFilter.retry')} onPress={() => onRetry()} />}
    </View>
  );
}

/**
 * The visible text is the same in each section, so the accessibility label adds `of` to tell the
 * brands link from the stores link.
 */
export function SearchForMore({ of, onPress }: { of: string; onPress: () => void }) {
  const text = i18n.t('sortAndFilter.searchForMore');
  return (
    <BaseButton
      isLink
      text={text}
      accessibilityLabel={`${text}: ${of}`}
      onPress={onPress}
      style={[styles.line, styles.more]}
    />
  );
}

/**
 * `line` gives headers, rows, bones and links a common least height of 44; changing it moves them
 * all.
 */
const styles = StyleSheet.create({
  line: { minHeight: 44 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  note: { alignItems: 'center', gap: Spacing.EIGTH, padding: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  more: { alignSelf: 'flex-start', justifyContent: 'center', paddingHorizontal: 0 },
});
