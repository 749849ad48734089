import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';

import { LevelBadge } from '@/features/vorplaUp/components/LevelBadge';
import { OnboardStep } from '@/features/vorplaUp/components/OnboardStep';
import { SublistRow } from '@/features/vorplaUp/components/SublistRow';
import { SelectDefaultPaymentMethodType } from '@/features/vorplaUp/defaultMethod/SelectDefaultPaymentMethodType';
import { VerifyIdModal } from '@/features/vorplaUp/identityCheck/VerifyIdModal';
import { VorplaUpAccountView } from '@/features/vorplaUp/membership/VorplaUpAccountView';

import { centred } from '../centred';
import { Reopenable } from '../Reopenable';
import type { StoryGroup } from '../storyTypes';

const PAY_OFF = 'Pay off one order on time or early';

export const creditBuildingStories: StoryGroup[] = [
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
    stories: [
      {
        name: 'Next step',
        render: () => <OnboardStep status="active" text="Link your bank account and set it as primary" />,
      },
      { name: 'Done step', render: () => <OnboardStep status="done" text={PAY_OFF} /> },
      {
        name: 'Locked step with onPress',
        render: () => <OnboardStep status="locked" text="Upgrade to Vorpla Up" onPress={() => undefined} />,
      },
      {
        name: 'Next step large text',
        render: () => (
          <OnboardStep status="locked" text={`${PAY_OFF}, at any of the stores that take Vorpla`} />
        ),
      },
    ],
  },
  {
    title: 'VorplaUp - SublistRow',
    decorator: centred,
    stories: [
      { name: 'Done', render: () => <SublistRow done text="Visible Vorpla limit" /> },
      { name: 'Not done', render: () => <SublistRow done={false} text="Boosted Vorpla limit" /> },
      {
        name: 'Large text',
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
    title: 'VorplaUp - Screens that nothing opens',
    decorator: (story) => (
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>{story()}</NavigationContainer>
      </NavigationIndependentTree>
    ),
    stories: [
      { name: 'account page', render: () => <VorplaUpAccountView /> },
      { name: 'kind of default method', render: () => <SelectDefaultPaymentMethodType /> },
      {
        name: 'prompt for the identity check',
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
