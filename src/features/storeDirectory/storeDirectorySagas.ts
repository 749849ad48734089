import { configurationSagas } from './configurationSagas';
import { homeDataSagas } from './homeDataSagas';
import { noticesSagas } from './noticesSagas';
import { storesSagas } from './storesSagas';

export const storeDirectorySagas = [...configurationSagas, ...homeDataSagas, ...storesSagas, ...noticesSagas];
