import { configurationSagas } from './configuration/configurationSagas';
import { homeDataSagas } from './home/homeDataSagas';
import { noticesSagas } from './noticesSagas';
import { storesSagas } from './storesSagas';

export const storeDirectorySagas = [...configurationSagas, ...homeDataSagas, ...storesSagas, ...noticesSagas];
