/*
 * Shows the app's illustrations, grouped by the occasion they are used for, with one story for
 * each group. A nested object holds everything: its outer keys become story names, its inner keys
 * captions, and its inner values the components to draw. To add an illustration, import it and
 * name it in one of the groups.
 */
import { AccountLocked } from '@/components/illustrations/AccountLocked';
import { BankLink } from '@/components/illustrations/BankLink';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import { CashAtStore } from '@/components/illustrations/CashAtStore';
import { CatWithSkein } from '@/components/illustrations/CatWithSkein';
import { CreditScore } from '@/components/illustrations/CreditScore';
import { EmailSent } from '@/components/illustrations/EmailSent';
import { EmptyNotifications } from '@/components/illustrations/EmptyNotifications';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { EnableNotification } from '@/components/illustrations/EnableNotification';
import { FaceRecognition } from '@/components/illustrations/FaceRecognition';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { Gift } from '@/components/illustrations/Gift';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { OnboardingCampaign } from '@/components/illustrations/OnboardingCampaign';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { OnboardingSecure } from '@/components/illustrations/OnboardingSecure';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { PhoneWithBarcode } from '@/components/illustrations/PhoneWithBarcode';
import { PhoneWithCode } from '@/components/illustrations/PhoneWithCode';
import { SavedThings } from '@/components/illustrations/SavedThings';
import { ShakenPhone } from '@/components/illustrations/ShakenPhone';
import { SuccessCheck } from '@/components/illustrations/SuccessCheck';
import { SupportChat } from '@/components/illustrations/SupportChat';
import { UpdateModal } from '@/components/illustrations/UpdateModal';

import { PictureGrid } from '../PictureGrid';
import type { StoryGroup } from '../storyTypes';

/**
 * Shorthand properties make each component's import name its caption, so renaming an import also
 * renames the picture in the catalogue. Object.entries keeps the order in which such string keys
 * are written, so this order is the one on screen. Each of the 28 imported illustrations stands in
 * one group.
 */
const groups = {
  'First start': {
    OnboardingShop,
    OnboardingVirtualCard,
    OnboardingRewards,
    OnboardingSecure,
    OnboardingCampaign,
    CreditScore,
  },
  'Sign-in': { PhoneWithCode, EmailSent, FaceRecognition, AccountLocked },
  'Orders and payments': {
    EmptyOrders,
    EmptyPaymentMethods,
    BankLink,
    CashAtStore,
    CalendarReschedule,
    Gift,
    PhoneWithBarcode,
  },
  'Outcomes and errors': { SuccessCheck, FailureCross, EmptySearch, NoConnection, CatWithSkein, UpdateModal },
  'Notices, lists and support': {
    EmptyNotifications,
    EnableNotification,
    SavedThings,
    SupportChat,
    ShakenPhone,
  },
};

/**
 * The outer entries are walked once at load, giving five stories, from First start to Notices,
 * lists and support.
 */
export const illustrationStories: StoryGroup = {
  title: 'Illustrations',
  stories: Object.entries(groups).map(([name, illustrations]) => ({
    name,
    // The inner entries are walked on render, so pictures are created only for the story on show.
    // The component is bound to a capitalised name because JSX would take a lowercase one for a
    // built-in element. All get a width of 168 and no height, so every component listed must
    // accept a width alone.
    render: () => (
      <PictureGrid
        pictures={Object.entries(illustrations).map(([title, Picture]) => ({
          name: title,
          picture: <Picture width={168} />,
        }))}
      />
    ),
  })),
};
