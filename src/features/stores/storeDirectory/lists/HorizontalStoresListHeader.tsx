/*
 * Draws the title row over a list of stores or at the top of a page. The presence of
 * viewAllPressed picks the form: a list's title is cut to one line and may have an icon before it
 * and a button after it, while a page's title may wrap and follows a back button if there is a
 * handler for one. A press on "view all" is reported to analytics before it is handed on.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import type { DynamicType, FontWeightName } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export type HorizontalStoresListHeaderProps = {
  /**
   * An empty title is drawn without the header role and level, so screen readers don't meet a
   * heading with no words.
   */
  title?: string;
  /** With it the header is a list's; without it a page's, which may have a way back. */
  viewAllPressed?: () => void;
  /**
   * Has no effect without viewAllPressed.
   */
  shouldShowViewAll?: boolean;
  /** What analytics call the list, if not by its title. */
  eventName?: string;
  /**
   * Ignored when viewAllPressed is given, as the place on the left is then the icon's.
   */
  onGoBackPressed?: () => void;
  headerLeftIcon?: ReactNode;
  /**
   * Each field falls back on its own, to Headline and to bold.
   */
  headerTextProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName };
  containerStyle?: StyleProp<ViewStyle>;
};

export function HorizontalStoresListHeader({
  title = '',
  viewAllPressed,
  shouldShowViewAll,
  eventName = title,
  onGoBackPressed,
  headerLeftIcon,
  headerTextProps,
  containerStyle,
}: HorizontalStoresListHeaderProps) {
  // Serves as the button's text and begins its spoken label. The title follows there, as in ":
  // Shoes", to tell apart the buttons of several lists on one screen.
  const viewAll = i18n.t('viewAllText');
  const goBack = onGoBackPressed && (
    <BaseButton
      type="icon"
      icon="arrow-back-ios"
      iconSize={24}
      accessibilityLabel={i18n.t('stores.back')}
      hitSlop={10}
      onPress={onGoBackPressed}
    />
  );
  return (
    <View style={[styles.row, containerStyle]}>
      {viewAllPressed ? headerLeftIcon : goBack}
      <VorplaTextV2
        accessibilityRole={title ? 'header' : undefined}
        aria-level={title ? 2 : undefined}
        color="primary"
        dynamicType={headerTextProps?.dynamicType ?? 'Headline'}
        fontWeight={headerTextProps?.fontWeight ?? 'bold'}
        numberOfLines={viewAllPressed ? 1 : undefined}
        style={styles.title}
      >
        {title}
      </VorplaTextV2>
      {viewAllPressed && shouldShowViewAll && (
        <BaseButton
          type="text"
          text={viewAll}
          textProps={{ dynamicType: 'Footnote' }}
          accessibilityLabel={`${viewAll}: ${title}`}
          onPress={() => {
            // Goes first, so the press is counted whatever the handler does next.
            GAEventCatalog.StoreDirectory.ViewAllPressed(eventName);
            viewAllPressed();
          }}
          style={styles.viewAll}
        />
      )}
    </View>
  );
}

/**
 * The row is at least as high as its button, so its minimum height is the same with the button and
 * without it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 44,
    paddingHorizontal: GUTTER,
  },
  title: { flex: 1 },
  viewAll: { minHeight: 44, justifyContent: 'center' },
});
