import { localBackEnd } from '@/platform/backEndOrigin';
import { setUpStandIns } from '@/platform/standIn';
import { buildSettings } from '@/core/config/buildSettings';
import { CURRENT_ENV, ENV } from '@/core/config/stage';
import { registerFonts } from '@/components/styles/fonts';

/** What must be there before anything is drawn. */
export function prepare(): void {
  setUpStandIns({
    isDemo: CURRENT_ENV !== ENV.PRODUCTION,
    localBackEnd: localBackEnd(buildSettings.LOCAL_BACK_END),
  });
  registerFonts();
}
