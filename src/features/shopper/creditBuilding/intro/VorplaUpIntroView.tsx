/*
 * The intro page that shows the steps and sends the shopper elsewhere to complete each one. The
 * record, the page state and the ways to the orders and to linking a method come from useIntro,
 * which the other intro page uses too. Each press logs its event and then navigates; joining
 * itself doesn't happen here.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { Skeleton } from '@/components/page/Skeleton';
import { useWaysOut } from '../common/StepPage';
import { Header } from './Header';
import { JoinSteps } from './JoinSteps';
import { stepsOf } from './stepHelpers';
import { useIntro } from './useIntro';

/** The three steps, of which the last leads through the identity form to joining. */
export function VorplaUpIntroView() {
  const navigation = useNavigation();
  const { close } = useWaysOut();
  // A skeleton stands in while fetching, since stepsOf would read a missing record as "no order
  // paid" and show the first step as active.
  const { record, isFetching, page, toOrders, linkMethod } = useIntro();
  const events = GAEventCatalog.VorplaUp;
  const onPress = {
    order() {
      events.PressedPayOffOneOrderStep();
      toOrders();
    },
    method() {
      events.PressedSetDefaultPaymentMethodStep();
      linkMethod(() => navigation.navigate('VorplaUpIntro'));
    },
    identity() {
      events.PressedConfirmYourIdentityStep();
      navigation.navigate('ConfirmUpgrade');
    },
  };
  return (
    <Page header={{ actionRight: close, divider: true }} {...page}>
      <Header
        title={i18n.t('stepsToJoin.introViewTitle')}
        description={i18n.t('stepsToJoin.introViewDescription')}
      />
      {isFetching ? (
        <Skeleton rows={3} />
      ) : (
        <JoinSteps
          steps={stepsOf(record)}
          identityText="stepsToJoin.confirmYourPersonalInformationText"
          onPress={onPress}
        />
      )}
    </Page>
  );
}
