import { nothingYet } from '@/core/store/nothingYet';

export const webBrowserReducer = nothingYet;
