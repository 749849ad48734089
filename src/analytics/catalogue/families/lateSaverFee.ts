/*
 * Builds the event loggers for managing payment methods around the late saver fee, grouped by the
 * kind of payment method plus one group for choosing a new default. None of them has a payload
 * builder or options, so the event name carries all the meaning. Actions mostly come as a Clicked
 * and Successful pair, which lets attempts be compared with completions.
 */
import { event } from '../event';
import { LATE_SAVER_FEE_EVENTS } from '../events';

/**
 * Member names repeat across the groups, so the path matters: DownPaymentMethod.ModalShown and
 * BankPaymentMethod.ModalShown differ just in the constant they bind.
 */
export const lateSaverFeeFamily = () => {
  const L = LATE_SAVER_FEE_EVENTS;
  // The groups do not offer the same actions. Scheduled payments have separate Remove and Delete
  // pairs, bank accounts have no Edit pair, and only the bank and card groups can set a default
  // directly. Check the group before copying a call from one to another.
  return {
    DownPaymentMethod: {
      ModalShown: event(L.DOWN_PMT_MODAL_SHOWN),
      AddPaymentMethodClicked: event(L.ADD_DOWN_PMT_CLICKED),
      AddPaymentMethodSuccessful: event(L.ADD_DOWN_PMT_SUCCESSFUL),
      ChangePaymentMethodClicked: event(L.CHANGE_DOWN_PMT_CLICKED),
      ChangePaymentMethodSuccessful: event(L.CHANGE_DOWN_PMT_SUCCESSFUL),
      EditPaymentMethodClicked: event(L.EDIT_DOWN_PMT_CLICKED),
      EditPaymentMethodSuccessful: event(L.EDIT_DOWN_PMT_SUCCESSFUL),
      DeletePaymentMethodClicked: event(L.DELETE_DOWN_PMT_CLICKED),
      DeletePaymentMethodSuccessful: event(L.DELETE_DOWN_PMT_SUCCESSFUL),
    },
    ScheduledPaymentMethod: {
      ModalShown: event(L.SCHEDULED_PMT_MODAL_SHOWN),
      AddPaymentMethodClicked: event(L.ADD_SCHEDULED_PMT_CLICKED),
      AddPaymentMethodSuccessful: event(L.ADD_SCHEDULED_PMT_SUCCESSFUL),
      ChangePaymentMethodClicked: event(L.CHANGE_SCHEDULED_PMT_CLICKED),
      ChangePaymentMethodSuccessful: event(L.CHANGE_SCHEDULED_PMT_SUCCESSFUL),
      RemovePaymentMethodClicked: event(L.REMOVE_SCHEDULED_PMT_CLICKED),
      RemovePaymentMethodSuccessful: event(L.REMOVE_SCHEDULED_PMT_SUCCESSFUL),
      DeletePaymentMethodClicked: event(L.DELETE_SCHEDULED_PMT_CLICKED),
      DeletePaymentMethodSuccessful: event(L.DELETE_SCHEDULED_PMT_SUCCESSFUL),
    },
    BankPaymentMethod: {
      ModalShown: event(L.BANK_PMT_MODAL_SHOWN),
      AddPaymentMethodClicked: event(L.ADD_BANK_PMT_CLICKED),
      AddPaymentMethodSuccessful: event(L.ADD_BANK_PMT_SUCCESSFUL),
      SetDefaultPaymentMethodClicked: event(L.SET_BANK_DEFAULT_CLICKED),
      SetDefaultPaymentMethodSuccessful: event(L.SET_BANK_DEFAULT_SUCCESSFUL),
      DeletePaymentMethodClicked: event(L.DELETE_BANK_PMT_CLICKED),
      DeletePaymentMethodSuccessful: event(L.DELETE_BANK_PMT_SUCCESSFUL),
    },
    CardPaymentMethod: {
      ModalShown: event(L.CARD_PMT_MODAL_SHOWN),
      AddPaymentMethodClicked: event(L.ADD_CARD_PMT_CLICKED),
      AddPaymentMethodSuccessful: event(L.ADD_CARD_PMT_SUCCESSFUL),
      SetDefaultPaymentMethodClicked: event(L.SET_CARD_DEFAULT_CLICKED),
      SetDefaultPaymentMethodSuccessful: event(L.SET_CARD_DEFAULT_SUCCESSFUL),
      EditPaymentMethodClicked: event(L.EDIT_CARD_PMT_CLICKED),
      EditPaymentMethodSuccessful: event(L.EDIT_CARD_PMT_SUCCESSFUL),
      DeletePaymentMethodClicked: event(L.DELETE_CARD_PMT_CLICKED),
      DeletePaymentMethodSuccessful: event(L.DELETE_CARD_PMT_SUCCESSFUL),
    },
    SetNewDefaultModal: {
      ModalShown: event(L.SET_NEW_DEFAULT_MODAL_SHOWN),
      Successful: event(L.SET_NEW_DEFAULT_SUCCESSFUL),
    },
  };
};
