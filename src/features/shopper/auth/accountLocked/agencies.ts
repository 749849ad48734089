/** Who collects for us, by the shopper's country. Their numbers are settings of the service, not of a build. */
export const TrueAccordContactDetails = {
  email: 'support@collections-us.example',
  phoneNumber: '+18005550114',
  PhoneNumberDisplayText: '(800) 555-0114',
};

export const KingstonContactDetails = {
  email: 'support@collections-ca.example',
  phoneNumber: '+18005550127',
  PhoneNumberDisplayText: '(800) 555-0127',
};
