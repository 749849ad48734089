/*
 * Chooses a tab's icon by the tab's name, and gives Orders a marked one while a payment is
 * overdue. That icon also opens the reminder, once another tab is in focus and unless it was put
 * off today. The day of putting off goes to storage; that a reminder was due is remembered only in
 * memory.
 */
import { useEffect, useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { selectMarksFailedPayments } from '@/core/flags/questions';
import { storedText } from '@/core/storage/storedText';
import { useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaCardIcon } from '@/components/icons/VorplaCardIcon';
import { useAppTheme } from '@/components/styles/theme';
import { selectIsDelinquent } from '@/features/shopper/profile/model/profileSelectors';
import { selectFocusedTab } from '@/features/shopper/splash/model/splashSelectors';
import { EarnTabIcon } from './EarnTabIcon';
import { FailedPaymentTooltip, type FailedPaymentTooltipHandle } from './FailedPaymentTooltip';
import type { BarTab } from './tabs';

export function TabIcon({ tab, color }: { tab: BarTab; color: string }) {
  const isOverdue = useAppSelector((state) => selectMarksFailedPayments(state) && selectIsDelinquent(state));
  const { primary } = useAppTheme().colors;
  // Only a colour comes in, so the active tab is told by its having the theme's primary colour.
  if (tab.name === 'VorplaCard') return <VorplaCardIcon active={color === primary} fsClass="fs-unmask" />;
  if (tab.name === 'EarnTab') return <EarnTabIcon color={color} />;
  if (tab.name === 'Orders' && isOverdue) return <OverdueOrdersIcon color={color} />;
  return <MaterialIcon name={tab.icon} size={24} color={color} />;
}

/** The bar draws each icon twice, but one reminder a start is enough. */
let wasReminded = false;
/** Who said "not now" is left alone for the rest of the day. */
const [getPutOff, setPutOff] = storedText('overdue_note_put_off');
/**
 * The calendar day in the phone's time zone: put off at 23:50, the reminder may come again at a
 * start ten minutes later.
 */
const today = () => new Date().toDateString();

function OverdueOrdersIcon({ color }: { color: string }) {
  const tooltip = useRef<FailedPaymentTooltipHandle>(null);
  // While no focused tab is known, Orders is assumed, so the reminder waits for a tab that is
  // certainly another.
  const isElsewhere = useAppSelector((state) => (selectFocusedTab(state) ?? 'Orders') !== 'Orders');
  useEffect(() => {
    if (!isElsewhere || wasReminded) return;
    // Set before the stored day is read, since the other copy's effect can run in the meantime,
    // and its toggle would close the note again. It stays set when the note was put off, too.
    wasReminded = true;
    void getPutOff().then((day) => {
      if (day !== today()) runAfterInteractions(() => tooltip.current?.toggleTooltip());
    });
  }, [isElsewhere]);
  const navigation = useNavigation();
  const close = () => tooltip.current?.toggleTooltip();
  return (
    <FailedPaymentTooltip
      tooltipRef={tooltip}
      iconComponent={<MaterialIcon name="receipt" size={18} color={color} />}
      onIgnorePress={() => {
        close();
        void setPutOff(today());
      }}
      onPayNowPress={() => {
        close();
        navigation.navigate('Orders', { screen: 'OrdersList', params: { scrollUp: true } });
      }}
    />
  );
}
