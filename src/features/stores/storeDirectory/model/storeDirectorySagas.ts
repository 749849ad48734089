/*
 * Joins the sagas for configuration, home data and stores in one flat list.
 */
import { configurationSagas } from './configuration/configurationSagas';
import { homeDataSagas } from './home/homeDataSagas';
import { storesSagas } from './storesSagas';

export const storeDirectorySagas = [...configurationSagas, ...homeDataSagas, ...storesSagas];
