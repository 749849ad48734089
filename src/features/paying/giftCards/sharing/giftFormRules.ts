/*
 * Supplies the starting values of the gift forms and the rules that check them. Each check returns
 * an object with one entry per field, holding a translated message or undefined when the field is
 * fine. The rules for a new card extend those for an owned one.
 */
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import type { FormErrors } from '@/components/hooks/useForm';
import { checkEmail } from '@/features/shopper/signIn/model/emailHelpers';
import type { NewGiftValues, SendGiftCardValues } from '../model/types';
import { firstDayKey, isShownDay, shownDay } from './giftDayHelpers';

/** The field takes this many characters, and the form one fewer. */
export const MESSAGE_LIMIT = 500;

/**
 * A function, not a constant, so that the date is today's each time a form is opened.
 */
export const emptyGiftForm = (): SendGiftCardValues => ({
  recipientName: '',
  recipientEmail: '',
  confirmRecipientEmail: '',
  message: '',
  sendDate: shownDay(firstDayKey()),
});

/**
 * True marks the problem as present, not the field as valid.
 */
type Problem = [isSo: boolean, key: TextKey];

/**
 * The first problem that holds wins, so put the most basic one first: an empty email is reported
 * as missing, not as malformed. All conditions are computed before the call, so each must cope
 * with values that an earlier one already rejects.
 */
function firstOf(...problems: Problem[]): string | undefined {
  const found = problems.find(([isSo]) => isSo);
  return found && i18n.t(found[1]);
}

/**
 * A message of 499 characters passes and one of 500 fails. Blanks in an email are tested in
 * addition to checkEmail, so an address with a trailing space is refused.
 */
export function checkGiftForm(values: SendGiftCardValues): FormErrors<SendGiftCardValues> {
  const { recipientEmail: email, confirmRecipientEmail: again, sendDate } = values;
  return {
    recipientName: firstOf([!values.recipientName, 'sharingGC.error.enterRecipientName']),
    recipientEmail: firstOf(
      [!email, 'sharingGC.error.enterEmailAddress'],
      [!!checkEmail(email) || /\s/.test(email), 'sharingGC.error.invalidEmail'],
    ),
    confirmRecipientEmail: firstOf(
      [!again, 'sharingGC.error.confirmEmailAddress'],
      [again !== email, 'sharingGC.error.emailMustMatch'],
    ),
    message: firstOf([values.message.length >= MESSAGE_LIMIT, 'sharingGC.error.maxCharacters']),
    sendDate: sendDate
      ? firstOf([!isShownDay(sendDate), 'sharingGC.error.invalidDate'])
      : 'Please choose a date',
  };
}

/**
 * Written as not greater than zero, so NaN is refused along with zero and negative amounts.
 */
export const checkNewGiftForm = (values: NewGiftValues): FormErrors<NewGiftValues> => ({
  customAmount: firstOf([!(values.customAmount > 0), 'sharingGC.error.enterCustomAmount']),
  ...checkGiftForm(values),
  senderName: firstOf([!values.senderName, 'sharingGC.error.enterSenderName']),
});
