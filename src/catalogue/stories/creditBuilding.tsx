/*
 * Gathers the stories for the credit-building screens and their small parts, exported as a list of
 * groups and not as a single group. Some views are wrapped in withState together with the actions
 * that describe their state, and the modals are opened through Reopenable. Rows, steps and badges
 * just take props and are centred, while most full screens get a navigator decorator.
 */
import { CreditIncreasedView } from '@/features/shopper/creditBuilding/welcome/CreditIncreasedView';
import { ConfirmUpgradeView } from '@/features/shopper/creditBuilding/joining/ConfirmUpgradeView';
import { UploadSSNView } from '@/features/shopper/creditBuilding/joining/UploadSSNView';
import { WelcomeToVorplaUpContainer } from '@/features/shopper/creditBuilding/welcome/WelcomeToVorplaUp';
import { VorplaUpIntroView } from '@/features/shopper/creditBuilding/intro/VorplaUpIntroView';
import {
  getVorplaUpStatusRequest,
  getVorplaUpStatusSuccess,
} from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import type { VorplaUpStatus } from '@/features/shopper/creditBuilding/model/types';
import { LevelBadge } from '@/features/shopper/creditBuilding/common/LevelBadge';
import { OnboardStep } from '@/features/shopper/creditBuilding/common/OnboardStep';
import { SublistRow } from '@/features/shopper/creditBuilding/common/SublistRow';
import { SelectDefaultPaymentMethodType } from '@/features/shopper/creditBuilding/defaultMethod/SelectDefaultPaymentMethodType';
import { VerifyIdModal } from '@/features/shopper/creditBuilding/identityCheck/VerifyIdModal';
import { VorplaUpAccountView } from '@/features/shopper/creditBuilding/membership/VorplaUpAccountView';

import { centred, centredWide } from '../centred';
import { inNavigator } from '../inNavigator';
import { log } from '../log';
import { Reopenable } from '../Reopenable';
import { signedIn } from '../sampleStates';
import type { Story, StoryGroup } from '../storyTypes';
import { withState } from '../withState';

/**
 * Shared by the done step and the large-text step, which adds more words to it.
 */
const PAY_OFF = 'Pay off one order on time or early';

/**
 * Wraps the status value in the payload of the success action, so a story states only what
 * differs. undefined stands for a successful answer that holds no status, which is not the same as
 * the story where only the request has been made.
 */
const intro = (name: string, status: VorplaUpStatus['vorpla_up_status']): Story => ({
  name,
  render: () => withState([getVorplaUpStatusSuccess({ vorpla_up_status: status })], <VorplaUpIntroView />),
});

/**
 * The parameters use the payload's own snake_case names so that shorthand properties can build the
 * object. They are two booleans in a row, bank first and order second, so swapping them compiles
 * without an error: (false, true) means no bank but a completed order. level stays 0 in each case.
 */
const standing = (ach_primary_payment_method: boolean, has_completed_order: boolean) => ({
  ach_primary_payment_method,
  has_completed_order,
  level: 0,
});

/**
 * inNavigator is called anew for each group that uses it, whereas centred and centredWide are
 * passed as they are.
 */
export const creditBuildingStories: StoryGroup[] = [
  {
    title: 'VorplaUp - ConfirmUpgradeView',
    decorator: inNavigator(),
    stories: [{ name: 'Done', render: () => withState(signedIn, <ConfirmUpgradeView />) }],
  },
  {
    title: 'VorplaUp - CreditIncreasedView',
    stories: [
      {
        name: 'plain',
        // Amounts are in cents: a boost of 573.00 and a total of 1,085.00. isVisible is fixed to
        // true, so hiding the view is left to the close callback.
        render: () => (
          <Reopenable
            button="Open"
            dialog={(close) => (
              <CreditIncreasedView
                isVisible
                userLimit={{
                  total_credit_limit_boost_in_cents: 57300,
                  total_credit_limit_in_cents: 108500,
                }}
                onClose={close}
              />
            )}
          />
        ),
      },
    ],
  },
  {
    title: 'VorplaUp - LevelBadge',
    decorator: centred,
    stories: [
      { name: 'show icon', render: () => <LevelBadge level={1} showIcon /> },
      { name: 'hide icon', render: () => <LevelBadge level={1} showIcon={false} /> },
    ],
  },
  {
    title: 'VorplaUp - OnboardStep',
    decorator: centredWide,
    stories: [
      {
        name: 'Next step',
        render: () => <OnboardStep status="active" text="Link your bank account and set it as primary" />,
      },
      { name: 'Done step', render: () => <OnboardStep status="done" text={PAY_OFF} /> },
      {
        name: 'Locked step with onPress',
        // Of the steps shown, this is the only one given a press handler.
        render: () => <OnboardStep status="locked" text="Upgrade to Vorpla Up" onPress={log('')} />,
      },
      {
        name: 'Next step large text',
        // The long text shows how the step copes when its words need more than one line.
        render: () => (
          <OnboardStep status="locked" text={`${PAY_OFF}, at any of the stores that take Vorpla`} />
        ),
      },
    ],
  },
  {
    title: 'VorplaUp - Modal',
    decorator: inNavigator(),
    stories: [
      {
        name: 'vorplaUp null',
        // Only the request action is given and no success follows, so the view is shown as it is
        // before a status has arrived.
        render: () => withState([getVorplaUpStatusRequest()], <VorplaUpIntroView />),
      },
      intro('vorplaUp no status', undefined),
      intro('vorplaUp no bank, no order complete', standing(false, false)),
      intro('vorplaUp no bank but order complete', standing(false, true)),
      intro('vorplaUp bank added but order not complete', standing(true, false)),
      intro('vorplaUp bank added and order complete', standing(true, true)),
    ],
  },
  {
    title: 'VorplaUp - SublistRow',
    decorator: centredWide,
    stories: [
      { name: 'Done', render: () => <SublistRow done text="Visible Vorpla limit" /> },
      { name: 'Not done', render: () => <SublistRow done={false} text="Boosted Vorpla limit" /> },
      {
        name: 'Large text',
        // A long sentence shows how the row and its mark line up once the text wraps.
        render: () => (
          <SublistRow
            done
            text="Shop at the stores that are only in the app, from shoes to sofas and laptops"
          />
        ),
      },
    ],
  },
  {
    title: 'VorplaUp - Upload SSN View',
    decorator: inNavigator(),
    stories: [{ name: 'Build Credit Modal', render: () => <UploadSSNView /> }],
  },
  {
    title: 'VorplaUp - WelcomeToVorplaUp',
    decorator: inNavigator(),
    stories: [{ name: 'plain', render: () => <WelcomeToVorplaUpContainer /> }],
  },
  {
    title: 'VorplaUp - Screens that nothing opens',
    decorator: inNavigator(),
    stories: [
      { name: 'account page', render: () => <VorplaUpAccountView /> },
      { name: 'kind of default method', render: () => <SelectDefaultPaymentMethodType /> },
      {
        name: 'prompt for the identity check',
        // Finishing the check and dismissing the prompt get the same callback, so the story keeps
        // no verification result.
        render: () => (
          <Reopenable
            button="Open"
            dialog={(close) => <VerifyIdModal onModalClose={close} onCompleteVerification={close} />}
          />
        ),
      },
    ],
  },
];
