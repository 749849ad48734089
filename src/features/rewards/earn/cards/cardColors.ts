import { theme } from '@/components/styles/theme';
import { darkenColor } from './colorHelpers';

/** The theme's own is too light for small print on a warning's ground. */
export const textOnWarning = darkenColor(theme.colors.texts.warning, 0.15);
