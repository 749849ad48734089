/*
 * Confirms a plan change, using the amount, date and plan type carried in the route parameters.
 * Only the offer is read from the membership, and an accepted one switches the text to the version
 * that names the discounted amount as well as the regular price.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { useRouteParams } from '@/navigation/routes/hooks';
import { PlanHeading } from '../../common/PlanHeading';
import { planDate, priceOf } from '../../model/planTexts';
import { useMembership } from '../useMembership';

export function ChangeMyPlanConfirmationView() {
  const navigation = useNavigation();
  const { planType, amount, date } = useRouteParams<'VorplaPremiumChangeMyPlanConfirmationPage'>();
  const { offer } = useMembership('premium');
  // The route carries the frequency in lower case. 'annual' becomes 'Annual', and any other value
  // is priced as monthly.
  const price = priceOf({ Amount: amount, Frequency: planType === 'annual' ? 'Annual' : 'Monthly' });
  // Done goes back on the parent navigator, so it leaves the nested stack as a whole and not just
  // this screen. Without a parent the press does nothing.
  return (
    <Page
      fsClass="fs-unmask"
      contentStyle={styles.content}
      foot={<PageButton title={i18n.t('done')} onPress={() => navigation.getParent()?.goBack()} />}
    >
      <PlanHeading
        picture={<SuccessIcon />}
        title={i18n.t('changeMyPlanConfirmationView.title')}
        text={
          offer?.Accepted
            ? i18n.t('subscriptionRenewOfferModal.text', {
                amount: i18n.formatCents(offer.RenewAmount),
                date: planDate(date),
                price,
              })
            : i18n.t('changeMyPlanConfirmationView.subtitle', { amount: price, date: planDate(date, 0) })
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ content: { justifyContent: 'center' } });
