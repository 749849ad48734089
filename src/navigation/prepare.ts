import { localBackEnd } from '@/platform/backEndOrigin';
import { setUpStandIns } from '@/platform/standIn';
import { buildSettings } from '@/core/config/buildSettings';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { registerFonts } from '@/components/styles/fonts';

/** What must be there before anything is drawn. */
export function prepare(): void {
  setUpStandIns({
    isDemo: !isCurrentStage(Stage.PRODUCTION),
    localBackEnd: localBackEnd(buildSettings.LOCAL_BACK_END),
  });
  registerFonts();
}
