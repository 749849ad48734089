/*
 * Joins the sagas of configuration, home data, stores and notices, in that order, into one flat
 * array.
 */
import { configurationSagas } from './configuration/configurationSagas';
import { homeDataSagas } from './home/homeDataSagas';
import { noticesSagas } from './notices/noticesSagas';
import { storesSagas } from './stores/storesSagas';

export const storeDirectorySagas = [...configurationSagas, ...homeDataSagas, ...storesSagas, ...noticesSagas];
