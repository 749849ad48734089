/*
 * Names the placements and finds the thank-you view that stands in for each, with the Android
 * variant of a name sharing the view of the plain one.
 */
import { Platform } from 'react-native';
import { ThanksViewID } from './thanksViews';

/** The placements as our partner for offers knows them. */
export const RoktViewName = {
  RoktGiftCardUsedExperience: 'RoktGiftCardUsedExperience',
  RoktGiftCardUsedExperienceAndroid: 'RoktGiftCardUsedExperienceAndroid',
  RoktPaymentExperience: 'RoktPaymentExperience',
  RoktRescheduleExperience: 'RoktRescheduleExperience',
  RoktRescheduleExperienceAndroid: 'RoktRescheduleExperienceAndroid',
  RoktPaymentAddedExperience: 'RoktPaymentAddedExperience',
  RoktPaymentAddedExperienceAndroid: 'RoktPaymentAddedExperienceAndroid',
  RoktExperience: 'RoktExperience',
  RoktFallback: '',
} as const;

/**
 * Partial makes a lookup possibly undefined, which is the case that getThanksViewID answers with
 * ThanksFallback. RoktRescheduleExperienceAndroid, for one, gives ThanksReschedule.
 */
const thanksViews: Partial<Record<string, string>> = {
  [RoktViewName.RoktGiftCardUsedExperience]: ThanksViewID.ThanksGiftCardUsed,
  [RoktViewName.RoktGiftCardUsedExperienceAndroid]: ThanksViewID.ThanksGiftCardUsed,
  [RoktViewName.RoktPaymentExperience]: ThanksViewID.ThanksMakePayment,
  [RoktViewName.RoktRescheduleExperience]: ThanksViewID.ThanksReschedule,
  [RoktViewName.RoktRescheduleExperienceAndroid]: ThanksViewID.ThanksReschedule,
  [RoktViewName.RoktPaymentAddedExperience]: ThanksViewID.ThanksAddPaymentMethod,
  [RoktViewName.RoktPaymentAddedExperienceAndroid]: ThanksViewID.ThanksAddPaymentMethod,
  [RoktViewName.RoktExperience]: ThanksViewID.ThanksPlaceOrder,
};

/** The thank-you gifts that take the place of a placement. */
export const getThanksViewID = (viewName: string): string =>
  thanksViews[viewName] ?? ThanksViewID.ThanksFallback;

/**
 * Chosen once, when the module loads, since the platform can't change while the app runs.
 * Platforms other than Android get the plain name.
 */
export const rescheduleViewName =
  Platform.OS === 'android'
    ? RoktViewName.RoktRescheduleExperienceAndroid
    : RoktViewName.RoktRescheduleExperience;
