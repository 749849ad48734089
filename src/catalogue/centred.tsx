import type { ReactElement } from 'react';

import { CenterView } from '@/components/layout/CenterView';

/** Puts a story in the middle of the page. */
export const centred = (story: () => ReactElement) => <CenterView>{story()}</CenterView>;
