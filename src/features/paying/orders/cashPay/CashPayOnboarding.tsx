/*
 * Shows three pages that can be swiped or stepped through with a button, and closes from the last
 * page or by the cross. The current page sets the dots and the button's title, and it changes in
 * two ways: a press sets it at once and starts the scroll, a swipe sets it once the list reports
 * another page as visible. A ref holds the target of a press, so that reports from the pages
 * passed on the way don't turn the dots back.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, useWindowDimensions, View, type ViewToken } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useInsets } from '@/components/containers/useInsets';
import { CashAtStore } from '@/components/illustrations/CashAtStore';
import type { IllustrationProps } from '@/components/illustrations/Illustration';
import { PhoneWithBarcode } from '@/components/illustrations/PhoneWithBarcode';
import { SuccessCheck } from '@/components/illustrations/SuccessCheck';
import { Pagination } from '@/components/layout/Pagination';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { CashPayEligibility } from '@/features/paying/virtualCards/model/types';
import { useRouteParams } from '@/navigation/routes/hooks';
import { logCashEvent } from './logCashEvent';

type Page = { heading: string; subHeading: string; Picture: ComponentType<IllustrationProps>; width: number };

/**
 * An index counted from 0. It has to stay one less than the number of pages that makePages
 * returns, or the button would close too early or scroll past the end.
 */
const LAST_PAGE = 2;
/**
 * Kept outside the component so that it stays the same object: FlatList doesn't allow this setting
 * to change between renders.
 */
const viewability = { itemVisiblePercentThreshold: 50 };

function makePages(room: { width: number; height: number }, cashPayData?: CashPayEligibility): Page[] {
  // The smallest of a fixed limit, a share of the width and 0.4 of the height. In a room of 400 by
  // 800 the first picture gets min(400, 340, 320) = 320, the others min(340, 240, 320) = 240. In a
  // low window the height decides, which leaves space for the texts.
  const widthOf = (most: number, share: number) => Math.min(most, share * room.width, 0.4 * room.height);
  // Falls back to 0 cents without data. It is shown just where charge_at_pos is set, so missing
  // data leads to the text for no fee.
  const feeAmount = i18n.formatCents(cashPayData?.pos_fee_amount_in_cents ?? 0);
  return [
    {
      heading: i18n.t('payWithCashOnboarding.step1.heading'),
      subHeading: i18n.t('payWithCashOnboarding.step1.subHeading'),
      Picture: PhoneWithBarcode,
      width: widthOf(400, 0.85),
    },
    {
      heading: i18n.t('payWithCashOnboarding.step2.heading'),
      subHeading: cashPayData?.charge_at_pos
        ? i18n.t('payWithCashOnboarding.step2.subHeading', { feeAmount })
        : i18n.t('payWithCashOnboarding.step2.subHeadingNoFee'),
      Picture: CashAtStore,
      width: widthOf(340, 0.6),
    },
    {
      heading: i18n.t('payWithCashOnboarding.step3.heading'),
      subHeading: i18n.t('payWithCashOnboarding.step3.subHeading'),
      Picture: SuccessCheck,
      width: widthOf(340, 0.6),
    },
  ];
}

/** Three pages on how to pay an instalment in cash. */
export function CashPayOnboarding() {
  const { colors } = useAppTheme();
  const insets = useInsets();
  const width = useFrameWidth();
  const { height } = useWindowDimensions();
  const { goBack } = useNavigation();
  const { cashPayData } = useRouteParams<'CashPayOnboarding'>();
  // Made once on mount, so the texts and picture widths stay as they were then. The width of each
  // page comes from the current render instead.
  const [pages] = useState(() => makePages({ width, height }, cashPayData));
  const [current, setCurrent] = useState(0);
  const list = useRef<FlatList<Page>>(null);
  useEffect(() => logCashEvent('OnboardingModalShown'), []);

  /** Where a press on the button scrolls to. The pages on the way there don't count as seen. */
  const destination = useRef<number>(undefined);
  // The list doesn't take another one later.
  const [onVisible] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const index = viewableItems[0]?.index;
    // Nothing visible gives no index and is skipped. With no destination the index is compared
    // with itself and passes, which is the case of a swipe. After a press from page 0 the
    // destination is 1: a report of page 0 is dropped, one of page 1 passes and clears the
    // destination.
    if (typeof index !== 'number' || index !== (destination.current ?? index)) return;
    destination.current = undefined;
    setCurrent(index);
  });

  const goOn = () => {
    if (current === LAST_PAGE) {
      goBack();
      logCashEvent('OnboardingGotItButtonClicked');
      return;
    }
    // Set before the scroll starts, since the list's reports are checked against it. After two
    // quick presses from page 0 it is 2, so page 1 passing by is ignored.
    destination.current = current + 1;
    // Doesn't wait for the scroll, so a second quick press already counts from the new page.
    setCurrent(current + 1);
    // Here current is still the value of this render, in spite of the call above. With a width of
    // 390 the offset is 390 from page 0 and 780 from page 1.
    list.current?.scrollToOffset({ offset: width * (current + 1), animated: true });
    logCashEvent('OnboardingNextButtonClicked');
  };

  return (
    <StyledSafeArea backgroundColor={colors.backgroundSecondary}>
      <BaseButton
        type="icon"
        icon="close"
        iconSize={26}
        accessibilityLabel={i18n.t('close')}
        style={styles.close}
        onPress={() => {
          goBack();
          logCashEvent('OnboardingModalClosed');
        }}
      />
      <FlatList
        ref={list}
        data={pages}
        keyExtractor={({ heading }) => heading}
        horizontal
        pagingEnabled
        snapToInterval={width}
        snapToAlignment="center"
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        viewabilityConfig={viewability}
        onScrollBeginDrag={() => {
          // A finger takes over from a press. If the destination stayed, a swipe to another page
          // would be dropped and the dots would be left on the wrong one.
          destination.current = undefined;
        }}
        onViewableItemsChanged={onVisible}
        renderItem={({ item: { Picture, heading, subHeading, width: pictureWidth } }) => (
          <ScrollView style={{ width }} contentContainerStyle={styles.page}>
            <Picture width={pictureWidth} />
            <View style={styles.texts}>
              <VorplaTextV2 dynamicType="Title1" accessibilityRole="header">
                {heading}
              </VorplaTextV2>
              <VorplaTextV2 dynamicType="Body">{subHeading}</VorplaTextV2>
            </View>
          </ScrollView>
        )}
      />
      <Pagination numberOfDots={pages.length} currentIndex={current} activeColor={colors.action} />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t(current === LAST_PAGE ? 'payWithCashOnboarding.gotIt' : 'payWithCashOnboarding.next')}
        onPress={goOn}
        containerStyle={[styles.button, { marginBottom: Math.max(Spacing.SIXTEEN, insets.bottom) }]}
      />
    </StyledSafeArea>
  );
}

/**
 * A page grows to the full height so that short content sits in the middle, and scrolls when large
 * text needs more.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', margin: Spacing.SIXTEEN },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.THIRTYTWO,
    padding: Spacing.TWENTYFOUR,
  },
  texts: { alignSelf: 'stretch', gap: Spacing.EIGTH },
  button: { alignSelf: 'stretch', marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.SIXTEEN },
});
