/*
 * Holds example parameters for the card tab's routes that can't be opened without any, typed
 * against the route table.
 */
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

const image = '/pages/images/banners/400x300/Welcome.svg';
/**
 * Shared by both programme pages, and its tag is reused for the confirmation, so the samples
 * describe one programme.
 */
const programData = {
  cpm_name: 'Vorpla in stores',
  cpm_tag: 'vorpla-till',
  welcome: { image },
  cpm_steps: [{ image, title: 'Pick your things', subtitle: 'Anything in the store counts.' }],
};

export const samples: RouteSamples<typeof routes> = {
  ReportFraudStepOne: { programToken: ProgramToken.Visa, vcToken: '' },
  ProgramIntro: { programData },
  HowItWorks: { programData },
  OnboardConfirm: { confirmedImageUrl: image, cpm_tag: programData.cpm_tag },
  TargetIntroModal: { programToken: ProgramToken.Visa, storeName: 'Wren & Willow' },
};
