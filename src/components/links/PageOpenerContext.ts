import { createContext } from 'react';

import { openUrl } from '@/core/utils/openUrl';

/** How links in a text open their page: in the phone's browser tab, unless the screen around them has a better way. */
export const PageOpenerContext = createContext<(url: string) => void>((url) => void openUrl(url));
