/** Demo shoppers. Every code is 123456, every PIN 2580. */
export const phones = {
  ava: '+14155550132',
  ben: '+16465550158',
  chloe: '+14165550145',
  dan: '+13035550166',
  eve: '+13125550154',
  rosa: '+13055550183',
  uma: '+12065550127',
  finn: '+16175550171',
};
